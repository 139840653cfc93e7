import dayjs from 'dayjs';
import {getString} from '#/app/i18n';
import {inParis, readDate} from '#/app/i18n/dates';

type DateText = string | null | undefined;

const HOUR = 60 * 60_000;
const DAY = 24 * HOUR;

/** What the service writes for a date that nobody knows. */
const unknownDates = ['0', '0000-00-00', 'Invalid date'];

export const isDateValid = (date: DateText): date is string => !!date && !unknownDates.includes(date);

function write(date: DateText, inputForm: string | undefined, form: 'll' | 'LL'): string {
  const read = isDateValid(date) && readDate(date, inputForm);
  if (!read || !read.isValid() || read.format('YYYY-MM-DD') === '1970-01-01') return '';
  return read.format(form);
}

/** "Dec 24, 2026" as the language writes it; empty for an unknown date. */
export const mediumDate = (date: DateText, inputForm?: string) => write(date, inputForm, 'll');

/** "December 24, 2026". */
export const fullDate = (date: DateText, inputForm?: string) => write(date, inputForm, 'LL');

/** "Just now", "3 hours ago", "Yesterday", and the medium date for what lies more than a week back. */
export function readableDate(date: DateText, inputForm?: string, prefix?: string): string {
  const read = isDateValid(date) && readDate(date, inputForm);
  if (!read || !read.isValid()) return '';
  const age = Date.now() - read.valueOf();
  if (age <= 60_000) return getString('Date.now');
  if (age >= 0.895 * DAY && age < 2 * DAY) return getString('Date.yesterday');
  if (age >= 2 * DAY && age < 3 * DAY) return getString('Date.before.yesterday');
  if (age <= 7.5 * DAY) return read.from(inParis());
  const medium = mediumDate(date, inputForm);
  return prefix ? `${prefix} ${medium}` : medium;
}

/** At least an hour ahead: an episode about to start is as good as out. */
export const isDateInFuture = (date: DateText, inputForm?: string) =>
  isDateValid(date) && readDate(date, inputForm).valueOf() - Date.now() >= HOUR;

/** A day as the device's own clock has it: "24/12/2026". */
export const formatJSDate = (date: Date | number | string) => dayjs(date).format('DD/MM/YYYY');

/** "2026-12-24". */
export const formatBackEndDate = (date: Date | number | string) => dayjs(date).format('YYYY-MM-DD');
