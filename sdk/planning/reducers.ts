import {type ById, withMine} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {CalendarDay, Release, TimelineDay} from './types';

// By member, though the agenda is always the signed-in one's. An answer tells all there is between its ends, so days
// that it leaves out have nothing any more.

export const planningCalendar = slice<ById<CalendarDay[]>>(EMPTY, {
  // The latest month comes first, and so is kept until the next start.
  FETCH_PLANNING_CALENDAR: (state, {days, start, end}, me) =>
    withMine(state, me, (mine = []) => [...days, ...mine.filter(({date}) => date < start || date > end)]),
});

/** The list agrees with the titles' own pages about what the member has seen. */
function mark(
  state: ById<TimelineDay[]>,
  me: number | null,
  isMeant: (release: Release) => boolean,
  seen?: boolean,
) {
  return withMine(state, me, mine => {
    if (seen === undefined || !mine?.some(({events}) => events.some(isMeant))) return undefined;
    const marked = (release: Release) =>
      isMeant(release) ? ({...release, payload: {...release.payload, seen}} as Release) : release;
    return mine.map(day => (day.events.some(isMeant) ? {...day, events: day.events.map(marked)} : day));
  });
}

export const planningTimeline = slice<ById<TimelineDay[]>>(EMPTY, {
  FETCH_PLANNING_TIMELINE: (state, {days, date: asked, selection}, me) =>
    withMine(state, me, (mine = []) => {
      const first = days[0]?.date;
      const last = days.at(-1)?.date;
      const isBefore = (date: string) => date <= asked && (first === undefined || date < first);
      const before = selection === 'after' ? mine.filter(({date}) => isBefore(date)) : [];
      // Later days stay until they are asked for again, if the answer leads up to them.
      const isJoined = last !== undefined && (before.length > 0 || (mine[0]?.date ?? last) <= last);
      return [...before, ...days, ...(isJoined ? mine.filter(({date}) => date > last) : [])];
    }),
  EPISODES_CHANGED: (state, {episodeIds, user}, me) =>
    mark(
      state,
      me,
      ({type, payload}) => type === 'episode_release' && episodeIds.includes(payload.id),
      user.seen,
    ),
  SEASON_CHANGED: (state, {showId, season, seen}, me) =>
    mark(
      state,
      me,
      ({type, payload}) =>
        type === 'new_season' && payload.show_id === showId && Number(payload.season) === season,
      seen,
    ),
  MOVIE_CHANGED: (state, {movieId, user: {status}}, me) =>
    mark(
      state,
      me,
      ({type, payload}) => type === 'film_release' && payload.id === movieId,
      status === undefined ? undefined : status === 1,
    ),
});
