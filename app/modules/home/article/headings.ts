import type {Line} from './blocks';

/** "Show – Season 2", but not "2019–2021". */
const DASH = /\s–|–\s/;

/**
 * Parts a heading into lines. Its season or subtitle gets one of its own, without the dash before it: what follows a
 * link, and otherwise what follows a dash. French headings of the second order are parted by a comma instead, if at
 * all.
 */
export function partHeading(text: Line, order: number, isFrench: boolean): Line[] {
  const start = text.findIndex(part => 'text' in part && part.look.link);
  if (start >= 0) {
    const after = text.findIndex(({look}, index) => index > start && look.link !== text[start]?.look.link);
    if (after < 0) return [text];
    const [first, ...rest] = trimmed(text.slice(after));
    return filled([text.slice(0, after), first ? [withoutSign(first), ...rest] : []]);
  }
  return filled(partAt(text, order === 2 && isFrench && isPartedByComma(text) ? /,/ : DASH));
}

const withoutSign = (part: Line[number]) =>
  'text' in part ? {...part, text: part.text.replace(/^[–,]\s/, '')} : part;

function isPartedByComma(text: Line) {
  const [opening = '', ...rest] = text
    .map(part => ('text' in part ? part.text : ','))
    .join('')
    .split('–');
  return !opening.includes(',') && !rest.some(part => part.trim() === 'Saison');
}

/** Before and after the first sign that doesn't begin the text. */
function partAt(text: Line, sign: RegExp): Line[] {
  for (const [index, part] of text.entries()) {
    const found = 'text' in part && sign.exec(part.text);
    if (!found) continue;
    const before = {...part, text: part.text.slice(0, found.index)};
    const after = {...part, text: part.text.slice(found.index + found[0].length)};
    const first = trimmed([...text.slice(0, index), before]);
    if (first.length > 0) return [first, [after, ...text.slice(index + 1)]];
  }
  return [text];
}

const filled = (lines: Line[]) => lines.map(trimmed).filter(({length}) => length > 0);

/** A line without blanks at its ends. */
export function trimmed(line: Line): Line {
  const isFilled = (part: Line[number]) => !('text' in part) || part.text.trim() !== '';
  const start = line.findIndex(isFilled);
  const parts = start < 0 ? [] : line.slice(start, line.findLastIndex(isFilled) + 1);
  return parts.map((part, index) => {
    if (!('text' in part)) return part;
    const text = index === 0 ? part.text.trimStart() : part.text;
    return {...part, text: index === parts.length - 1 ? text.trimEnd() : text};
  });
}
