import {DomHandler, ElementType, Parser} from 'htmlparser2';
import type {Block, Look} from './blocks';
import {BULLET, createLines, type Place} from './lines';
import {
  type Attributes,
  badgeOf,
  galleryOf,
  readCard,
  readCover,
  readFrame,
  readPicture,
  type Site,
} from './media';
import {postMarkup} from './postMarkup';
import {tableOf} from './tables';

type Node = DomHandler['dom'][number];
type Element = Extract<Node, {attribs: object}>;
const isElement = (node: Node): node is Element => 'attribs' in node;

interface Article {
  site: Site;
  lines: ReturnType<typeof createLines>;
  /** The last card, and where it ended. Until its end mark, all that follows is for browsers. */
  card?: {kind: string; into: Block[]; end: number};
}

/** In letters: what fills the first screen, and then more each time, up to what a phone reads without a pause. */
const FIRST_PART = 4_000;
const LONGEST_PART = 32_000;

/**
 * An article's markup as the rows of a page: every word that its author wrote, once and in order, whatever stands
 * around it. Each element is looked at once, so a long article takes no longer than its length.
 *
 * Gives all rows that are known after each part, so that a page can show the first ones before it reads on.
 */
export function* readArticle(
  html: string,
  {isFrench, ...site}: Site & {isFrench: boolean},
): Generator<Block[], void> {
  const markup = new DomHandler();
  const parser = new Parser(markup, {recognizeSelfClosing: true});
  const place: Place = {into: [], look: {}, depth: 0};
  const article: Article = {site, lines: createLines(isFrench)};
  let readSoFar = 0;
  const grown = (length: number) => Math.min(2 * length, LONGEST_PART);
  for (let at = 0, length = FIRST_PART; at < html.length; at += length, length = grown(length)) {
    parser.write(html.slice(at, at + length));
    // The last element may go on in the next part.
    const whole = markup.dom.slice(readSoFar, -1);
    readSoFar += whole.length;
    read(whole, place, article);
    yield [...place.into];
  }
  parser.end();
  read(markup.dom.slice(readSoFar), place, article);
  article.lines.end(place);
  yield place.into;
}

function read(nodes: Node[], place: Place, article: Article) {
  for (const node of nodes) {
    if (node.type === ElementType.Text) article.lines.write(node.data, place);
    else if (isElement(node)) readElement(node, place, article);
  }
}

/** What is within, for the block that holds it. */
function gather(nodes: Node[], place: Place, article: Article): Block[] {
  const inner = {...place, into: [], depth: 0, item: undefined, rows: undefined};
  read(nodes, inner, article);
  article.lines.end(inner);
  return inner.into;
}

/** Their words stand apart from those around them. */
const apart = new Set(
  `address article aside blockquote caption center dd details div dl dt figcaption figure footer form h1 h2 h3 h4 h5 h6 header
  li main nav ol p pre section summary table td th tr ul`.split(/\s+/),
);

function readElement(element: Element, outer: Place, article: Article) {
  const {name, attribs} = element;
  const {class: classes = ''} = attribs;
  const place = {
    ...outer,
    look: lookOf(element, outer.look),
    ...sideOf(attribs),
    ...changes[name]?.(element, outer),
  };
  // The button to load a file stands beside the file's name.
  const isApart = apart.has(name) || classes.includes('wp-block-file__button');
  if (isApart) article.lines.end(outer);
  const cover = readCover(attribs, article.site);
  if (cover) article.lines.add(place, {kind: 'picture', picture: cover});
  const isGallery = /(^| )(wp-block-)?gallery( |$)/.test(classes);
  const rule = isGallery ? readGallery : (rules[name] ?? readWithin);
  rule(element, place, article);
  if (isApart) article.lines.end(place);
}

/** Where the words within stand, if the element says it. */
function sideOf({class: classes = '', style = ''}: Attributes): Partial<Place> {
  const [, side] = /text-align(?:-|: ?)(\w+)/.exec(`${classes} ${style}`) ?? [];
  return side ? {isCentred: side === 'center'} : {};
}

const inHeading = (heading: number) => () => ({heading});

const integer = (text = '') => {
  const read = Number.parseInt(text, 10);
  return Number.isNaN(read) ? undefined : read;
};

/** What elements mean for the words within. */
const changes: Record<string, (element: Element, outer: Place) => Partial<Place>> = {
  h1: inHeading(1),
  h2: inHeading(2),
  h3: inHeading(3),
  h4: inHeading(4),
  h5: inHeading(5),
  h6: inHeading(6),
  pre: () => ({form: 'verse'}),
  figcaption: () => ({form: 'caption'}),
  sup: () => ({digits: '⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻'}),
  sub: () => ({digits: '₀₁₂₃₄₅₆₇₈₉₊₋'}),
  ul: (_, {depth}) => ({depth: depth + 1, list: undefined}),
  ol({attribs: {start, reversed}, children}, {depth}) {
    const isCountdown = reversed !== undefined;
    const length = children.filter(child => isElement(child) && child.name === 'li').length;
    const next = integer(start) ?? (isCountdown ? length : 1);
    return {depth: depth + 1, list: {next, step: isCountdown ? -1 : 1}};
  },
  li({attribs: {value}}, {list}) {
    if (!list) return {item: {marker: BULLET}};
    const number = integer(value) ?? list.next;
    list.next = number + list.step;
    return {item: {marker: `${number})`}};
  },
};

