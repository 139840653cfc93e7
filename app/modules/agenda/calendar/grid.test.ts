/*
 * Checks the calendar's measures as plain numbers, without drawing anything: the size of a day,
 * the place of months and weeks in the column, and the end of a drag.
 */
import {gridOf, openingOf, topOf, turnOf} from './grid';

// 320 is below 7 * 48 = 336, so a day is 320 / 7 rounded down, 45, and (320 - 315) / 2 = 2.5 is
// left on either side.
test.each([
  [320, 'PORTRAIT', false, 45, 2.5],
  [360, 'PORTRAIT', false, 46, 19],
  [375, 'PORTRAIT', false, 48, 19.5],
  [414, 'PORTRAIT', false, 52, 25],
  [768, 'PORTRAIT', true, 73, 128.5],
  [1024, 'LANDSCAPE', true, 70, 267],
] as const)('in a window %i wide, %s, days have their size', (width, orientation, isTablet, day, side) => {
  expect(gridOf(width, orientation, isTablet, 1)).toEqual({day, side, weekStart: 1});
});

const grid = {day: 48, side: 20, weekStart: 1};
const WEEK = 48 + 16;
/** March has six weeks, April and December five, January five. */
const SIX_WEEKS = 6 * 48 + 16;
const FIVE_WEEKS = 5 * 48 + 16;

// The column starts at March 2026. The shared week lies at 240 in March and at 304 in April. May
// doesn't contain the list's week, so its first row is taken.
test.each([
  ['the month, open', '2026-03', '2026-03-09', false, 0, SIX_WEEKS, '2026-02-23'],
  ['the week of the list, folded', '2026-03', '2026-03-09', true, 2 * 48, WEEK, '2026-03-09'],
  ['the week that two months share, in the first', '2026-03', '2026-03-30', true, 5 * 48, WEEK, '2026-03-30'],
  [
    'the week that two months share, in the second',
    '2026-04',
    '2026-03-30',
    true,
    SIX_WEEKS,
    WEEK,
    '2026-03-30',
  ],
  [
    'the first week of a month turned ahead',
    '2026-05',
    '2026-03-09',
    true,
    SIX_WEEKS + FIVE_WEEKS,
    WEEK,
    '2026-04-27',
  ],
  ['an earlier month', '2026-02', '2026-03-09', false, -FIVE_WEEKS, FIVE_WEEKS, '2026-01-26'],
])('the calendar shows %s', (_, month, topWeek, isFolded, top, height, week) => {
  expect(openingOf(month, topWeek, isFolded, '2026-03', grid)).toEqual({top, height, week});
});

test('months lie below each other across New Year', () => {
  expect(topOf('2027-01', '2026-12', grid)).toBe(FIVE_WEEKS);
  expect(topOf('2026-12', '2027-01', grid)).toBe(-FIVE_WEEKS);
});

// The height is 300, so a drag has to pass 150 or be faster than 400. Below 5 points, speed no
// longer matters.
test.each([
  ['a short drag springs back', 100, 50, 0],
  ['a long one turns to the next month', 160, 0, 1],
  ['a long one turns to the month before', -160, 0, -1],
  ['a short one with a throw turns as well', 40, 900, 1],
  ['a long one that is thrown back doesn’t', 200, -900, 0],
  ['a tremble doesn’t', -4, -900, 0],
])('%s', (_, moved, speed, way) => {
  expect(turnOf(moved, speed, 300)).toBe(way);
});
