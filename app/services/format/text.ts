import {getLanguage} from '#/app/i18n';

/** The French "passé" agrees with the minutes: feminine up to the limit, then singular or plural. */
export function accorde(text: string, count: number, limit: number): string {
  if (getLanguage() !== 'fr') return text;
  return `${text}${count <= limit ? 'e' : ''}${count > 1 ? 's' : ''}`;
}

/** Begins a text with a capital, also after a sign: "¿Ver la imagen?" */
export const capitalize = (text?: string | null): string =>
  (text ?? '').replace(/^[¿¡]?\p{Ll}/u, start => start.toUpperCase());

/**
 * A title as it stands within a line: "Episodes to watch" as in "3 episodes to watch". German nouns keep their
 * capitals.
 */
export const inSentence = (text: string): string =>
  getLanguage() === 'de' ? text : text.replace(/^\p{Lu}(?=\p{Ll})/u, letter => letter.toLowerCase());

/** A text in capitals, written calmer: "SORT BY" as "Sort by". German nouns keep their capitals. */
export const sentenceCase = (text: string): string =>
  capitalize(text.toLowerCase().replace(GERMAN_NOUNS, capitalize));

/** Those that don't begin their text. */
const GERMAN_NOUNS = /\bkommentare\b/g;

/** What is known of something, in one line: "S02E03 - The Long Night". */
export const dashed = (...parts: string[]): string => parts.filter(Boolean).join(' - ');

/** A text without its placeholder for a name: "Block" of "Block @{0}", "Blockieren" of "@{0} blockieren". */
export const labelOf = (text: string): string => capitalize(text.replace(/@?\{\d+\}/g, '').trim());

const EMOJI =
  /[\u{10000}-\u{10FFFF}]|[\u0023-\u0039]\uFE0F?\u20E3|[\u00A9\u00AE\u203C\u2049\u2122\u2139\u2190-\u21FF\u231A\u231B\u2328\u23CF\u23E9-\u23F3\u23F8-\u23FA\u24C2\u25AA\u25AB\u25B6\u25C0\u25FB-\u25FE\u2600-\u26FF\u2700-\u27BF\u2934\u2935\u2B05-\u2B07\u2B1B\u2B1C\u2B50\u2B55\u3030\u303D\u3297\u3299]/gu;

/** The emoji of the text, or nothing. */
export const isEmoji = (text?: string | null): string[] | null => text?.match(EMOJI) ?? null;
