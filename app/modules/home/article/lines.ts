import {type ArticlePicture, type Block, type Line, type Look, type TextBlock, textOf} from './blocks';
import {partHeading, trimmed} from './headings';
import type {WrittenCell} from './tables';

export const BULLET = '•';

/** What holds for everything within an element. */
export interface Place extends Pick<TextBlock, 'form' | 'isCentred' | 'depth'> {
  into: Block[];
  look: Look;
  /** The order of the heading around it. */
  heading?: number;
  /** The innermost list, if it is numbered. Countdowns have the step -1. */
  list?: {next: number; step: number};
  /** The item of that list, until its marker has gone to its first line. */
  item?: {marker?: string};
  /** The digits of raised or lowered text. */
  digits?: string;
  /** The rows of the innermost table, as they are written. */
  rows?: WrittenCell[][];
}

/** "10⁶" and "H₂O" would be other words with plain digits. */
const withDigits = (text: string, digits: string) =>
  text.replace(/[-−+](?=\d)|\d/g, sign => digits['0123456789+-'.indexOf(sign)] ?? digits.slice(-1));

/** Puts words together to lines, and those among the other blocks. */
export function createLines(isFrench: boolean) {
  let line: Line = [];
  /** Another blank wouldn't show. */
  let isAfterBlank = true;

  const lines = {
    write(written: string, {look, form, digits}: Place) {
      const isVerse = form === 'verse';
      const text = digits ? withDigits(written, digits) : written;
      const even = isVerse ? text : text.replace(/[ \t\n\r\f]+/g, ' ');
      const words = isAfterBlank && !isVerse ? even.replace(/^ /, '') : even;
      if (!words) return;
      line.push({text: words, look});
      isAfterBlank = words.endsWith(' ');
    },
    break({look}: Place) {
      line.push({text: '\n', look});
      isAfterBlank = true;
    },
    addBadge(badge: ArticlePicture, {look}: Place) {
      line.push({badge, look});
      isAfterBlank = false;
    },
    drop() {
      line = [];
      isAfterBlank = true;
    },
    end({into, heading: order, form, isCentred, depth, item}: Place) {
      const text = trimmed(line);
      lines.drop();
      if (text.length === 0) return;
      const above = into.at(-1);
      // Screen readers would otherwise call it after the article.
      if (form === 'caption' && above?.kind === 'picture') above.picture.alt ||= textOf(text);
      const marker = item?.marker;
      if (item) item.marker = undefined;
      if (!order) return void into.push({kind: 'text', text, form, isCentred, depth, marker});
      const [first = [], ...others] = partHeading(text, order, isFrench);
      const isNumbered = marker && marker !== BULLET;
      const opening = isNumbered ? [{text: `${marker} `, look: {}}, ...first] : first;
      into.push({kind: 'heading', order, lines: [opening, ...others]});
    },
    add(place: Place, ...blocks: Block[]) {
      lines.end(place);
      for (const block of blocks) place.into.push(block);
    },
  };
  return lines;
}
