/*
 * Checks the arithmetic on days and months as text, above all where weeks, months and years
 * overlap.
 */
import {addMonths, lastDayOf, weekOf, weeksOf} from './days';

const MONDAY = 1;
const SATURDAY = 6;
const SUNDAY = 0;

// March 2026 begins on a Sunday: six weeks if they start on Monday, five if on Sunday. February
// 2027 starts on a Monday and has 28 days, hence exactly four.
test.each([
  [
    'begins with its first week',
    '2026-03',
    MONDAY,
    ['2026-02-23', '2026-03-02', '2026-03-09', '2026-03-16', '2026-03-23', '2026-03-30'],
  ],
  ['fills four weeks', '2027-02', MONDAY, ['2027-02-01', '2027-02-08', '2027-02-15', '2027-02-22']],
  [
    'runs into the next year',
    '2026-12',
    MONDAY,
    ['2026-11-30', '2026-12-07', '2026-12-14', '2026-12-21', '2026-12-28'],
  ],
  [
    'begins in the last year',
    '2027-01',
    MONDAY,
    ['2026-12-28', '2027-01-04', '2027-01-11', '2027-01-18', '2027-01-25'],
  ],
  [
    'begins on a Sunday',
    '2026-03',
    SUNDAY,
    ['2026-03-01', '2026-03-08', '2026-03-15', '2026-03-22', '2026-03-29'],
  ],
  [
    'begins on a Saturday',
    '2026-08',
    SATURDAY,
    ['2026-08-01', '2026-08-08', '2026-08-15', '2026-08-22', '2026-08-29'],
  ],
])('a month that %s has its weeks', (_, month, weekStart, weeks) => {
  expect(weeksOf(month, weekStart)).toEqual(weeks);
});

test('days and months go on across the turn of the year', () => {
  expect([addMonths('2026-12', 1), addMonths('2027-01', -1), addMonths('2026-03', -15)]).toEqual([
    '2027-01',
    '2026-12',
    '2024-12',
  ]);
  // The last day is the one before the next month's first, which gives the 29th in a leap year.
  expect(['2028-02', '2026-12'].map(lastDayOf)).toEqual(['2028-02-29', '2026-12-31']);
  // January 1, 2027 is a Friday, five days after its Sunday.
  expect(weekOf('2027-01-01', SUNDAY)).toBe('2026-12-27');
});
