import {device} from '#/app/platform/device';
import {
  formatString,
  getCountryNames,
  getCurrentFirstWeekDay,
  getCurrentLang,
  getLanguage,
  getString,
  setFirstWeekDay,
  setFirstWeekDayFromCountryCode,
  setFirstWeekDayListener,
  setLanguage,
  type TranslationKey,
} from '.';
import {inParis, momentOf} from './dates';
import {languages} from './languages';

const tags = Object.keys(languages).map(name => (name === 'ptBr' ? 'pt-br' : name));

const toFirstDay = (day: number, persist: boolean) => heard.push([day, persist]);
let heard: [number, boolean][] = [];

beforeEach(() => {
  setFirstWeekDay(1, false);
  setFirstWeekDayListener(toFirstDay);
  heard = [];
});

test.each([
  ['pt', 'br', 'pt', 'pt'],
  ['pt', 'pt', 'pt', 'pt'],
  ['pt-BR', 'fr', 'pt-br', 'ptBr'],
  ['fr', 'be', 'fr', 'fr'],
])('%s on a device in %s speaks %s', (tag, country, lang, table) => {
  jest.spyOn(device, 'country').mockReturnValue(country);
  setLanguage(tag);
  expect([getCurrentLang(), getLanguage()]).toEqual([lang, table]);
});

test('texts contain their values, and missing ones are empty', () => {
  setLanguage('en');
  expect(formatString('Agenda.agenda.season', 2, 5, 'more')).toBe('Season 2 (5 new ep.)');
  expect(formatString('Modal.add.friend.title', '')).toBe('Add');
  expect(getString('Feed.add.show.action2')).toBe('');
  setLanguage('de');
  expect(getString('Feed.add.show.action2')).not.toBe('');
});

test.each(tags)('texts in %s have single blanks, and one before "?" and "!" only in French', tag => {
  setLanguage(tag);
  const fault = tag === 'fr' ? /\s{2}|[^\s?!][?!]/ : /\s{2}|\s[?!]/;
  const texts = (Object.keys(languages[getLanguage()].texts()) as TranslationKey[]).map(getString);
  // Line breaks are no blanks.
  expect(texts.filter(text => fault.test(text.trim().replaceAll('\n', '')))).toEqual([]);
});

test('no line begins with a sign, and no Polish one ends in a word of one letter', () => {
  setLanguage('fr');
  expect(getString('Account.delete.account.title')).toMatch(/compte\u00a0\?$/);
  expect(formatString('Modal.settings.logout.title1', '?')).toMatch(/déconnecter\u00a0\?$/);
  setLanguage('pl');
  expect(getString('Modal.settings.logout.title2')).toBe('z\u00a0tego konta?');
});

test('the week starts on the day of the member or of their country', () => {
  setLanguage('fr');
  const startOfWeek = () => inParis('2026-07-15T12:00:00Z').startOf('week').format('dddd');
  expect(startOfWeek()).toBe('lundi');

  setFirstWeekDay('6', true);
  setFirstWeekDay('6', true);
  expect([startOfWeek(), getCurrentFirstWeekDay()]).toEqual(['samedi', 6]);
  setFirstWeekDayFromCountryCode('us', false);
  expect(startOfWeek()).toBe('dimanche');
  setFirstWeekDayFromCountryCode('xx', false);
  expect(heard).toEqual([
    [6, true],
    [0, false],
  ]);
});

test('every language uses its own table', () => {
  for (const [name, {texts}] of Object.entries(languages)) {
    expect(texts()).toBe(require(`./tables/${name}`)[name]);
  }
});

test('no two countries share a name', () => {
  for (const language of tags) {
    setLanguage(language);
    const names = Object.values(getCountryNames());
    expect(new Set(names).size).toBe(names.length);
  }
});

test.each([
  ['2026-03-29 01:59:59', '2026-03-29T00:59:59Z'],
  ['2026-03-29 03:00:00', '2026-03-29T01:00:00Z'],
  ['2026-10-25 01:59:59', '2026-10-24T23:59:59Z'],
  ['2026-10-25 03:00:00', '2026-10-25T02:00:00Z'],
])('%s in Paris is %s', (text, moment) => {
  expect(momentOf(text)).toBe(Date.parse(moment));
  expect(inParis(moment).format('YYYY-MM-DD HH:mm:ss')).toBe(text);
});
