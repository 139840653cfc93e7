/*
 * Turns text into SVG markup made of glyph outlines, either as a single line or as a title fitted
 * into a box. Setting a line takes the font from a cache and places the outlines in the font's own
 * units; only drawing scales them. A title is tried on one to four lines, measured at font size 1,
 * and the most readable arrangement is kept, so its height is known before anything is drawn.
 * Parsed fonts and outlines stay in module-level maps for the life of the process.
 */
import {readFileSync} from 'node:fs';
import {type Font, type Glyph, parse} from 'opentype.js';
import {r} from './canvas';

/** Text is drawn as outlines, so that it looks the same whatever fonts are installed. */
const FACES = {
  bebas: face('bebas-neue/400Regular/BebasNeue_400Regular', 0.03, 'caps'),
  anton: face('anton/400Regular/Anton_400Regular', 0.01, 'caps'),
  cinzel: face('cinzel/600SemiBold/Cinzel_600SemiBold', 0.05, 'caps'),
  playfair: face('playfair-display/700Bold/PlayfairDisplay_700Bold', -0.01),
  italic: face('playfair-display/600SemiBold_Italic/PlayfairDisplay_600SemiBold_Italic', -0.01),
  cormorant: face('cormorant-garamond/600SemiBold/CormorantGaramond_600SemiBold', 0.1, 'caps'),
  josefin: face('josefin-sans/300Light/JosefinSans_300Light', 0.22, 'caps'),
  syncopate: face('syncopate/700Bold/Syncopate_700Bold', 0.1, 'caps'),
  montserrat: face('montserrat/800ExtraBold/Montserrat_800ExtraBold', -0.02),
  small: face('montserrat/600SemiBold/Montserrat_600SemiBold', 0.24, 'caps'),
  fredoka: face('fredoka/600SemiBold/Fredoka_600SemiBold', -0.01),
  abril: face('abril-fatface/400Regular/AbrilFatface_400Regular', 0),
};

export type FaceName = keyof typeof FACES;

interface Face {
  file: string;
  /** Space added between letters, as a share of their size. */
  tracking: number;
  isCaps: boolean;
}

function face(file: string, tracking: number, letters?: 'caps'): Face {
  return {file: `@expo-google-fonts/${file}.ttf`, tracking, isCaps: letters === 'caps'};
}

interface Cut {
  font: Font;
  /**
   * Keyed by character. An empty `d` means nothing to draw: the font lacks the character, or it is
   * blank, like a space.
   */
  glyphs: Map<string, {glyph: Glyph; d: string}>;
}

const cuts = new Map<string, Cut>();

/** Reads each font once, when it is first used. */
function cutOf({file}: Face): Cut {
  let cut = cuts.get(file);
  if (!cut) {
    const bytes = readFileSync(require.resolve(file));
    // A Buffer can be a view into a larger ArrayBuffer, so only the font's own range of bytes goes
    // to the parser.
    const font = parse(bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.byteLength));
    cut = {font, glyphs: new Map()};
    cuts.set(file, cut);
  }
  return cut;
}

export interface Line {
  /** At font size 1. */
  width: number;
  draw(x: number, baseline: number, size: number): string;
}

/** One line of text. Characters that the font lacks, such as emoji, are left out. */
export function setLine(text: string, name: FaceName, more = 0): Line {
  const {tracking, isCaps} = FACES[name];
  const {font, glyphs} = cutOf(FACES[name]);
  const em = font.unitsPerEm;
  let at = 0;
  let previous: Glyph | null = null;
  let letters = '';
  for (const sign of isCaps ? text.toUpperCase() : text) {
    let held = glyphs.get(sign);
    if (!held) {
      const glyph = font.charToGlyph(sign);
      held = {glyph, d: glyph.index === 0 ? '' : outlineOf(glyph, em)};
      glyphs.set(sign, held);
    }
    // Skipping happens before `previous` changes, so the letters on either side are kerned and
    // spaced as neighbours.
    if (held.glyph.index === 0) continue;
    // Space goes between letters only, so `width` has none at its ends and centring stays true.
    // With 1000 units per em, a tracking of 0.01 and a `more` of 0.16 add 170 units.
    if (previous) at += font.getKerningValue(previous, held.glyph) + (tracking + more) * em;
    if (held.d) letters += `<path transform="translate(${Math.round(at)})" d="${held.d}"/>`;
    at += held.glyph.advanceWidth ?? 0;
    previous = held.glyph;
  }
  return {
    width: at / em,
    // One transform scales the whole line: size 50 with 1000 units per em gives 0.05. The same
    // line can thus be drawn at several sizes.
    draw: (x, baseline, size) =>
      `<g transform="translate(${r(x)} ${r(baseline)})scale(${r(size / em, 100_000)})">${letters}</g>`,
  };
}

/** Rounded to the font's units. The package's own `toPathData` loses some curves. */
function outlineOf(glyph: Glyph, em: number): string {
  const at = (x: number, y: number) => `${Math.round(x)} ${Math.round(y)}`;
  // Asking for size `em` makes the path's scale 1, so coordinates arrive in font units.
  return glyph
    .getPath(0, 0, em)
    .commands.map(command => {
      switch (command.type) {
        case 'Z':
          return 'Z';
        case 'C':
          return `C${at(command.x1, command.y1)} ${at(command.x2, command.y2)} ${at(command.x, command.y)}`;
        case 'Q':
          return `Q${at(command.x1, command.y1)} ${at(command.x, command.y)}`;
        default:
          return `${command.type}${at(command.x, command.y)}`;
      }
    })
    .join('');
}

