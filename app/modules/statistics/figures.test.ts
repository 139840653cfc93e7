/*
 * Checks the calculations behind the charts: which years are reviewed, how bars and genre shares
 * are made, and when a pace can be told. Fixed dates are passed in where the year matters, while
 * `paceOf` reads the clock itself.
 */
import {inParis} from '#/app/i18n/dates';
import {genreSlices, paceOf, yearBars, yearsSince} from './figures';

/**
 * Noon in UTC falls on the same day in Paris, so the day given is the day tested.
 */
const december = (day: number) => inParis(`2026-12-${day}T12:00:00Z`);

test('a year is reviewed from the 22nd of December on', () => {
  expect(yearsSince(2024, december(21))).toEqual([2025, 2024]);
  expect(yearsSince(2024, december(22))).toEqual([2026, 2025, 2024]);
  expect(yearsSince(2026, december(21))).toEqual([]);
});

test('the current year has one bar, from what was counted since January', () => {
  // Each year's count is the year itself, so a bar shows where its value came from: 2026 must give
  // 7, not 2026.
  const years = [2026, 2025, 2024].map(year => ({year, watchedEps: year}) as never);
  const bars = yearBars(years, 'watchedEps', {watchedEps: 7, watchedMovies: 0}, december(24));
  expect(bars.map(({name, value}) => `${name}: ${value}`)).toEqual(['2024: 2024', '2025: 2025', '2026: 7']);
});

test('the genres after the fifth are shown together', () => {
  // Five genres tie at 1 and keep the order given here, so Sport and Western are left over with 2
  // of 12.
  const slices = genreSlices({Crime: 1, Drama: 4, Comedy: 3, War: 1, Family: 1, Sport: 1, Western: 1});
  expect(slices.map(({name}) => name)).toEqual(['Drama', 'Comedy', 'Crime', 'War', 'Family', 'Others']);
  expect(slices.at(-1)?.share).toBeCloseTo(2 / 12);
  expect(genreSlices({})).toEqual([]);
});

test.each([
  ['episode', 10, 4, 0.1, 3],
  ['episode', 10, 1, undefined, undefined],
  ['movie', 10, 1, 0.3, 10],
  ['movie', 0, 8, undefined, undefined],
] as const)('%s: %i left at %i a month', (kind, left, monthly, pace, months) => {
  // At 4 a month, 40 / 30.417 rounds to 1, a pace of 0.1; at 1 a month it rounds to 0, so there is
  // no result.
  const found = paceOf(kind, left, monthly);
  expect(found?.pace).toBe(pace);
  expect(found && Math.round(found.end.diff(inParis(), 'month', true))).toBe(months);
});