const looks: Record<string, Look> = {
  b: {isBold: true},
  strong: {isBold: true},
  th: {isBold: true},
  i: {isItalic: true},
  em: {isItalic: true},
  cite: {isItalic: true},
  u: {isUnderlined: true},
  ins: {isUnderlined: true},
  s: {isStruck: true},
  strike: {isStruck: true},
  del: {isStruck: true},
};

/** A link to a place in the same article leads nowhere. */
function lookOf({name, attribs: {href}}: Element, look: Look): Look {
  const isLink = name === 'a' && href && !href.startsWith('#');
  return isLink ? {...look, link: href} : looks[name] ? {...look, ...looks[name]} : look;
}

type Rule = (element: Element, place: Place, article: Article) => void;

const readWithin: Rule = ({children}, place, article) => read(children, place, article);
const isCaption = (node: Node) => isElement(node) && node.name === 'figcaption';

/** The captions within belong to the pictures, and those directly in the gallery to all of it. */
const readGallery: Rule = ({attribs, children}, place, article) => {
  const others = children.filter(child => !isCaption(child));
  const pictures = gather(others, place, article);
  // Those of old galleries lead to pages that show the same picture again.
  const hasLinks = attribs.class?.includes('wp-block-gallery') ?? false;
  article.lines.add(place, ...galleryOf(pictures, hasLinks));
  read(children.filter(isCaption), place, article);
};
const hide: Rule = () => {};

/** An element that holds its sound or video, or names it in an element within. */
const sourceOf = ({attribs, children}: Element) =>
  attribs.src ?? children.flatMap(node => (isElement(node) && node.attribs.src) || [])[0];

/** What the hosts of posts call their quotes. Other classes only say how a quote looks. */
const POST = /^(?!wp-|has-|is-).*(tweet|twitter|embed|media|card)/;

/** What other elements become than the words within. */
const rules: Record<string, Rule> = {
  noscript: hide,
  script: hide,
  style: hide,
  svg: hide,
  title: hide,
  br: (_, place, {lines}) => lines.break(place),
  hr: (_, place, {lines}) => lines.add(place, {kind: 'rule'}),

  img({attribs}, place, {site, lines}) {
    const isSmiley = /(^| )(emoji|wp-smiley)( |$)/.test(attribs.class ?? '');
    if (isSmiley) return lines.write(attribs.alt ?? '', place);
    const picture = readPicture(attribs, site);
    if (!picture) return;
    const badge = badgeOf(picture, attribs, place.heading !== undefined);
    if (badge) lines.addBadge(badge, place);
    else lines.add(place, {kind: 'picture', picture, link: place.look.link});
  },

  table(element, place, article) {
    const rows: Place['rows'] = [];
    readWithin(element, {...place, rows}, article);
    article.lines.add(place, ...tableOf(rows));
  },
  tr({children}, place, article) {
    // Words between the cells stand above the table, as in browsers.
    const words = children.filter(child => !isElement(child));
    read(words, place, article);
    article.lines.end(place);
    const cells = children.filter(isElement).map(cell => ({
      blocks: gather([cell], place, article),
      across: Math.max(1, integer(cell.attribs.colspan) ?? 1),
      down: Math.max(1, integer(cell.attribs.rowspan) ?? 1),
    }));
    if (place.rows) place.rows.push(cells);
    else article.lines.add(place, ...tableOf([cells]));
  },

  blockquote(element, place, article) {
    const {attribs, children} = element;
    const isPost = attribs.class?.split(' ').some(name => POST.test(name));
    article.lines.add(
      place,
      isPost
        ? {kind: 'post', html: postMarkup(element)}
        : {kind: 'quote', blocks: gather(children, place, article)},
    );
  },
  audio(element, place, {lines}) {
    const source = sourceOf(element);
    if (source) lines.add(place, {kind: 'sound', source});
  },
  video(element, place, {site, lines}) {
    const block = readFrame({...element.attribs, src: sourceOf(element) ?? ''}, site);
    if (block) lines.add(place, block);
  },
  iframe({attribs}, place, article) {
    const card = readCard(attribs);
    if (card) article.card = undefined;
    const block = card ?? readFrame(attribs, article.site);
    if (block) article.lines.add(place, block);
  },

  div(element, place, article) {
    const card = readCard(element.attribs);
    if (card) {
      place.into.push(card);
      article.card = {kind: card.kind, into: place.into, end: place.into.length};
    }
    readWithin(element, place, article);
  },
  span(element, place, article) {
    const {card, lines} = article;
    const [, kind] = /^end-(show|movie)-embed$/.exec(element.attribs.class ?? '') ?? [];
    if (!kind) return readWithin(element, place, article);
    article.card = undefined;
    // A card whose end mark is missing leaves that of the next one alone, and the words before it.
    if (card?.kind !== kind || card.into !== place.into) return;
    lines.drop();
    card.into.length = card.end;
  },
};
