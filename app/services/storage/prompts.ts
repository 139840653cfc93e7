import type {Dayjs} from 'dayjs';
import {inParis, readDate, SERVICE_DATE} from '#/app/i18n/dates';
import {deviceWords} from './places';

/** Whether a question may be asked again that was last asked at `last`. Hours are in Paris time. */
type Rule = (last: Dayjs, now: Dayjs) => boolean;

const at = (day: Dayjs, hour: number) => day.startOf('day').hour(hour);

/** Lets a question be asked once a day, and anew from an hour on. */
export const daily =
  (hour: number): Rule =>
  (last, now) =>
    now.diff(last, 'day') >= 1 || (now.isAfter(at(now, hour)) && last.isBefore(at(now, hour)));

export const afterDays =
  (days: number, hour: number): Rule =>
  (last, now) =>
    now.diff(last, 'day') > days && now.isAfter(at(now, hour));

export const monthly: Rule = (last, now) => now.diff(last, 'month') >= 1 || now.diff(last, 'day') > 28;

/** A moment, as the service writes it. One in the future doesn't count: the clock was ahead then. */
export function moment(key: string) {
  const {get, set, remove} = deviceWords(key, null);
  return {
    get(): Dayjs | null {
      const text = get();
      const date = text === null ? null : readDate(text);
      return date?.isAfter(inParis()) ? null : date;
    },
    set: () => set(inParis().format(SERVICE_DATE)),
    remove,
  };
}

/** A question that is asked repeatedly: `set` saves when it was asked, `get` tells whether it is due again. */
export function prompt(key: string, isDue: Rule) {
  const entry = moment(key);
  return {
    ...entry,
    get(): boolean {
      const last = entry.get();
      return last === null || isDue(last, inParis());
    },
  };
}
