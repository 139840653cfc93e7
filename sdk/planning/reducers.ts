import {type ById, uniqueBy, withMine} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {CalendarDay, TimelineDay} from './types';

const byDate = ({date}: {date: string}) => date;

// By member, though the agenda is always the signed-in one's.

export const planningCalendar = slice<ById<CalendarDay[]>>(EMPTY, {
  FETCH_PLANNING_CALENDAR: (held, {days}, me) =>
    withMine(held, me, (mine = []) => uniqueBy([...mine, ...days], byDate)),
  CLEAR_PLANNING_CALENDAR: (held, _, me) => withMine(held, me, () => []),
});

export const planningTimeline = slice<ById<TimelineDay[]>>(EMPTY, {
  FETCH_PLANNING_TIMELINE: (held, {days}, me) =>
    withMine(held, me, (mine = []) =>
      uniqueBy([...mine, ...days], byDate).sort((one, other) => (one.date < other.date ? -1 : 1)),
    ),
  CLEAR_PLANNING_TIMELINE: (held, _, me) => withMine(held, me, () => []),
});
