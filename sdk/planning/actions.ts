/*
 * Fetches the release calendar of a month and the pages of the agenda, and hands on the answer
 * along with the dates that were asked for. The reducers need those dates to tell which of the
 * held days the answer replaces. Both requests dispatch through `dispatchFor`, under a name of
 * their own, so calendar and timeline don't interfere.
 */
import {api} from '../core/client';
import {dispatchFor, startOver} from '../core/late';
import type {Request} from '../core/request';
import {list, needed} from '../core/schema';
import {calendarDay, timelineDay} from './schema';
import type {AskedDays, AskedMonth, ReleaseKind} from './types';

interface OfKind {
  type: ReleaseKind;
}

export const doFetchCalendar =
  ({start, end, type}: AskedMonth & OfKind): Request<'FETCH_PLANNING_CALENDAR'> =>
  async dispatch => {
    // This comes before `dispatchFor`, so that the new request belongs to the new start and not to
    // the one it ends.
    startOver('planningCalendar');
    const keep = dispatchFor('planningCalendar', dispatch);
    // The list is needed and has no empty default: the reducer takes days left out as days without
    // releases, so a missing list must not pass for an empty month.
    const wanted = {days: needed(list(calendarDay())())};
    const answer = await api.get('planning/calendar', {start, end, type}, wanted);
    return keep({type: 'FETCH_PLANNING_CALENDAR', payload: {start, end, ...answer}});
  };

/** Fetches a page of days with releases: from a date on, or after it. */
export const doFetchTimeline =
  ({date, selection, type}: AskedDays & OfKind): Request<'FETCH_PLANNING_TIMELINE'> =>
  async dispatch => {
    // Only a first page starts over. One with `selection: 'after'` continues the list that is
    // already there.
    if (!selection) startOver('planningTimeline');
    const keep = dispatchFor('planningTimeline', dispatch);
    const wanted = {days: needed(list(timelineDay())())};
    const answer = await api.get('planning/timeline', {date, type, selection}, wanted);
    return keep({type: 'FETCH_PLANNING_TIMELINE', payload: {date, selection, ...answer}});
  };
