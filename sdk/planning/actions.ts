import {api} from '../core/client';
import {dispatchFor, startOver} from '../core/late';
import type {Request} from '../core/request';
import type {AskedDays, AskedMonth, CalendarDay, ReleaseKind, TimelineDay} from './types';

interface OfKind {
  type: ReleaseKind;
}

export const doFetchCalendar =
  ({start, end, type}: AskedMonth & OfKind): Request<'FETCH_PLANNING_CALENDAR'> =>
  async dispatch => {
    startOver('planningCalendar');
    const keep = dispatchFor('planningCalendar', dispatch);
    const {days} = await api.get<{days: CalendarDay[]}>('planning/calendar', {start, end, type});
    return keep({type: 'FETCH_PLANNING_CALENDAR', payload: {start, end, days}});
  };

/** Fetches a page of days with releases: from a date on, or after it. */
export const doFetchTimeline =
  ({date, selection, type}: AskedDays & OfKind): Request<'FETCH_PLANNING_TIMELINE'> =>
  async dispatch => {
    if (!selection) startOver('planningTimeline');
    const keep = dispatchFor('planningTimeline', dispatch);
    const {days} = await api.get<{days: TimelineDay[]}>('planning/timeline', {date, type, selection});
    return keep({type: 'FETCH_PLANNING_TIMELINE', payload: {date, selection, days}});
  };
