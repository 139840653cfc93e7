/*
 * Puts notifications into members' lists, above all those that a new comment causes. For a
 * comment, it goes through the members, decides whom it concerns, finds the title of the page and
 * hands the finished text to the function that numbers and dates it. Titles come from a lookup
 * that follows an event to the thing it is about.
 */
import type {CommentTarget} from '#/sdk/comments/types';
import type {Notification} from '#/sdk/members/types';
import type {EventType} from '#/sdk/timelines/types';
import {threadOf} from './comments';
import {dateTimeOf} from './time';
import {type Account, refOf, type StoredComment, type World} from './types';

type Notice = Pick<Notification, 'type' | 'text' | 'html' | 'payload'> & {ref: number};

/**
 * Newest come first. Ids start in the member's own thousand and go one above the highest present:
 * member 3 gets 3001, then 3002.
 */
export function notify(world: World, member: Account, {ref, ...notice}: Notice): void {
  const id = Math.max(member.id * 1000, ...member.notifications.map(each => each.id)) + 1;
  const date = dateTimeOf(world.now());
  member.notifications.unshift({...notice, id, ref_id: String(ref), date, seen: ''});
}

/** Notifies members who are mentioned, follow the thread, are answered, or own the page. */
export function notifyOfComment(world: World, author: Account, comment: StoredComment): void {
  const {type, ref_id, in_reply_to, text} = comment;
  const parent = threadOf(world, type, ref_id).comments.find(({inner_id}) => inner_id === in_reply_to);
  const mentioned = new Set([...text.matchAll(/@([\w.-]+)/g)].map(([, login]) => login?.toLowerCase()));
  // For a show or movie this looks up `ref_id` as a member id too, and may hit an unrelated
  // member. `isOwned` keeps such a hit from counting.
  const owner = world.members.get(type === 'event' ? (world.events.get(ref_id)?.memberId ?? 0) : ref_id);
  const isOwned = type === 'event' || type === 'member';

  // One pass gives a member at most one notification, however many reasons apply. A mention wins
  // over the others in type and wording.
  for (const member of world.members.values()) {
    if (member === author || member.blocked.has(author.id)) continue;
    const isMentioned = mentioned.has(member.login.toLowerCase());
    const isConcerned =
      member.threads.has(refOf(type, ref_id)) ||
      member.id === parent?.memberId ||
      (isOwned && member === owner);
    if (!isMentioned && !isConcerned) continue;

    const title = titleOf(world, type, ref_id);
    const page = type === 'member' ? `the profile of ${title}` : `the page ${title}`;
    const text = isMentioned
      ? `${author.login} mentioned you on ${page}.`
      : `New comment by ${author.login} on ${page}.`;
    notify(world, member, {
      type: isMentioned ? 'mention' : 'comment',
      ref: comment.id,
      text,
      html: text,
      payload: {
        type,
        type_id: ref_id,
        title,
        user: author.login,
        user_id: author.id,
        recipient: type === 'member' ? title : undefined,
        parent_id: parent?.id ?? comment.id,
      },
    });
  }
}

const SUBJECTS: Partial<Record<EventType, CommentTarget>> = {
  markas: 'episode',
  season_watched: 'show',
  add_serie: 'show',
  archive: 'show',
  unarchive: 'show',
  del_serie: 'show',
  film_add: 'movie',
  friend_add: 'member',
};

/** What a page that can be commented is called. */
export function titleOf(world: World, type: CommentTarget | undefined, id: number): string {
  const episode = type === 'episode' && world.episodes.get(id);
  const event = type === 'event' && world.events.get(id);
  if (episode) return `${episode.show.title} - ${episode.title}`;
  // An event is called after its subject: `film_add` with `ref_id` 7 gives the title of movie 7.
  // Kinds not in the table take the type from the event's data.
  if (event) return titleOf(world, SUBJECTS[event.type] ?? (event.data.type as CommentTarget), event.ref_id);
  const titles: Partial<Record<CommentTarget, string>> = {
    show: world.shows.get(id)?.title,
    movie: world.movies.get(id)?.title,
    member: world.members.get(id)?.login,
    sondage: world.polls.get(id)?.title,
    article: world.posts.get(id)?.title,
  };
  return (type && titles[type]) ?? '';
}
