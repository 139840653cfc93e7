import type {Comment} from '../comments/types';
import {type ById, pluckIds, withRecords} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {TimelineEvent} from './types';

const addEvents = (state: ById<TimelineEvent>, payload: {events: TimelineEvent[]}) =>
  withRecords(state, payload.events);

/** One of the member's own comments came or went. The first of all are kept with the event. */
function withComment(
  state: ById<TimelineEvent>,
  eventId: number,
  change: 1 | -1,
  toFirst: (event: TimelineEvent) => Comment[],
) {
  const event = state[eventId];
  if (!event) return state;
  const {comments, comments_by_user} = event;
  return withRecords(state, [
    {
      ...event,
      comments: comments + change,
      comments_by_user: comments_by_user + change,
      first_comments: toFirst(event),
    },
  ]);
}

export const timelinesEvents = slice<ById<TimelineEvent>>(EMPTY, {
  FETCH_TIMELINE_EVENT: (state, {event}) => withRecords(state, [event]),
  FETCH_FEED_TIMELINE: addEvents,
  FETCH_FRIENDS_TIMELINE: addEvents,
  FETCH_MEMBER_TIMELINE: addEvents,
  FETCH_SHOW_TIMELINE: addEvents,
  ADD_COMMENT: (state, {kind, id, comment}) =>
    kind === 'event'
      ? withComment(state, id, 1, ({first_comments: first, comments}) =>
          first.length === comments ? [...first, comment] : first,
        )
      : state,
  REMOVE_COMMENT: (state, {comment}) =>
    comment?.type === 'event'
      ? withComment(state, comment.ref_id, -1, ({first_comments: first}) =>
          first.filter(({id}) => id !== comment.id),
        )
      : state,
});

/**
 * The first page is added before the events that are held, since it is newer; others are added after them. If it
 * doesn't reach those held, there are more between them, and it takes their place.
 */
function withPage(state: number[], page: TimelineEvent[], isFirst = false): number[] {
  if (page.length === 0) return state;
  const ids = pluckIds(page);
  if (isFirst && !ids.some(id => state.includes(id))) return ids;
  return [...new Set(isFirst ? [...ids, ...state] : [...state, ...ids])];
}

/** The ids of the feed's events, in the order shown. */
export const timelinesFeed = slice<number[]>([], {
  FETCH_FEED_TIMELINE: (state, {events, page = 1}) => withPage(page === 1 ? [] : state, events),
});

export const timelinesMembers = slice<ById<number[]>>(EMPTY, {
  FETCH_MEMBER_TIMELINE: (state, {memberId, since_id, events}) =>
    memberId === undefined
      ? state
      : {...state, [memberId]: withPage(state[memberId] ?? [], events, since_id === undefined)},
});
