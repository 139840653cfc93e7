import {readDate} from '#/app/i18n/dates';
import {capitalize, formatBackEndDate} from '#/app/services/format';

/*
 * Days and months are text here, as the service writes them: "2026-12-24" and "2026-12". So they sort and compare by
 * themselves, and no time zone can move them.
 */

const DAY = 24 * 60 * 60_000;
const dayAt = (time: number) => new Date(time).toISOString().slice(0, 10);

/** The day where the member is. What comes out has no hour here: it is that day everywhere. */
export const today = () => formatBackEndDate(Date.now());

export const addDays = (day: string, count: number) => dayAt(Date.parse(day) + count * DAY);

export const monthOf = (day: string) => day.slice(0, 7);

export function addMonths(month: string, count: number) {
  const [year = 0, number = 1] = month.split('-').map(Number);
  return monthOf(dayAt(Date.UTC(year, number - 1 + count)));
}

export const firstDayOf = (month: string) => `${month}-01`;
export const lastDayOf = (month: string) => addDays(firstDayOf(addMonths(month, 1)), -1);

/** The first day of the day's week. Weeks begin with `weekStart`: 0 is Sunday, 6 Saturday. */
export function weekOf(day: string, weekStart: number) {
  const since = (new Date(day).getUTCDay() - weekStart + 7) % 7;
  return addDays(day, -since);
}

/** The first days of all weeks that have a day in the month. */
export function weeksOf(month: string, weekStart: number) {
  const weeks = [weekOf(firstDayOf(month), weekStart)];
  for (;;) {
    const next = addDays(weeks.at(-1) as string, 7);
    if (monthOf(next) !== month) return weeks;
    weeks.push(next);
  }
}

/** A month in the language of the interface: "December 2026". */
export const monthName = (month: string) => capitalize(readDate(firstDayOf(month)).format('MMMM YYYY'));

/** A day in full: "Sunday, March 1, 2026". */
export const fullDayName = (day: string) => capitalize(readDate(day).format('dddd, LL'));

/** From Sunday on. Formatting is too slow for every row of a list. */
const weekdays: string[] = [];

/** A day in short: "Thu 24". */
export function dayName(day: string) {
  const weekday = new Date(day).getUTCDay();
  // Some languages end the short name with a full stop.
  weekdays[weekday] ??= capitalize(readDate(day).format('ddd')).replace('.', '');
  return `${weekdays[weekday]} ${Number(day.slice(-2))}`;
}
