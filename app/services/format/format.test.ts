import {setLanguage} from '#/app/i18n';
import {
  accorde,
  capitalize,
  fullDate,
  isDateInFuture,
  isEmoji,
  labelOf,
  mediumDate,
  pluralize,
  readableBytes,
  readableDate,
  readableDuration,
  readableMediumNumber,
  readableNumber,
  readablePercent,
  readableTimeDuration,
  readableTotalDuration,
  timeTv,
  timeTvSplit,
} from '.';

beforeAll(() => jest.useFakeTimers({now: new Date('2026-07-15T18:00:00Z')}));
afterAll(() => jest.useRealTimers());

/** Non-breaking spaces are shown as "_". */
const shown = (text: unknown) => String(text).replaceAll('\u00a0', '_');

type Case = [language: string, written: () => unknown, text: string];

test.each<Case>([
  ['en-us', () => mediumDate('2026-12-24 20:15:00'), 'Dec 24, 2026'],
  ['en-gb', () => fullDate('2026-12-24'), '24 December 2026'],
  ['fr', () => mediumDate('2026-12-24'), '24 déc. 2026'],
  ['fr', () => fullDate('24/12/2026', 'DD/MM/YYYY'), '24 décembre 2026'],
  ['en', () => [mediumDate(''), mediumDate('0000-00-00 00:00:00'), fullDate('1970-01-01')].join(), ',,'],

  // The service writes in the time of Paris: it is 20:00 there.
  ['en', () => readableDate('2026-07-15 19:59:30'), 'Just now'],
  ['en', () => readableDate('2026-07-16 20:00:00'), 'Just now'],
  ['en', () => readableDate('2026-07-15 17:00:00'), '3 hours ago'],
  ['en', () => readableDate('2026-07-14 22:00:00'), 'Yesterday'],
  ['en', () => readableDate('2026-07-13 20:00:00'), '2 days ago'],
  ['fr', () => readableDate('2026-07-11 20:00:00'), 'il y a 4 jours'],
  ['fr', () => readableDate('2026-07-07 20:00:00', undefined, 'le'), 'le 7 juil. 2026'],
  ['en', () => isDateInFuture('2026-07-15 21:30:00'), 'true'],
  ['en', () => isDateInFuture('2026-07-15 20:30:00'), 'false'],

  ['en', () => [readableDuration(0), readableDuration('0'), readableDuration(null)].join(), '-,-,-'],
  ['en', () => readableDuration(90), '1_hour 30_minutes'],
  ['en', () => readableDuration(62, 'minutes', true), '1_h 02_min'],
  ['en', () => readableDuration(2910), '2_days'],
  ['en', () => readableDuration(1500), '1_day 1_hour'],
  ['en', () => readableDuration(20_000, 'minutes', true), '1_w_6_d'],
  ['en', () => readableDuration(30, 'seconds'), '30_s'],
  ['en', () => readableDuration(1_200_000), '2_years_3_months_1_week_4_days'],
  ['fr', () => readableDuration(90_000), '2_mois_1_jour'],
  ['de', () => readableDuration(3 * 1440), '3_Tage'],
  ['en', () => readableTotalDuration(20_000), '1_week 6_days 21_hours'],
  ['en', () => readableTotalDuration(125), '2_hours 05_minutes'],
  ['en', () => readableTotalDuration(50_000, 'minutes', true), '1_month_4_d 17_h'],
  ['en', () => [5, 65, 3600, 36_000].map(time => readableTimeDuration(time)), '00:05,01:05,1:00:00,10:00:00'],

  ['en', () => [60, 61, 1440, 1441].map(timeTv), '60 minutes,1 hour 1 minute,24 hours,1 day 1 minute'],
  ['fr', () => timeTv(100_000), '2 mois 1 semaine 2 jours 10 heures 40 minutes'],
  ['en', () => Object.values(timeTvSplit(600_000)), '13,26,16'],
  ['en', () => Object.values(timeTvSplit(60)), '00,00,00'],

  ['en', () => readableNumber(1_234_567), '1,234,567'],
  ['fr', () => readableNumber('1234567'), '1_234_567'],
  ['en', () => readableNumber(null), ''],
  ['en', () => [999, 1999, 1_234_567].map(readableMediumNumber), '999,1K,1234K'],
  ['en', () => readablePercent(12.5), '12.5%'],
  ['fr', () => readablePercent(12.5), '12,5 %'],
  ['en', () => [1023, 1024, 1536].map(readableBytes), '1023 bytes,1.0 Kb,1.5 Kb'],

  ['en', () => [0, 1, 2].map(count => pluralize('new show', count)), 'news shows,new show,news shows'],
  ['fr', () => [0, 1, 2].map(count => pluralize('série', count)), 'série,série,séries'],
  ['de', () => [pluralize('Serie', 0, 0), pluralize('Film', 2, 1)], 'Serien,Filme'],
  ['de', () => [pluralize('Mitglied', 2), pluralize('BEWERTUNG', 2)], 'Mitglieder,BEWERTUNGEN'],
  ['pt-br', () => [pluralize('amigo(a)', 2), pluralize('visualização', 2)], 'amigos(as),visualizações'],
  ['pl', () => [1, 2, 5, 12, 24].map(count => pluralize('film', count)), 'film,filmy,filmów,filmów,filmy'],
  ['fr', () => [1, 300, 3000].map(count => accorde('passé', count, 1440)), 'passée,passées,passés'],
  ['en', () => accorde('spent', 300, 1440), 'spent'],
  ['en', () => capitalize('émission'), 'Émission'],
  ['de', () => ['@{0} blockieren', 'Sich abmelden @{0}'].map(labelOf), 'Blockieren,Sich abmelden'],
  ['en', () => [isEmoji('Season 1 [finale]'), isEmoji('So good 👍')], ',👍'],
])('%s: %s is %s', (language, written, text) => {
  setLanguage(language);
  expect(shown(written())).toBe(text);
});
