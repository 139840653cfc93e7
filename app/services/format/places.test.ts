import {runInThisContext} from 'node:vm';
import {setLanguage} from '#/app/i18n';
import {inParis, SERVICE_DATE} from '#/app/i18n/dates';
import {formatBackEndDate, isDateInFuture, mediumDate, ownMediumDate} from '.';

/** Jest gives tests a copy of the environment, which moves no clock. */
const moveTo = (zone?: string) =>
  runInThisContext(zone ? `process.env.TZ = '${zone}'` : 'delete process.env.TZ');
const home = process.env.TZ;
afterAll(() => moveTo(home));

const DAY = 24 * 60 * 60_000;

test.each([
  ['Paris', 'Europe/Paris', '2026-07-16T18:00:00Z', '2026-07-16'],
  ['Los Angeles, where it is still Thursday', 'America/Los_Angeles', '2026-07-16T23:30:00Z', '2026-07-16'],
  ['Tokyo, where it is Friday already', 'Asia/Tokyo', '2026-07-16T21:30:00Z', '2026-07-17'],
  ['Auckland', 'Pacific/Auckland', '2026-07-16T12:10:00Z', '2026-07-17'],
  // The clock changes on these.
  ['Sydney', 'Australia/Sydney', '2026-10-03T20:00:00Z', '2026-10-04'],
  ['Cairo', 'Africa/Cairo', '2026-04-24T08:00:00Z', '2026-04-24'],
  ['Santiago', 'America/Santiago', '2026-04-05T12:00:00Z', '2026-04-05'],
  ['São Paulo', 'America/Sao_Paulo', '2018-11-04T12:00:00Z', '2018-11-04'],
])('in %s a day is that of the member', (_, zone, now, today) => {
  moveTo(zone);
  setLanguage('en-us');
  jest.useFakeTimers({now: new Date(now)});
  expect(formatBackEndDate(Date.now())).toBe(today);

  // What comes out on a day is out from midnight on.
  const tomorrow = new Date(Date.parse(today) + DAY).toISOString().slice(0, 10);
  expect([today, tomorrow].map(day => isDateInFuture(day))).toEqual([false, true]);
  expect(ownMediumDate(inParis().format(SERVICE_DATE))).toBe(mediumDate(today));

  const year = Array.from({length: 365}, (_, day) => new Date(Date.parse(today) - day * DAY));
  const written = (date: Date) => date.toLocaleDateString('en-US', {timeZone: 'UTC', dateStyle: 'medium'});
  expect(year.map(date => mediumDate(date.toISOString().slice(0, 10)))).toEqual(year.map(written));
});
