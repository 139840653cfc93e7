import dayjs, {type Dayjs} from 'dayjs';
import {getString} from '#/app/i18n';
import {momentOf, readDate} from '#/app/i18n/dates';

type DateText = string | null | undefined;

const HOUR = 60 * 60_000;
const DAY = 24 * HOUR;

/** Whether a date is known. The service has several values for one that isn't. */
export const isDateValid = (date: DateText): date is string =>
  !!date && date !== '0' && date !== 'Invalid date' && !date.startsWith('0000-');

function read(date: DateText, form?: string): Dayjs | null {
  if (!isDateValid(date)) return null;
  const day = readDate(date, form);
  // The year comes first, since formatting is slow.
  const isUnknown = day.year() === 1970 && day.format('MM-DD') === '01-01';
  return day.isValid() && !isUnknown ? day : null;
}

/** A date in short, as the language writes it: "Dec 24, 2026"; empty for an unknown one. */
export const mediumDate = (date: DateText, form?: string) => read(date, form)?.format('ll') ?? '';

/** A date in full: "December 24, 2026". */
export const fullDate = (date: DateText, form?: string) => read(date, form)?.format('LL') ?? '';

/** When it was or will be, in milliseconds; null for an unknown date. */
const timeOf = (date: DateText, form?: string) => (date && read(date, form) ? momentOf(date, form) : null);

/**
 * `mediumDate` by the member's own clock: what they watch on an evening in America is of the next day at the service.
 */
export function ownMediumDate(date: DateText): string {
  const time = timeOf(date);
  return time === null ? '' : dayjs(time).format('ll');
}

/** A moment as one would say it: "Just now", "3 hours ago", "Yesterday"; the date if it is more than a week ago. */
export function readableDate(date: DateText, form?: string, prefix?: string): string {
  const time = timeOf(date, form);
  if (time === null) return '';
  const age = Date.now() - time;
  if (age <= 60_000) return getString('Date.now');
  if (age >= 0.895 * DAY && age < 2 * DAY) return getString('Date.yesterday');
  if (age >= 2 * DAY && age < 3 * DAY) return getString('Date.before.yesterday');
  if (age <= 7.5 * DAY) return dayjs.utc(time).fromNow();
  return [prefix, mediumDate(date, form)].filter(Boolean).join(' ');
}

/** Whether a date is still to come, by at least an hour: an episode that is about to start counts as released. */
export function isDateInFuture(date: DateText, form?: string): boolean {
  const time = timeOf(date, form);
  return time !== null && time - Date.now() >= HOUR;
}

/** A day in the device's time zone: "24/12/2026". */
export const formatJSDate = (date: Date | number | string) => dayjs(date).format('DD/MM/YYYY');

/** A day as the service writes it: "2026-12-24". */
export const formatBackEndDate = (date: Date | number | string) => dayjs(date).format('YYYY-MM-DD');
