import {type ById, pluckIds, withRecords} from '../core/records';
import {slice} from '../core/slice';
import type {TimelineEvent, TimelinesState} from './types';

const addEvents = (held: ById<TimelineEvent>, payload: {events: TimelineEvent[]}) =>
  withRecords(held, payload.events);

export const events = slice<TimelinesState['timelinesEvents']>(
  {},
  {
    FETCH_TIMELINE_EVENT: (held, {event}) => withRecords(held, [event]),
    FETCH_FEED_TIMELINE: addEvents,
    FETCH_FRIENDS_TIMELINE: addEvents,
    FETCH_MEMBER_TIMELINE: addEvents,
    FETCH_SHOW_TIMELINE: addEvents,
    COMMENT_EVENT: (held, {eventId}) => {
      const event = eventId === undefined ? undefined : held[eventId];
      return event ? withRecords(held, [{...event, comments: event.comments + 1}]) : held;
    },
  },
);

/** The first page goes before what is held, since its events are newer, and every further page after it. */
function withPage(held: number[], page: TimelineEvent[], isFirst: boolean): number[] {
  if (page.length === 0) return held;
  const ids = pluckIds(page);
  return [...new Set(isFirst ? [...ids, ...held] : [...held, ...ids])];
}

export const feed = slice<TimelinesState['timelinesFeed']>([], {
  CLEAR_TIMELINE_FEED: () => [],
  FETCH_FEED_TIMELINE: (held, payload) => withPage(held, payload.events, (payload.page ?? 1) === 1),
});

export const members = slice<TimelinesState['timelinesMembers']>(
  {},
  {
    FETCH_MEMBER_TIMELINE: (held, {memberId, since_id, events: page}) =>
      memberId === undefined
        ? held
        : {...held, [memberId]: withPage(held[memberId] ?? [], page, since_id === undefined)},
  },
);
