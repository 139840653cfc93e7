import {type ById, pluckIds, withRecords} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {TimelineEvent} from './types';

const addEvents = (held: ById<TimelineEvent>, payload: {events: TimelineEvent[]}) =>
  withRecords(held, payload.events);

/** One of the member's own comments came or went. */
function withComment(held: ById<TimelineEvent>, eventId: number | undefined, change: 1 | -1) {
  const event = eventId === undefined ? undefined : held[eventId];
  if (!event) return held;
  const {comments, comments_by_user} = event;
  return withRecords(held, [
    {...event, comments: comments + change, comments_by_user: comments_by_user + change},
  ]);
}

export const timelinesEvents = slice<ById<TimelineEvent>>(EMPTY, {
  FETCH_TIMELINE_EVENT: (held, {event}) => withRecords(held, [event]),
  FETCH_FEED_TIMELINE: addEvents,
  FETCH_FRIENDS_TIMELINE: addEvents,
  FETCH_MEMBER_TIMELINE: addEvents,
  FETCH_SHOW_TIMELINE: addEvents,
  COMMENT_EVENT: (held, {eventId}) => withComment(held, eventId, 1),
  REMOVE_COMMENT: (held, {comment}) =>
    comment?.type === 'event' ? withComment(held, Number(comment.ref_id), -1) : held,
});

/** The first page is added before the events that are held, since it is newer; others are added after them. */
function withPage(held: number[], page: TimelineEvent[], isFirst: boolean): number[] {
  if (page.length === 0) return held;
  const ids = pluckIds(page);
  return [...new Set(isFirst ? [...ids, ...held] : [...held, ...ids])];
}

/** Ids, in the order shown. */
export const timelinesFeed = slice<number[]>([], {
  CLEAR_TIMELINE_FEED: () => [],
  FETCH_FEED_TIMELINE: (held, {events, page = 1}) => withPage(held, events, page === 1),
});

export const timelinesMembers = slice<ById<number[]>>(EMPTY, {
  FETCH_MEMBER_TIMELINE: (held, {memberId, since_id, events}) =>
    memberId === undefined
      ? held
      : {...held, [memberId]: withPage(held[memberId] ?? [], events, since_id === undefined)},
});
