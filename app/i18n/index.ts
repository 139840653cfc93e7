import {device} from '#/app/platform/device';
import {setDateLocale} from './dates';
import {type LanguageName, languages} from './languages';
import type {Table, TranslationKey} from './tables/en';
import {weekStartOf} from './weekStart';

export type {TranslationKey} from './tables/en';
export {Words} from './words';

let language: LanguageName = 'en';
let table: Table | undefined;
let currentLang = 'en';
let currentRegion: string | undefined;
let contentLang: string | undefined;
let firstWeekDay = 1;
let onFirstWeekDay = (_day: number, _persist: boolean) => {};

function textOf(key: TranslationKey): string {
  table ??= languages[language].texts();
  return table[key] ?? '';
}

/**
 * Only French has a blank before "?" and "!", and no line begins with a sign. Polish ones don't end in a word of one
 * letter either.
 */
function keepTogether(text: string): string {
  const spaced = language === 'fr' ? text : text.replace(/[ \u00a0]+(?=[?!])/g, '');
  const loose = language === 'pl' ? / (?=[:;])|(?<=(?<![\p{L}\p{N}])[aiouwz]) /giu : / (?=[?!:;])/g;
  return spaced.replace(loose, '\u00a0');
}

/** The text in the language of the interface; empty when it has none. */
export const getString = (key: TranslationKey): string => keepTogether(textOf(key));

/** The text with `{0}`, `{1}` … replaced by the values. */
export const formatString = (key: TranslationKey, ...values: (string | number)[]): string =>
  keepTogether(textOf(key).replace(/\{(\d+)\}/g, (_, index) => String(values[index] ?? '')));

/**
 * Sets the language of the interface, with or without its region: "fr", "pt-br". English dates are those of the region.
 */
export function setLanguage(tag: string) {
  const [code = 'en', region] = tag.split('-');
  currentRegion = (region ?? device.country()).toLowerCase();
  // The device's region doesn't count: Portuguese alone is that of Portugal, also for somebody in Brazil who chose it.
  const isBrazilian = code === 'pt' && region?.toLowerCase() === 'br';
  currentLang = isBrazilian ? 'pt-br' : code;
  const name = isBrazilian ? 'ptBr' : code;
  language = name in languages ? (name as LanguageName) : 'en';
  table = undefined;
  updateDates();
}

function updateDates() {
  languages[language].dates();
  const english = currentRegion === 'us' ? 'en' : 'en-gb';
  setDateLocale(language === 'en' ? english : currentLang, firstWeekDay);
}

/** The code of the interface's language, as the service knows it: "fr", "pt-br". */
export const getCurrentLang = () => currentLang;
/** The name of the table in use. It differs from the code only for Brazil: "ptBr". */
export const getLanguage = () => language;

/** Every country by its code ("FR"), named in the language of the interface. No two share a name. */
export const getCountryNames = (): Record<string, string> => languages[language].countries();

/** A language by its code ("it"), named in that of the interface: "Italian". */
export const getLanguageName = (code: string): string => languages[language].names()[code] ?? code;

/** The language in which titles and pictures are wanted, or "original". */
export const getContentLang = () => contentLang;
export function setContentLanguage(language: string) {
  contentLang = language;
}

/** The first day of the week: 0 Sunday, 1 Monday, 6 Saturday. */
export const getCurrentFirstWeekDay = () => firstWeekDay;

export function setFirstWeekDay(day: number | string, persist: boolean) {
  const next = Number(day);
  if (next === firstWeekDay) return;
  firstWeekDay = next;
  updateDates();
  onFirstWeekDay(next, persist);
}

/** Sets the first day of the week by a country. One that we don't know leaves it as it is. */
export function setFirstWeekDayFromCountryCode(code: string, persist: boolean) {
  const country = code.toUpperCase();
  if (country in getCountryNames()) setFirstWeekDay(weekStartOf(country), persist);
}

/** Sets what saves a first day that the member chose, and tells the screens. Called at start. */
export function setFirstWeekDayListener(listener: typeof onFirstWeekDay) {
  onFirstWeekDay = listener;
}
