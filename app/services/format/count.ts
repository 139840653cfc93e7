import {formatString, getLanguage, getString} from '#/app/i18n';
import type {CountedKey, TranslationKey} from '#/app/i18n/tables/en';
import {readableNumber} from './number';
import {capitalize, inSentence} from './text';

/** The forms that a text may have, the best one first. The phones' engine has no `Intl.PluralRules`. */
function formsFor(count: number): string[] {
  const language = getLanguage();
  const several = ['.plural', '-plural', ''];
  if (count === 1 || (count < 2 && ['fr', 'ptBr'].includes(language))) return ['.singular', '', ...several];
  if (language !== 'pl') return several;
  // Polish counts "3 filmy", but "5 filmów" and "13 filmów", and "1,7 filmu".
  if (!Number.isInteger(count)) return ['.part', ...several];
  return [/(^|[^1])[234]$/.test(String(count)) ? '.few' : '.many', ...several];
}

/** The word after a number, without the number: "episodes" for 5. A text with a place for the number contains it. */
export function plural(key: CountedKey, count: number): string {
  const form = formsFor(count).find(ending => getString(`${key}${ending}` as TranslationKey)) ?? '';
  return formatString(`${key}${form}` as TranslationKey, readableNumber(count));
}

/** A number with its word: "1,234 episodes". */
export const counted = (key: CountedKey, count: number): string =>
  `${readableNumber(count)} ${inSentence(plural(key, count))}`;

/** A title, with no number before it: "Episodes", or "Episode" for a single one. */
export const titleOf = (key: CountedKey, count = 2): string => capitalize(plural(key, count === 1 ? 1 : 2));

/** A title with its count: "Episodes (12)"; the title alone while there are none. */
export const withCount = (title: string, count: number): string =>
  count > 0 ? `${title}\u00a0(${readableNumber(count)})` : title;
