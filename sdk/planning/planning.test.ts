/*
 * Calls the planning reducers directly with a held state and one action, and compares the days
 * that result for one member. The cases cover how a page joins the agenda, how a month replaces
 * its part of the calendar, and how changes made to titles elsewhere show up in the agenda. No
 * store or request takes part.
 */
import {planningCalendar, planningTimeline} from './reducers';
import type {AskedDays, Release} from './types';

const me = 101;

/**
 * Turns "12 14" into two days of March without events. An empty text gives no days, thanks to the
 * filter.
 */
const daysOf = (dates: string) =>
  dates
    .split(' ')
    .filter(Boolean)
    .map(number => ({date: `2026-03-${number}`, events: []}));

// Each row gives the days held, the request, the days answered and the days expected. In the
// third, held 12 14 15 20 and asked for what follows 12, the answer 15 16 keeps 12, drops 14,
// which it passed over, and keeps 20, which lies beyond its last day. With 20 25 held, an answer
// of 02 04 ends before the first held day, so the days between are unknown and the held ones go.
// An empty answer means that nothing follows, so 20 goes as well.
test.each<[string, held: string, AskedDays, answer: string, result: string]>([
  ['the first page of an empty list', '', {date: '2026-03-12'}, '12 14', '12 14'],
  ['the next page', '12 14', {date: '2026-03-14', selection: 'after'}, '15 20', '12 14 15 20'],
  [
    'a page of days that are known, one of which has nothing any more',
    '12 14 15 20',
    {date: '2026-03-12', selection: 'after'},
    '15 16',
    '12 15 16 20',
  ],
  [
    'the first page again, with later days still known',
    '12 20 25',
    {date: '2026-03-12'},
    '12 13',
    '12 13 20 25',
  ],
  [
    'the first page from a later day, which others follow',
    '12 14 20 25',
    {date: '2026-03-14'},
    '14 15',
    '14 15 20 25',
  ],
  ['a page that leaves a gap to the days known', '20 25', {date: '2026-03-02'}, '02 04', '02 04'],
  [
    'a page that begins with the last day again',
    '12 14',
    {date: '2026-03-14', selection: 'after'},
    '14 15',
    '12 14 15',
  ],
  ['the end', '12 14 20', {date: '2026-03-14', selection: 'after'}, '', '12 14'],
  ['nothing at all', '12 14', {date: '2026-03-12'}, '', ''],
])('the timeline takes %s', (_, held, asked, answer, result) => {
  const type = 'FETCH_PLANNING_TIMELINE';
  const state = planningTimeline({[me]: daysOf(held)}, {type, me, payload: {...asked, days: daysOf(answer)}});
  expect(state[me]).toEqual(daysOf(result));
});

test('a month’s answer replaces what was known of it, and of no other', () => {
  const light = (date: string) => ({date, density: 'light' as const});
  // Of the held days, the 3rd is inside the month but not in the answer, so it goes, and the 4th
  // turns from light to bold.
  const payload = {start: '2026-03-01', end: '2026-03-31', days: [{date: '2026-03-04', density: 'bold'}]};
  const held = {[me]: ['2026-02-28', '2026-03-03', '2026-03-04', '2026-04-01'].map(light)};
  const state = planningCalendar(held, {type: 'FETCH_PLANNING_CALENDAR', me, payload});
  // The answer's days come first, even before the 28th of February, so the list is not in order of
  // date.
  expect(state[me]).toEqual([...payload.days, light('2026-02-28'), light('2026-04-01')]);
});

test('what was watched elsewhere is ticked in the agenda, until the service refuses', () => {
  const release = (type: string, payload: object) => ({type, payload: {seen: false, ...payload}}) as Release;
  // The episode and the film share the id 7, so a match on the id alone would tick both. The
  // season is text here but a number in the change.
  const events = [
    release('episode_release', {id: 7, show_id: 1}),
    release('film_release', {id: 7}),
    release('new_season', {id: 102, show_id: 1, season: '2'}),
  ];
  const seenAfter = (type: string, payload: object) =>
    planningTimeline({[me]: [{date: '2026-03-12', events}]}, {type, me, payload})[me]?.[0]?.events.map(
      ({payload: {seen}}) => seen,
    );
  // Episode 6 isn't in the agenda, which does no harm: one known id is enough.
  expect(seenAfter('EPISODES_CHANGED', {episodeIds: [6, 7], user: {seen: true}})).toEqual([
    true,
    false,
    false,
  ]);
  // Status 1 is "watched"; any other status that is given would untick the film.
  expect(seenAfter('MOVIE_CHANGED', {movieId: 7, user: {status: 1}})).toEqual([false, true, false]);
  expect(seenAfter('SEASON_CHANGED', {showId: 1, season: 2, seen: true})).toEqual([false, false, true]);
  // A change that says nothing of `seen` must leave the ticks as they are.
  expect(seenAfter('SEASON_CHANGED', {showId: 1, season: 2, hidden: true})).toEqual([false, false, false]);
});
