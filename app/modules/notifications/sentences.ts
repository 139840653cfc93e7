import {decodeHTML} from 'entities/decode';

/** A sentence in pieces, of which every second one is highlighted. */
export type Words = readonly string[];

/** A name may be written otherwise in a sentence than in its record. */
const plain = (text: string) => text.toLowerCase().replaceAll('’', "'");

/** Highlights names where they stand in a sentence, one after the other. */
export function highlight(text: string, ...names: (string | undefined)[]): Words {
  const words: string[] = [];
  let rest = text;
  for (const name of names) {
    const at = name ? plain(rest).indexOf(plain(name)) : -1;
    if (!name || at < 0) continue;
    const end = at + name.length;
    words.push(rest.slice(0, at), rest.slice(at, end));
    rest = rest.slice(end);
  }
  return [...words, rest];
}

/** Leaves only this piece highlighted. */
export const highlightOne = (words: Words, index: number): Words => [
  words.slice(0, index).join(''),
  words[index] ?? '',
  words.slice(index + 1).join(''),
];

const LINK = /<a href="([^"]*)"[^>]*>(.*?)<\/a>/s;

/** What the service writes as HTML: its words, with those of the links highlighted, and where the links lead. */
export function readLinks(html: string) {
  const pieces = html.split(LINK);
  return {
    words: pieces.filter((_, index) => index % 3 !== 1).map(each => decodeHTML(each)),
    addresses: pieces.filter((_, index) => index % 3 === 1),
  };
}
