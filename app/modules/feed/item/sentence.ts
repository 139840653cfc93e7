import {getString, type TranslationKey} from '#/app/i18n';
import {inSentence} from '#/app/services/format';
import type {Subject} from '#/sdk/timelines/subjects';
import type {TimelineEvent} from '#/sdk/timelines/types';

const actions = {
  markas: 'Feed.markas.action',
  add_serie: 'Feed.add.show.action',
  archive: 'Feed.archive.action',
  unarchive: 'Feed.unarchive.action',
  del_serie: 'Feed.delete.action',
  season_watched: 'Feed.season.action',
  friend_add: 'Feed.friend.action',
  badge: 'Feed.badge.action',
} as const;

const words = {
  episode: 'Onboarding.episodes.episode',
  show: 'Feed.show.type',
  movie: 'Feed.movie.type',
  member: 'Feed.profile.type',
  badge: 'Feed.badge.type',
} as const;

/** The service says it only in its own French sentence. */
const isWish = ({html}: TimelineEvent) => html.includes('veut voir le film');

function actionOf(event: TimelineEvent, kind?: Subject['kind']) {
  if (event.type === 'film_add') return isWish(event) ? 'Feed.film.action.notSeen' : 'Feed.film.action.seen';
  if (event.type !== 'comment') return actions[event.type];
  return kind && kind !== 'badge' ? (`Feed.comment.${kind}.action` as const) : undefined;
}

function wordOf({type}: TimelineEvent, {kind, season}: Subject): TranslationKey {
  if (season) return 'Feed.season.type';
  return type === 'friend_add' ? 'Feed.friend.type' : words[kind];
}

/** What follows the member's name: "just watched an", "episode". German closes with a verb. */
export function sentenceOf(event: TimelineEvent, subject?: Subject) {
  const action = actionOf(event, subject?.kind);
  return {
    action: action ? getString(action) : '',
    word: subject ? inSentence(getString(wordOf(event, subject))) : '',
    closing: action ? getString(`${action}2`) : '',
  };
}

/** What the member thought of it, out of 5. */
export const noteOf = (event: TimelineEvent): number =>
  event.type === 'markas' || (event.type === 'film_add' && !isWish(event)) ? Number(event.data.note ?? 0) : 0;
