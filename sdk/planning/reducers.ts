import {type ById, withMine} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {CalendarDay, TimelineDay} from './types';

// By member, though the agenda is always the signed-in one's. An answer tells all there is between its ends, so days
// that it leaves out have nothing any more.

export const planningCalendar = slice<ById<CalendarDay[]>>(EMPTY, {
  // The latest month comes first, and so is kept until the next start.
  FETCH_PLANNING_CALENDAR: (held, {days, start, end}, me) =>
    withMine(held, me, (mine = []) => [...days, ...mine.filter(({date}) => date < start || date > end)]),
});

export const planningTimeline = slice<ById<TimelineDay[]>>(EMPTY, {
  FETCH_PLANNING_TIMELINE: (held, {days, date: asked, selection}, me) =>
    withMine(held, me, (mine = []) => {
      const last = days.at(-1)?.date ?? asked;
      const before = selection === 'after' ? mine.filter(({date}) => date <= asked) : [];
      // Later days stay until they are asked for again, if the answer leads up to them.
      const isJoined = days.length > 0 && (before.length > 0 || (mine[0]?.date ?? last) <= last);
      return [...before, ...days, ...(isJoined ? mine.filter(({date}) => date > last) : [])];
    }),
});
