import {uniqueBy, withMine} from '../core/records';
import {slice} from '../core/slice';
import type {PlanningState} from './types';

const byDate = ({date}: {date: string}) => date;

// The agenda is always the signed-in member's.

export const calendar = slice<PlanningState['planningCalendar']>(
  {},
  {
    FETCH_PLANNING_CALENDAR: (held, {days}) =>
      withMine(held, (mine = []) => uniqueBy([...mine, ...days], byDate)),
    CLEAR_PLANNING_CALENDAR: held => withMine(held, () => []),
  },
);

export const timeline = slice<PlanningState['planningTimeline']>(
  {},
  {
    FETCH_PLANNING_TIMELINE: (held, {days}) =>
      withMine(held, (mine = []) =>
        uniqueBy([...mine, ...days], byDate).sort((one, other) => (one.date < other.date ? -1 : 1)),
      ),
    CLEAR_PLANNING_TIMELINE: held => withMine(held, () => []),
  },
);
