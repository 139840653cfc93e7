/*
 * Builds the timeline entry of a stored event: its author, a French sentence as HTML and the start
 * of its discussion. The sentence is chosen by event type, and the first comments become records
 * in the same way as elsewhere.
 */
import type {TimelineEvent} from '#/sdk/timelines/types';
import {type Account, refOf, type StoredEvent, type World} from '../world';
import {titleOf} from '../world/notices';
import {dateTimeOf} from '../world/time';
import {commentRecord} from './comments';

const FIRST_COMMENTS = 3;

export function eventRecord(world: World, event: StoredEvent, viewer?: Account): TimelineEvent {
  const {id, type, ref_id, ref, data, memberId, at} = event;
  const user = world.members.get(memberId)?.login ?? '';
  // The thread about the event itself, not about the show or movie it mentions. No thread counts
  // as no comments, and without a viewer `comments_by_user` is 0.
  const comments = world.threads.get(refOf('event', id))?.comments ?? [];
  return {
    id,
    type,
    ref_id,
    ref,
    data,
    user,
    user_id: memberId,
    date: dateTimeOf(at),
    comments: comments.length,
    comments_by_user: comments.filter(each => each.memberId === viewer?.id).length,
    html: `<a href="/membre/${user}">${user}</a> ${sentenceOf(event)} <b>${titleOf(world, 'event', id)}</b>`,
    first_comments: comments.slice(0, FIRST_COMMENTS).map(comment => commentRecord(world, comment)),
  };
}

/** The service describes events in French, and the app reads the sentence about a movie. */
function sentenceOf({type, isWish}: StoredEvent): string {
  // The `Record` type makes a new event type a compile error until it has a sentence.
  const sentences: Record<StoredEvent['type'], string> = {
    markas: 'vient de regarder l’épisode',
    season_watched: 'vient de regarder une saison de',
    add_serie: 'a ajouté la série',
    archive: 'a archivé la série',
    unarchive: 'a repris la série',
    del_serie: 'a retiré la série',
    film_add: isWish ? 'veut voir le film' : 'a vu le film',
    badge: 'a gagné un badge',
    friend_add: 'a un nouvel ami :',
    comment: 'a commenté',
  };
  return sentences[type];
}
