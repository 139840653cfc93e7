import {MARGIN, type Orientation} from '#/app/theme/layout';
import {addMonths, weeksOf} from '../days';

/** The measures from which all positions of the calendar follow. */
export interface Grid {
  /** The side of a day, which is a square. */
  day: number;
  /** On either side of a week. */
  side: number;
  weekStart: number;
}

const SMALLEST = 48;

export function gridOf(width: number, orientation: Orientation, isWide: boolean, weekStart: number): Grid {
  const drawnFor = !isWide ? 375 : orientation === 'PORTRAIT' ? 500 : 700;
  const day = Math.floor(width < 7 * SMALLEST ? width / 7 : (width * 48) / drawnFor);
  return {day, side: (width - 7 * day) / 2, weekStart};
}

/** The height of some weeks, with half a margin above and below. */
export const heightOf = (weeks: number, {day}: Grid) => weeks * day + MARGIN;

const heightOfMonth = (month: string, grid: Grid) => heightOf(weeksOf(month, grid.weekStart).length, grid);

/** How far a month begins below another, in a column of all months. Negative for earlier ones. */
export function topOf(month: string, origin: string, grid: Grid): number {
  let top = 0;
  for (let each = origin; each < month; each = addMonths(each, 1)) top += heightOfMonth(each, grid);
  for (let each = month; each < origin; each = addMonths(each, 1)) top -= heightOfMonth(each, grid);
  return top;
}

/** What is open of that column: a whole month, or one week of it. */
interface Opening {
  top: number;
  height: number;
  /** The first one that can be seen. */
  week: string;
}

/** Folded, the calendar shows one week, or the month's first one if that week isn't in the month. */
export function openingOf(
  month: string,
  week: string,
  isFolded: boolean,
  origin: string,
  grid: Grid,
): Opening {
  const top = topOf(month, origin, grid);
  const weeks = weeksOf(month, grid.weekStart);
  const row = isFolded ? Math.max(0, weeks.indexOf(week)) : 0;
  const height = heightOf(isFolded ? 1 : weeks.length, grid);
  return {top: top + row * grid.day, height, week: weeks[row] ?? ''};
}

/** Points in a second. */
const THROWN = 400;

/**
 * Where a drag ends: -1 for the month before, 1 for the next one, 0 for the one that was open. Both figures grow
 * towards later months.
 */
export function turnOf(moved: number, speed: number, height: number): -1 | 0 | 1 {
  'worklet';
  const way = moved > 0 ? 1 : -1;
  const isThrown = speed * way > THROWN;
  const isThrownBack = speed * way < -THROWN;
  if (isThrownBack || Math.abs(moved) < 5) return 0;
  return isThrown || Math.abs(moved) > height / 2 ? way : 0;
}
