import {api} from '../core/client';
import {dispatchFor, startOver} from '../core/late';
import type {Request} from '../core/request';
import type {CalendarDay, TimelineDay} from './types';

interface ReleaseParams {
  /** All of them, or those of movies or shows alone. */
  type?: 'all' | 'film' | 'show';
}

export const doFetchCalendar =
  (params: ReleaseParams & {start: string; end: string}): Request<'FETCH_PLANNING_CALENDAR'> =>
  async dispatch => {
    const keep = dispatchFor('planningCalendar', dispatch);
    const {days} = await api.get<{days: CalendarDay[]}>('planning/calendar', {...params});
    return keep({type: 'FETCH_PLANNING_CALENDAR', payload: {days}});
  };

export const doFetchTimeline =
  (params: ReleaseParams & {date?: string; selection?: 'after'}): Request<'FETCH_PLANNING_TIMELINE'> =>
  async dispatch => {
    const keep = dispatchFor('planningTimeline', dispatch);
    const {days} = await api.get<{days: TimelineDay[]}>('planning/timeline', {...params});
    return keep({type: 'FETCH_PLANNING_TIMELINE', payload: {days}});
  };

export const doClearCalendar = (): Request<'CLEAR_PLANNING_CALENDAR'> => dispatch => {
  startOver('planningCalendar');
  return dispatch({type: 'CLEAR_PLANNING_CALENDAR', payload: undefined});
};

export const doClearTimeline = (): Request<'CLEAR_PLANNING_TIMELINE'> => dispatch => {
  startOver('planningTimeline');
  return dispatch({type: 'CLEAR_PLANNING_TIMELINE', payload: undefined});
};
