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

/** The current or given moment as Paris time, which the service uses. */
export function inParis(moment?: ConfigType): Dayjs {
  const date = dayjs(moment);
  return date.utcOffset(parisOffset(date.valueOf()));
}

/** Parses the service's dates, which are in Paris time. Some have no time of day. */
export function readDate(text: string, form: string = SERVICE_DATE.slice(0, text.length)): Dayjs {
  const inWinter = dayjs.utc(text, form).valueOf() - 60 * 60_000;
  return inParis(inWinter - (parisOffset(inWinter) - 60) * 60_000);
}

/** Where phones write a language otherwise than dayjs. */
const corrections: Record<string, {formats?: {ll: string}; relativeTime?: {h: string}}> = {
  es: {formats: {ll: 'D MMM YYYY'}},
  it: {relativeTime: {h: 'un’ora'}},
};

/** Sets the language of dates, and the first day of the week (0 Sunday, 1 Monday … 6 Saturday). */
export function setDateLocale(locale: string, weekStart: number) {
  const {formats, relativeTime} = dayjs.Ls[locale] ?? {};
  dayjs.updateLocale(locale, {
    weekStart,
    formats: {...formats, ...corrections[locale]?.formats},
    relativeTime: {...relativeTime, ...corrections[locale]?.relativeTime},
  });
  dayjs.locale(locale);
}
