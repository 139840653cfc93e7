/*
 * Checks the pure functions behind the agenda in two steps: first which rows come from the days,
 * written in a short notation, then the heights, tops and topmost day that follow from one fixed
 * list of rows.
 */
import type {Release, ReleaseKind, TimelineDay} from '#/sdk/planning/types';
import {dayAt, heightOf, placesOf, rowsOf} from './rows';

/**
 * Counts on across all days, so no two releases share an id.
 */
let id = 0;
const letters: Record<string, string> = {
  e: 'episode_release',
  s: 'new_season',
  m: 'film_release',
  x: 'watch_party',
};
/** "2026-03-12 em" is a day with an episode and a movie. */
const daysOf = (...texts: string[]): TimelineDay[] =>
  texts.map(text => {
    const [date = '', events = ''] = text.split(' ');
    // The cast is needed because the payload holds an id alone; `rowsOf` reads only dates and
    // types.
    return {
      date,
      events: [...events].map(letter => ({type: letters[letter], payload: {id: id++}}) as Release),
    };
  });

const drawn = (kind: ReleaseKind, openedAt: string, ...days: string[]) =>
  rowsOf(daysOf(...days), kind, openedAt).map(row => {
    if (row.kind === 'month') return row.month;
    // "12e_" is the first release of the 12th, an episode, with a line below. The letter is the
    // type's own first one, so seasons print as "n" and movies as "f", unlike the input's "s" and
    // "m".
    return `${row.isFirst ? row.date.slice(-2) : ''}${row.release.type[0]}${row.hasLine ? '_' : ''}`;
  });

test.each<[string, ReleaseKind, openedAt: string, days: string[], rows: string[]]>([
  [
    'names the months after the first one',
    'all',
    '2026-03-12',
    ['2026-03-12 es', '2026-03-30 m', '2026-04-02 e'],
    ['12e', 'n_', '30f', '2026-04', '02e'],
  ],
  [
    'names the first one if it isn’t that of the title',
    'all',
    '2026-12-30',
    ['2027-01-04 e', '2027-01-05 e'],
    ['2027-01', '04e_', '05e'],
  ],
  [
    'leaves out what it doesn’t know, and the day with it',
    'all',
    '2026-03-12',
    ['2026-03-12 xex', '2026-03-13 x'],
    ['12e'],
  ],
  [
    'shows movies alone',
    'film',
    '2026-03-12',
    ['2026-03-12 em', '2026-04-01 e', '2026-05-01 m'],
    ['12f', '2026-05', '01f'],
  ],
  ['shows shows alone', 'show', '2026-03-12', ['2026-03-12 emes'], ['12e', 'e', 'n']],
])('the list %s', (_, kind, openedAt, days, rows) => {
  expect(drawn(kind, openedAt, ...days)).toEqual(rows);
});

/**
 * Seven rows: three releases, one release, the heading of April, and two days of one release each.
 */
const rows = rowsOf(
  daysOf('2026-03-12 eee', '2026-03-13 e', '2026-04-02 e', '2026-04-05 e'),
  'all',
  '2026-03-12',
);

test('every position follows from the rows', () => {
  const heights = rows.map((row, index) => heightOf(row, index, 45));
  // Each sum is gap, height, space after the day's last release, and line. The fourth row has no
  // line because a heading follows.
  expect(heights).toEqual([
    16 + 45,
    16 + 45,
    16 + 45 + 8 + 1,
    8 + 45 + 8,
    8 + 40 + 8,
    8 + 45 + 8 + 1,
    8 + 45 + 8,
  ]);
  const {days, tops} = placesOf(rows, 45);
  expect(days).toEqual(['2026-03-12', '2026-03-13', '2026-04-02', '2026-04-05']);
  // The heading of April stands at the top, without the gap above it.
  expect(tops).toEqual([0, 192, 192 + 61 + 8, 192 + 61 + 56 + 62]);
});

// A day counts as reached 10 before its top (8 + 1 + 1): at 191, 192 is within 201, while 140 only
// reaches 150.
test.each([
  ['pulled down', -80, 0],
  ['at its beginning', 0, 0],
  ['at the last release of a day', 140, 0],
  ['at the line below a day', 191, 1],
  ['led to a day', 192, 1],
  ['led to a day with a heading', 261, 2],
  ['at its end', 5000, 3],
])('a list %s has its day at the top', (_, offset, index) => {
  expect(dayAt(placesOf(rows, 45).tops, offset)).toBe(index);
});
