import type {ArticlePicture, Block, Line, Look, TextBlock} from './blocks';
import {partHeading, trimmed} from './headings';

/** What holds for everything within an element. */
export interface Place extends Pick<TextBlock, 'form' | 'isCentred' | 'depth'> {
  into: Block[];
  look: Look;
  /** The order of the heading around it. */
  heading?: number;
  /** The innermost list. A numbered one knows its next number. */
  list?: {next?: number};
  /** The item of that list, until its marker has gone to its first line. */
  item?: {marker?: string};
}

/** Puts words together to lines, and those among the other blocks. */
export function createLines(isFrench: boolean) {
  let line: Line = [];
  /** Another blank wouldn't show. */
  let isAfterBlank = true;

  const lines = {
    write(text: string, {look, form}: Place) {
      const isVerse = form === 'verse';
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
      if (order) return void into.push({kind: 'heading', order, lines: partHeading(text, order, isFrench)});
      into.push({kind: 'text', text, form, isCentred, depth, marker: item?.marker});
      if (item) item.marker = undefined;
    },
    add(place: Place, ...blocks: Block[]) {
      lines.end(place);
      for (const block of blocks) place.into.push(block);
    },
  };
  return lines;
}