const SMALL_WORDS = /^(the|a|an|of|and|in|on|at|to|for|from|with|&|le|la|les|de|du|der|die|das|el|los)$/i;

/** Breaks words into `count` lines of about the same length. */
function breakLines(words: readonly string[], count: number): string[] {
  if (count <= 1 || words.length <= 1) return [words.join(' ')];
  // Worked out again for the remaining words at each recursion, so a long first line doesn't upset
  // the later ones.
  const target = words.join(' ').length / count;
  let taken = 0;
  let length = 0;
  // Leaves at least one word for each line still to come.
  while (taken < words.length - count + 1) {
    const word = words[taken] ?? '';
    // A word stays on the line if half of it fits. "Once Upon a Time" in two lines has a target of
    // 8: "Upon" passes with 5 + 2, "a" fails with 10 + 0.5, which gives "Once Upon" and "a Time".
    if (taken > 0 && length + word.length / 2 > target) break;
    length += word.length + 1;
    taken += 1;
  }
  return [words.slice(0, taken).join(' '), ...breakLines(words.slice(taken), count - 1)];
}

export interface Lockup {
  height: number;
  /**
   * `x` is the centre of the title, and `top` is the upper edge of its capitals or of the lead's.
   */
  draw(x: number, top: number): string;
}

/**
 * A title as large as fits into a box. With `isBlock`, all lines are equally wide; otherwise they have the same size,
 * and a leading article is small and above them.
 */
export function setTitle(
  title: string,
  name: FaceName,
  width: number,
  maxHeight: number,
  isBlock = false,
): Lockup {
  const words = title.split(/\s+/).filter(Boolean);
  // The splice also takes the lead out of `words`, so it isn't set twice. At least two words
  // remain for the large lines.
  const leads = !isBlock && words.length > 2 && SMALL_WORDS.test(words[0] ?? '') ? words.splice(0, 1) : [];
  const lead = leads[0] ? setLine(leads[0], name, 0.16) : null;
  const {font} = cutOf(FACES[name]);
  const {isCaps} = FACES[name];
  const cap = (font.tables.os2?.sCapHeight || font.unitsPerEm * 0.7) / font.unitsPerEm;
  const gap = isCaps ? 0.24 : 0.42;

  /** Tries a number of lines. `worth` rates how well the smallest one can be read. */
  const inLines = (count: number) => {
    const lines = breakLines(words, count).map(text => setLine(text, name));
    const widest = Math.max(...lines.map(line => line.width));
    const full = lines.map(line => Math.min(width / (isBlock ? line.width : widest), 190));
    const gaps = gap * Math.min(...full) * (count - 1);
    // Gaps grow with the sizes, so one factor shrinks both and the lines end up within
    // `maxHeight`.
    const shrink = Math.min(1, maxHeight / (full.reduce((sum, size) => sum + size * cap, 0) + gaps));
    const sizes = full.map(size => size * shrink);
    const even = Math.min(...sizes);
    const height = sizes.reduce((sum, size) => sum + size * cap, 0) + gap * even * (count - 1);
    // Each further line costs 6 percent: one line at size 50 is worth 47, two at size 60 are worth
    // 52.8 and win.
    return {lines, sizes, even, height, worth: even * (1 - count * 0.06)};
  };
  // On a tie the smaller number of lines stays. A blank title has no candidates and ends as
  // `NOTHING`, with height 0 and no markup.
  const best = [1, 2, 3, 4]
    .filter(count => count <= words.length)
    .map(inLines)
    .reduce((one, other) => (other.worth > one.worth ? other : one), NOTHING);

  const leadSize = best.even * 0.4;
  const leadHeight = lead ? leadSize * cap + best.even * 0.26 : 0;
  return {
    height: best.height + leadHeight,
    draw(x, top) {
      let y = top;
      let markup = '';
      if (lead) {
        y += leadSize * cap;
        const half = (lead.width * leadSize) / 2;
        markup += lead.draw(x - half, y, leadSize);
        // The rules beside the lead keep 12 away from it and stay inside the box. With a width of
        // 120 and a `half` of 42 only 6 would be left, so they are dropped.
        const rule = Math.min(46, width / 2 - half - 12);
        if (rule > 8)
          markup += `<path d="M${r(x - half - 12 - rule)} ${r(y - leadSize * cap * 0.5)}h${r(rule)}v1.2h-${r(rule)}ZM${r(x + half + 12)} ${r(y - leadSize * cap * 0.5)}h${r(rule)}v1.2h-${r(rule)}Z"/>`;
        y += best.even * 0.26;
      }
      best.lines.forEach((line, at) => {
        const size = best.sizes[at] ?? best.even;
        y += size * cap;
        markup += line.draw(x - (line.width * size) / 2, y, size);
        y += gap * best.even;
      });
      return markup;
    },
  };
}

const NOTHING = {lines: [] as Line[], sizes: [] as number[], even: 0, height: 0, worth: 0};
