import {createSelector} from 'reselect';
import {type OfMember, ofMember} from '../core/select';
import type {SdkState} from '../registry';

interface Between extends OfMember {
  start: string;
  end: string;
}

/** The calendar's days from `start` to `end`, including both. Dates are compared as text. */
export const getCalendar = createSelector(
  [
    (state: SdkState, props: Between) => ofMember(state, state.planningCalendar, props),
    (_: SdkState, {start}: Between) => start,
    (_: SdkState, {end}: Between) => end,
  ],
  (days, start, end) => days?.filter(({date}) => start <= date && date <= end),
);

export const getTimeline = (state: SdkState, props?: OfMember) =>
  ofMember(state, state.planningTimeline, props);
