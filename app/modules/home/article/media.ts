import type {ArticlePicture, Block, GalleryPicture} from './blocks';

export type Attributes = Record<string, string>;

export interface Site {
  /** Of the web site: "https://example.org". */
  host: string;
  /** Where the radio's sound comes from. */
  radioHost: string;
}

const number = (text = '') => Number.parseFloat(text) || undefined;

/** Reads a length in points, which a percentage isn't. */
const points = (text = '') => (text.trim().endsWith('%') ? undefined : number(text));

/** Lengths that are given as a style: "width: 40px". */
const styledWidth = ({style = ''}: Attributes) => number(/(?:^|[; ])width: ?([\d.]+)px/.exec(style)?.[1]);
const styledHeight = ({style = ''}: Attributes) => number(/(?:^|[; ])height: ?([\d.]+)px/.exec(style)?.[1]);

/** The address of a picture or a page. Those that load late have a placeholder in its place. */
function addressOf(attributes: Attributes, host: string): string | undefined {
  const written = attributes['data-src'] ?? attributes['data-lazy-src'] ?? attributes.src;
  if (!written || !URL.canParse(written, host)) return;
  const {protocol, href} = new URL(written, host);
  return /^https?:$/.test(protocol) ? href : undefined;
}

/** Such small ones only count who reads. */
const isCounter = ({width = '', height = ''}: Attributes) =>
  [width, height].some(size => /^[01](px)?$/.test(size));

/** Height by width. */
const ratioOf = (width?: number, height?: number) => (width && height ? height / width : undefined);

/** The shape of a video or another page: players of sound have a height alone, and most others that of a television. */
function shapeOf(attributes: Attributes) {
  const height = points(attributes.height) ?? styledHeight(attributes);
  const ratio = ratioOf(points(attributes.width) ?? styledWidth(attributes), height);
  if (ratio) return {ratio};
  return height ? {height} : {ratio: 9 / 16};
}

/** Reads a picture, whose size the blog gives in several ways, and not always. */
export function readPicture(attributes: Attributes, {host}: Site): ArticlePicture | undefined {
  const src = addressOf(attributes, host);
  if (!src || isCounter(attributes)) return;
  const {alt = '', sizes = '', 'data-orig-size': original = ''} = attributes;
  const width = points(attributes.width);
  const [fullWidth, fullHeight] = original.split(',').map(number);
  const widths = [width, styledWidth(attributes), fullWidth, number(sizes.split('(max-width: ')[1])].filter(
    each => each !== undefined,
  );
  return {
    src,
    alt,
    width: widths.length > 0 ? Math.min(...widths) : undefined,
    ratio: ratioOf(width, points(attributes.height)) ?? ratioOf(fullWidth, fullHeight),
  };
}

/** Editors set the signs of the places where a podcast can be heard in a row. */
const podcastSigns = ['Deezer', 'Spotify', 'Apple Podcasts', 'Flux RSS'];

/** Larger ones would leave the words no room. */
const LARGEST_BADGE = 150;

/** Makes a picture that is so small that it stands among the words. Nothing for all others. */
export function badgeOf(picture: ArticlePicture, attributes: Attributes, isInHeading: boolean) {
  const {alt, width} = picture;
  // Headings have small squares with their size in the style.
  const size = isInHeading && styledWidth(attributes);
  if (size) return size <= LARGEST_BADGE ? {...picture, width: 1.1 * size, ratio: 1} : undefined;
  const isSmall = podcastSigns.includes(alt) ? (width ?? 0) <= LARGEST_BADGE : (width ?? 50) < 50;
  return isSmall ? picture : undefined;
}

/** The address in "background-image: url('…')". */
const BACKGROUND = /background-image: ?url\(["']?([^"')]+)/;

/** Reads the picture of a cover, which may lie behind the words on it. */
export function readCover(attributes: Attributes, site: Site): ArticlePicture | undefined {
  const {class: classes = '', style = '', 'aria-label': alt = ''} = attributes;
  const source = classes.includes('wp-block-cover') && BACKGROUND.exec(style)?.[1];
  return source ? readPicture({src: source, alt}, site) : undefined;
}

/** Reads the card of a show or a movie. */
export function readCard(attributes: Attributes): Block | undefined {
  for (const kind of ['show', 'movie'] as const) {
    const {[`data-${kind}-id`]: id, [`data-${kind}-slug`]: slug} = attributes;
    if (id || slug) return {kind, id: number(id), slug};
  }
}

/** The player of either host, with the video's id. A list of videos has none. */
const VIDEO =
  /(?:youtube|youtube-nocookie)\.com\/embed\/(?!videoseries)([\w-]+)|dailymotion\.com\/embed\/video\/(\w+)/;

/** Reads another page within the article: the radio's player, mostly a video, or nothing that can be seen. */
export function readFrame(attributes: Attributes, {host, radioHost}: Site): Block | undefined {
  const address = addressOf(attributes, host);
  // The quote before it links to the same article.
  const isRepeated = attributes.class?.includes('wp-embedded-content');
  if (!address || isRepeated || isCounter(attributes)) return;
  const page = new URL(address);
  const postId = number(page.searchParams.get('podcast') ?? '');
  const isOfSite = page.origin === new URL(host).origin;
  if (postId && isOfSite && page.pathname === '/radio') {
    return {kind: 'podcast', postId, start: page.searchParams.get('start') ?? undefined};
  }
  // The app has a player of its own.
  if (!isOfSite && page.origin === new URL(radioHost).origin) return;
  const [, youtube, dailymotion] = VIDEO.exec(page.href) ?? [];
  if (youtube) return {kind: 'video', host: 'youtube', slug: youtube};
  if (dailymotion) return {kind: 'video', host: 'dailymotion', slug: dailymotion};
  return {kind: 'frame', source: page.href, ...shapeOf(attributes)};
}

/** Pictures that belong together, each with the caption after it. */
export function galleryOf(blocks: Block[], hasLinks: boolean): Block[] {
  const gallery = {kind: 'gallery' as const, pictures: [] as GalleryPicture[]};
  const others: Block[] = [];
  for (const block of blocks) {
    const last = gallery.pictures.at(-1);
    if (block.kind === 'picture') {
      gallery.pictures.push({picture: block.picture, link: hasLinks ? block.link : undefined});
    } else if (block.kind === 'text' && last && !last.caption) last.caption = block.text;
    else others.push(block);
  }
  return gallery.pictures.length > 0 ? [gallery, ...others] : others;
}
