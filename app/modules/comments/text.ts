import {getString, Words} from '#/app/i18n';

/** Words as they are, a link, or a member's name that begins with "@". */
export type Piece = string | {text: string; link: string} | {mention: string};

export function wordsOf(piece: Piece): string {
  if (typeof piece === 'string') return piece;
  return 'mention' in piece ? piece.mention : piece.text;
}

const LONGEST = 210;
const SHORT = 200;
/** A character with the accents and skin tones on it, and what is joined to it. */
const SYMBOL = /.(?:[\p{M}\p{Emoji_Modifier}]|\u200D.)*/gsu;

/** The beginning of a long text, which the member can unfold. */
export function foldText(text: string): string {
  if (text.length <= LONGEST) return text;
  const symbols = text.match(SYMBOL) ?? [];
  return symbols.length < SHORT ? text : `${symbols.slice(0, SHORT - 1).join('')}…`;
}

/** What the switch says that covers a comment. */
export const spoilerHint = (isOn: boolean): string =>
  isOn
    ? getString('Comment.spoiler.text.button.enabled')
    : `${getString('Comment.spoiler.text.button')}${getString(Words.here)}.`;

export const isSpoiler = (text: string): boolean => /spoiler\]/i.test(text);
export const coverSpoiler = (text: string): string => `[spoiler]${text}[/spoiler]`;
/** What lies between the marks of a text that is covered as a whole. */
export const readCovered = (text: string): string | undefined =>
  text.match(/^\[spoiler\]((?:(?!spoiler\]).)*)\[\/spoiler\]$/is)?.[1];

const withoutMarks = (text: string): string =>
  text.replace(/\[spoiler\](.*?)\[\/spoiler\]/gi, '$1').replace(/\[([iub])\](.*)\[\/\1\]/g, '$2');

/** What a member wrote, without its marks. Only the pages of comments read those around addresses. */
export function piecesOf(text: string, {readsAddresses = true} = {}): Piece[] {
  const plain = withoutMarks(text.trim());
  if (!readsAddresses) return withLinks(plain);
  const unmarked = plain.replace(/\[url\](.*)\[\/url\]/g, '$1');
  return unmarked.includes('[url=')
    ? unmarked.split(/(?<=\n)/).flatMap(withLabelledLink)
    : withLinks(unmarked);
}

/** Also with letters that only look like those of an address, or with some that nobody sees. */
const isLikeAddress = (label: string) =>
  /:\/\/|[\p{L}\d][.。]\p{L}{2}/u.test(label.normalize('NFKC').replace(/\p{Cf}/gu, ''));

/** `[url=address]label[/url]`. A line has one at most. A label that names an address might name another one. */
function withLabelledLink(line: string): Piece[] {
  const start = line.indexOf('[url=');
  const end = line.lastIndexOf('[/url]');
  const middle = line.lastIndexOf(']', end - 2);
  if (start < 0 || middle < start) return withLinks(line);
  const address = line.slice(start + '[url='.length, middle);
  const link = !address || /https?:\/\//.test(address) ? address : `https://www.${address}`;
  const label = line.slice(middle + 1, end);
  return [
    ...withLinks(line.slice(0, start)),
    {text: isLikeAddress(label) ? link : label, link},
    ...withLinks(line.slice(end + '[/url]'.length)),
  ];
}

// Split by a group, every second part is what the group has found.

const withLinks = (text: string): Piece[] =>
  text
    .split(/(https?:\/\/[^\s\]]+)/)
    .flatMap((part, index) => (index % 2 === 1 ? [{text: part, link: part}] : withMentions(part)));

const withMentions = (text: string): Piece[] =>
  text
    .split(/(@[\w.-]+)/)
    .map((part, index) => (index % 2 === 1 ? {mention: part} : part.replace(/\\+/g, '\\')))
    .filter(part => part !== '');
