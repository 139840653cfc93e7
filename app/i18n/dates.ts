import dayjs, {type ConfigType, type Dayjs} from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import updateLocale from 'dayjs/plugin/updateLocale';
import utc from 'dayjs/plugin/utc';

dayjs.extend(customParseFormat);
dayjs.extend(localizedFormat);
dayjs.extend(relativeTime);
dayjs.extend(updateLocale);
dayjs.extend(utc);

/** How the service writes a moment. */
export const SERVICE_DATE = 'YYYY-MM-DD HH:mm:ss';

const MINUTE = 60_000;

/**
 * Minutes that Paris is ahead: one hour, two between the last Sundays of March and October. dayjs has time zones of its
 * own, but reads them out of texts that the phones' engine can't parse (`new Date('12/24/2026, 8:00:00 PM')`).
 */
function parisOffset(time: number) {
  const changesIn = (month: number) => {
    const lastDay = new Date(Date.UTC(new Date(time).getUTCFullYear(), month + 1, 0, 1));
    return lastDay.setUTCDate(lastDay.getUTCDate() - lastDay.getUTCDay());
  };
  return time >= changesIn(2) && time < changesIn(9) ? 120 : 60;
}

/*
 * What a clock shows counts as UTC here, whichever clock it is. So neither the phone's time zone moves it, nor the
 * changes of its clock in the year.
 */

/** What the clocks of Paris show now or at a moment. The service writes by them. */
export function inParis(moment?: ConfigType): Dayjs {
  const time = dayjs(moment).valueOf();
  return dayjs.utc(time + parisOffset(time) * MINUTE);
}

const formOf = (text: string) => SERVICE_DATE.slice(0, text.length);

/** Reads a day, with or without its hour, as it is written. For its moment, take `momentOf`. */
export const readDate = (text: string, form = formOf(text)): Dayjs => dayjs.utc(text, form);

/** When that was or will be, in milliseconds. A day without an hour begins at the member's own midnight. */
export function momentOf(text: string, form = formOf(text)): number {
  const date = readDate(text, form);
  if (!form.includes('H')) return new Date(date.year(), date.month(), date.date()).getTime();
  const inWinter = date.valueOf() - 60 * MINUTE;
  return inWinter - (parisOffset(inWinter) - 60) * MINUTE;
}

/** Where phones write a language otherwise than dayjs. */
const corrections: Record<
  string,
  {formats?: {ll: string}; relativeTime?: {h: string}; weekdaysShort?: string[]}
> = {
  es: {formats: {ll: 'D MMM YYYY'}},
  pt: {formats: {ll: 'D MMM YYYY'}, weekdaysShort: ['dom', 'seg', 'ter', 'qua', 'qui', 'sex', 'sáb']},
  'pt-br': {formats: {ll: 'D MMM YYYY'}},
  it: {relativeTime: {h: 'un’ora'}},
};

/** Sets the language of dates, and the first day of the week (0 Sunday, 1 Monday … 6 Saturday). */
export function setDateLocale(locale: string, weekStart: number) {
  const {formats, relativeTime} = dayjs.Ls[locale] ?? {};
  dayjs.updateLocale(locale, {
    ...corrections[locale],
    weekStart,
    formats: {...formats, ...corrections[locale]?.formats},
    relativeTime: {...relativeTime, ...corrections[locale]?.relativeTime},
  });
  dayjs.locale(locale);
}
