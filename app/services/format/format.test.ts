/*
 * Checks the texts that the format helpers write for dates, durations, numbers and counted words,
 * in several languages. One table holds the cases, and a single test body sets the language, runs
 * the helper and compares the text. The clock stands still throughout, because the relative dates
 * depend on the present moment.
 */
import {setLanguage} from '#/app/i18n';
import {
  accorde,
  capitalize,
  counted,
  fullDate,
  isDateInFuture,
  isEmoji,
  labelOf,
  mediumDate,
  plural,
  readableBytes,
  readableDate,
  readableDecimal,
  readableDuration,
  readableMediumNumber,
  readableNumber,
  readablePercent,
  readableTimeDuration,
  readableTotalDuration,
  sentenceCase,
  timeTv,
  timeTvSplit,
  titleOf,
  withCount,
} from '.';

beforeAll(() => jest.useFakeTimers({now: new Date('2026-07-15T18:00:00Z')}));
// Gives the real clock back once the whole table has run.
afterAll(() => jest.useRealTimers());

/** Non-breaking spaces are shown as "_". */
const shown = (text: unknown) => String(text).replaceAll('\u00a0', '_');

/**
 * The text is wrapped in a function because the table is built before any test runs, when the
 * row's language isn't set yet.
 */
type Case = [language: string, written: () => unknown, text: string];

// Many rows sit on a boundary. 20,000 minutes are 13 days, 21 hours and 20 minutes:
// `readableDuration` drops the hours as soon as there is a week, `readableTotalDuration` keeps
// them, and both drop the minutes from one day on. `timeTv` takes a unit away only when more than
// one fits, so 1440 stays "24 hours" and 1441 becomes "1 day 1 minute". In `timeTvSplit`, 600,000
// minutes hold 13 months of 43,200, then 26 days, then 16 hours.
test.each<Case>([
  ['en-us', () => mediumDate('2026-12-24 20:15:00'), 'Dec 24, 2026'],
  ['en-gb', () => fullDate('2026-12-24'), '24 December 2026'],
  ['fr', () => mediumDate('2026-12-24'), '24 déc. 2026'],
  ['fr', () => fullDate('24/12/2026', 'DD/MM/YYYY'), '24 décembre 2026'],
  ['es', () => mediumDate('2026-12-24'), '24 dic 2026'],
  ['pt-br', () => mediumDate('2025-12-29'), '29 dez 2025'],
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
  ['en', () => readableDuration(540_000), '1_year_1_week_3_days'],
  [
    'pl',
    () => [readableDuration(1_200_000), readableDuration(45)],
    '2_lata_3_miesiące_1_tydzień_4_dni,45_minut',
  ],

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
  ['fr', () => readablePercent(12.5), '12,5_%'],
  ['en', () => readableDecimal(3.66), '3.7'],
  ['pl', () => [readableDecimal(3.66), readableBytes(1536)], '3,7,1,5 Kb'],
  ['en', () => [1023, 1024, 1536].map(readableBytes), '1023 bytes,1.0 Kb,1.5 Kb'],

  [
    'en',
    () => [0, 1, 1234].map(count => counted('Feed.episode.type', count)),
    '0 episodes,1 episode,1,234 episodes',
  ],
  ['fr', () => [0, 1, 2].map(count => counted('Feed.show.type', count)), '0 série,1 série,2 séries'],
  [
    'de',
    () => [counted('Router.moviesList.title', 1), counted('Feed.friend.type', 2)],
    '1 Film auf der Watchlist,2 Freunde',
  ],
  [
    'pl',
    () => [1, 2, 5, 12, 24, 2999].map(count => counted('Router.moviesList.title', count)),
    '1 film do obejrzenia,2 filmy do obejrzenia,5 filmów do obejrzenia,12 filmów do obejrzenia,24 filmy do obejrzenia,2_999 filmów do obejrzenia',
  ],
  [
    'pl',
    () => [
      plural('Date.birthday', 42),
      plural('Profile.stat.comments', 3),
      plural('Profile.stat.comments', 5),
    ],
    'lata,KOMENTARZE OPUBLIKOWANE,KOMENTARZY OPUBLIKOWANYCH',
  ],
  ['pl', () => [0.5, 1.7, 2.4].map(count => plural('Feed.episode.type', count)), 'odcinka,odcinka,odcinka'],
  ['fr', () => [0.5, 1.7, 2.4].map(count => plural('Feed.episode.type', count)), 'épisode,épisode,épisodes'],
  ['en', () => plural('Unrated.header.shows.text', 2), 'You have 2 completed shows to rate.'],
  [
    'pl',
    () => [1, 5].map(count => withCount(titleOf('Feed.season.type', count), count)),
    'Sezon_(1),Sezony_(5)',
  ],
  ['en', () => withCount(titleOf('Feed.badge.type'), 0), 'Badges'],
  ['fr', () => [1, 300, 3000].map(count => accorde('passé', count, 1440)), 'passée,passées,passés'],
  ['en', () => accorde('spent', 300, 1440), 'spent'],
  ['en', () => capitalize('émission'), 'Émission'],
  ['es', () => sentenceCase('¿VER LA IMAGEN?'), '¿Ver la imagen?'],
  ['de', () => sentenceCase('ALLE 4 KOMMENTARE ANZEIGEN'), 'Alle 4 Kommentare anzeigen'],
  ['de', () => ['@{0} blockieren', 'Sich abmelden @{0}'].map(labelOf), 'Blockieren,Sich abmelden'],
  ['en', () => [isEmoji('Season 1 [finale]'), isEmoji('So good 👍')], ',👍'],
])('%s: %s is %s', (language, written, text) => {
  // The language is shared by all helpers and outlasts the row, so each row sets its own before
  // its function is called.
  setLanguage(language);
  // Rows that return a list are joined by commas, which is why "1,234 episodes" can follow "1
  // episode," in one text. The underscores make the kind of space part of the check: in
  // "1_month_4_d 17_h" the line may break only before the hours, while `timeTv` writes ordinary
  // spaces throughout.
  expect(shown(written())).toBe(text);
});
