import {DomHandler, ElementType, Parser} from 'htmlparser2';
import type {Block, Look} from './blocks';
import {createLines, type Place} from './lines';
import {type Attributes, galleryOf, readBadge, readCard, readFrame, readPicture, type Site} from './media';
import {postMarkup} from './postMarkup';

type Node = DomHandler['dom'][number];
type Element = Extract<Node, {attribs: object}>;
const isElement = (node: Node): node is Element => 'attribs' in node;

interface Article {
  site: Site;
  lines: ReturnType<typeof createLines>;
  /** Where the last card ended. Until its end mark, all that follows is for browsers. */
  card?: {into: Block[]; end: number};
}

/** In letters: what fills the first screen, and then more each time, up to what a phone reads without a pause. */
const FIRST_PART = 4_000;
const LONGEST_PART = 32_000;

/**
 * An article's markup as the rows of a page: every word that its author wrote, once and in order, whatever stands around
 * it. Each element is looked at once, so a long article takes no longer than its length.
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
  const inner = {...place, into: [], depth: 0, item: undefined};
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
  const place = {...outer, look: lookOf(element, outer.look), ...changes[name]?.(attribs, outer)};
  const isApart = apart.has(name);
  if (isApart) article.lines.end(outer);
  const isGallery = /(^| )(wp-block-)?gallery( |$)/.test(attribs.class ?? '');
  const rule = isGallery ? readGallery : (rules[name] ?? readWithin);
  rule(element, place, article);
  if (isApart) article.lines.end(place);
}

const inHeading = (heading: number) => () => ({heading});

/** What elements mean for the words within. */
const changes: Record<string, (attributes: Attributes, outer: Place) => Partial<Place>> = {
  h1: inHeading(1),
  h2: inHeading(2),
  h3: inHeading(3),
  h4: inHeading(4),
  h5: inHeading(5),
  h6: inHeading(6),
  p: ({style = ''}) => (/text-align: ?center/.test(style) ? {isCentred: true} : {}),
  pre: () => ({form: 'verse'}),
  figcaption: () => ({form: 'caption'}),
  ul: (_, {depth}) => ({depth: depth + 1, list: {}}),
  ol: ({start = '1'}, {depth}) => ({depth: depth + 1, list: {next: Number.parseInt(start, 10) || 1}}),
  li: (_, {list}) => ({item: {marker: list?.next === undefined ? '•' : `${list.next++})`}}),
};

const looks: Record<string, Look> = {
  b: {isBold: true},
  strong: {isBold: true},
  th: {isBold: true},
  i: {isItalic: true},
  em: {isItalic: true},
  cite: {isItalic: true},
  u: {isUnderlined: true},
  s: {isStruck: true},
  del: {isStruck: true},
};

/** A link to a place in the same article leads nowhere. */
function lookOf({name, attribs: {href}}: Element, look: Look): Look {
  const isLink = name === 'a' && href && !href.startsWith('#');
  return isLink ? {...look, link: href} : looks[name] ? {...look, ...looks[name]} : look;
}

type Rule = (element: Element, place: Place, article: Article) => void;

const readWithin: Rule = ({children}, place, article) => read(children, place, article);
const readGallery: Rule = ({children}, place, article) =>
  article.lines.add(place, ...galleryOf(gather(children, place, article)));
const hide: Rule = () => {};

/** An element that holds its sound or video, or names it in an element within. */
const sourceOf = ({attribs, children}: Element) =>
  attribs.src ?? children.flatMap(node => (isElement(node) && node.attribs.src) || [])[0];

/** What other elements become than the words within. */
const rules: Record<string, Rule> = {
  noscript: hide,
  script: hide,
  style: hide,
  svg: hide,
  title: hide,
  br: (_, place, {lines}) => lines.break(place),
  hr: (_, place, {lines}) => lines.add(place, {kind: 'rule'}),

  img({attribs}, place, {lines}) {
    const badge = readBadge(attribs, place.heading !== undefined);
    const {link} = place.look;
    if (badge) lines.addBadge(badge, place);
    else if (attribs.src) lines.add(place, {kind: 'picture', picture: readPicture(attribs), link});
  },

  tr({children}, place, article) {
    const cells = children.filter(isElement).map(cell => gather([cell], place, article));
    article.lines.add(place, {kind: 'cells', cells});
  },

  blockquote(element, place, article) {
    const {attribs, children} = element;
    const isPost = attribs.class && !attribs.class.startsWith('wp-');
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
  iframe({attribs}, place, {site, lines}) {
    const block = readCard(attribs) ?? readFrame(attribs, site);
    if (block) lines.add(place, block);
  },

  div(element, place, article) {
    const card = readCard(element.attribs);
    if (card) {
      place.into.push(card);
      article.card = {into: place.into, end: place.into.length};
    }
    readWithin(element, place, article);
  },
  span(element, place, article) {
    const {card, lines} = article;
    const isEndMark = /^end-(show|movie)-embed$/.test(element.attribs.class ?? '');
    if (!isEndMark) return readWithin(element, place, article);
    if (!card) return;
    lines.drop();
    card.into.length = card.end;
    article.card = undefined;
  },
};
