import {type ById, uniqueBy, withMine} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {CalendarDay, TimelineDay} from './types';

const byDate = ({date}: {date: string}) => date;

// By member, though the agenda is always the signed-in one's.

export const planningCalendar = slice<ById<CalendarDay[]>>(EMPTY, {
  FETCH_PLANNING_CALENDAR: (held, {days}) =>
    withMine(held, (mine = []) => uniqueBy([...mine, ...days], byDate)),
  CLEAR_PLANNING_CALENDAR: held => withMine(held, () => []),
});

export const planningTimeline = slice<ById<TimelineDay[]>>(EMPTY, {
  FETCH_PLANNING_TIMELINE: (held, {days}) =>
    withMine(held, (mine = []) =>
      uniqueBy([...mine, ...days], byDate).sort((one, other) => (one.date < other.date ? -1 : 1)),
    ),
  CLEAR_PLANNING_TIMELINE: held => withMine(held, () => []),
});
