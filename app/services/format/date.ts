import dayjs, {type Dayjs} from 'dayjs';
import {getString} from '#/app/i18n';
import {inParis, readDate} from '#/app/i18n/dates';

type DateText = string | null | undefined;

const HOUR = 60 * 60_000;
const DAY = 24 * HOUR;

/** Whether a date is known. The service has several values for one that isn't. */
export const isDateValid = (date: DateText): date is string =>
  !!date && date !== '0' && date !== 'Invalid date' && !date.startsWith('0000-');

function read(date: DateText, form?: string): Dayjs | null {
  if (!isDateValid(date)) return null;
  const moment = readDate(date, form);
  // The year comes first, since formatting is slow.
  const isUnknown = moment.year() === 1970 && moment.format('MM-DD') === '01-01';
  return moment.isValid() && !isUnknown ? moment : null;
}

/** A date in short, as the language writes it: "Dec 24, 2026"; empty for an unknown one. */
export const mediumDate = (date: DateText, form?: string) => read(date, form)?.format('ll') ?? '';

/** A date in full: "December 24, 2026". */
export const fullDate = (date: DateText, form?: string) => read(date, form)?.format('LL') ?? '';

/** A moment as one would say it: "Just now", "3 hours ago", "Yesterday"; the date if it is more than a week ago. */
export function readableDate(date: DateText, form?: string, prefix?: string): string {
  const moment = read(date, form);
  if (!moment) return '';
  const age = Date.now() - moment.valueOf();
  if (age <= 60_000) return getString('Date.now');
  if (age >= 0.895 * DAY && age < 2 * DAY) return getString('Date.yesterday');
  if (age >= 2 * DAY && age < 3 * DAY) return getString('Date.before.yesterday');
  if (age <= 7.5 * DAY) return moment.from(inParis());
  return [prefix, moment.format('ll')].filter(Boolean).join(' ');
}

/** Whether a date is still to come, by at least an hour: an episode that is about to start counts as released. */
export function isDateInFuture(date: DateText, form?: string): boolean {
  const moment = read(date, form);
  return !!moment && moment.valueOf() - Date.now() >= HOUR;
}

/** A day in the device's time zone: "24/12/2026". */
export const formatJSDate = (date: Date | number | string) => dayjs(date).format('DD/MM/YYYY');

/** A day as the service writes it: "2026-12-24". */
export const formatBackEndDate = (date: Date | number | string) => dayjs(date).format('YYYY-MM-DD');
