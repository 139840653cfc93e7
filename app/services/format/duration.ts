import {getString} from '#/app/i18n';
import {plural} from './count';
import {twoDigits} from './number';

type Value = number | string | null | undefined;
type Unit = 'minutes' | 'seconds';
type Part = 'year' | 'month' | 'week' | 'day' | 'hour' | 'minute';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const WEEK = 7 * DAY;
const DAYS_OF_MONTH = 30.436875;
const NBSP = '\u00a0';

const shortLabels = {week: 'Date.w', day: 'Date.d', hour: 'Date.h', minute: 'Date.min'} as const;

function labelOf(part: Part, count: number, short: boolean) {
  if (short && part in shortLabels) return getString(shortLabels[part as keyof typeof shortLabels]);
  return short && part === 'year' && count === 1 ? getString('Date.y') : plural(`Date.${part}`, count);
}

const secondsOf = (value: Value, unit: Unit) =>
  Math.trunc(Number(value ?? 0)) * (unit === 'minutes' ? MINUTE : 1);

/** Uses the average lengths of months and years, in whole days. */
function split(seconds: number): Record<Part, number> {
  const months = Math.floor(seconds / DAY / DAYS_OF_MONTH);
  const rest = Math.max(0, seconds - Math.round(months * DAYS_OF_MONTH) * DAY);
  return {
    year: Math.floor(months / 12),
    month: months % 12,
    week: Math.floor(rest / WEEK),
    day: Math.floor((rest % WEEK) / DAY),
    hour: Math.floor((rest % DAY) / HOUR),
    minute: Math.floor((rest % HOUR) / MINUTE),
  };
}

interface Style {
  short: boolean;
  /** Minutes take two digits beside hours. */
  padded: boolean;
  /** The line doesn't break after these. */
  unbroken: Part[];
}

function write(parts: Record<Part, number>, {short, padded, unbroken}: Style) {
  let text = '';
  let blank = '';
  for (const [part, count] of Object.entries(parts) as [Part, number][]) {
    if (count === 0) continue;
    const figure = part === 'minute' && padded && parts.hour > 0 ? twoDigits(count) : count;
    text += `${blank}${figure}${NBSP}${labelOf(part, count, short)}`;
    blank = unbroken.includes(part) ? NBSP : ' ';
  }
  return text;
}

/** A duration in words: "2 days 3 hours", "1 h 02 min". Long ones leave out the small units. */
export function readableDuration(value: Value, unit: Unit = 'minutes', short = false): string {
  const seconds = secondsOf(value, unit);
  if (!seconds) return '-';
  if (seconds < MINUTE) return `${twoDigits(seconds)}${NBSP}s`;

  const parts = split(seconds);
  if (parts.year + parts.month + parts.week > 0) parts.hour = 0;
  if (seconds >= DAY) parts.minute = 0;
  return write(parts, {short, padded: short, unbroken: ['year', 'month', 'week']});
}

/** The running time of a whole show: "1 week 6 days 21 hours". */
export function readableTotalDuration(value: Value, unit: Unit = 'minutes', short = false): string {
  const seconds = secondsOf(value, unit);
  if (!seconds) return '-';

  const parts = split(seconds);
  if (seconds >= DAY) parts.minute = 0;
  return write(parts, {short, padded: true, unbroken: ['year', 'month']});
}

/** A duration as the player shows it: "1:05:09", "05:09". */
export function readableTimeDuration(value: Value, unit: Unit = 'seconds'): string {
  const seconds = secondsOf(value, unit);
  const hours = Math.floor(seconds / HOUR);
  const rest = `${twoDigits(Math.floor((seconds % HOUR) / MINUTE))}:${twoDigits(seconds % MINUTE)}`;
  return hours > 0 ? `${hours}:${rest}` : rest;
}

/** For the time spent watching: rounded units, in minutes. */
const watchingUnits = {year: 518_400, month: 43_200, week: 10_080, day: 1_440, hour: 60};

/** Takes as many whole units away as there are; an exact one stays in the smaller units. */
function take(minutes: number, size: number): [count: number, rest: number] {
  return minutes > size ? [Math.floor(minutes / size), minutes % size] : [0, minutes];
}

/** The time that was spent watching: "1 day 1 minute"; empty when there was none. */
export function timeTv(minutes?: number | null): string {
  let rest = minutes ?? 0;
  const parts: string[] = [];
  for (const [unit, size] of Object.entries(watchingUnits) as [Exclude<Part, 'minute'>, number][]) {
    const [count, left] = take(rest, size);
    rest = left;
    if (count > 0) parts.push(`${count} ${plural(`Date.${unit}`, count)}`);
  }
  if (rest > 0) parts.push(`${rest} ${plural('Date.minute', rest)}`);
  return parts.join(' ');
}

export function timeTvSplit(minutes?: number | null) {
  const [month, afterMonths] = take(minutes ?? 0, watchingUnits.month);
  const [day, afterDays] = take(afterMonths, watchingUnits.day);
  const [hour] = take(afterDays, watchingUnits.hour);
  return {month: twoDigits(month), day: twoDigits(day), hour: twoDigits(hour)};
}
