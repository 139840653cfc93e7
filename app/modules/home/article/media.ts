import type {ArticlePicture, Block, Line} from './blocks';

export type Attributes = Record<string, string>;

export interface Site {
  /** Of the web site: "https://example.org". */
  host: string;
  /** Where the radio's sound comes from. */
  radioHost: string;
}

const number = (text = '') => Number.parseFloat(text) || undefined;

/** Height by width. */
const ratioOf = (width?: number, height?: number) => (width && height ? height / width : undefined);

/** Of a video or another page; most are as wide as a television. */
const shapeOf = ({width, height}: Attributes) => ratioOf(number(width), number(height)) ?? 9 / 16;

/** Reads a picture, whose size the blog gives in several ways, and not always. */
export function readPicture(attributes: Attributes): ArticlePicture {
  const {src = '', alt = '', sizes = '', 'data-orig-size': original = ''} = attributes;
  const width = number(attributes.width);
  const [fullWidth, fullHeight] = original.split(',').map(number);
  const widths = [width, fullWidth, number(sizes.split('(max-width: ')[1])].filter(
    each => each !== undefined,
  );
  return {
    src,
    alt,
    width: widths.length > 0 ? Math.min(...widths) : undefined,
    ratio: ratioOf(width, number(attributes.height)) ?? ratioOf(fullWidth, fullHeight),
  };
}

/** Editors set the signs of the places where a podcast can be heard in a row. */
const podcastSigns = ['Deezer', 'Spotify', 'Apple Podcasts', 'Flux RSS'];

/** Reads a picture that is so small that it stands among the words. Nothing for all others. */
export function readBadge(attributes: Attributes, isInHeading: boolean): ArticlePicture | undefined {
  const picture = readPicture(attributes);
  // Headings have small squares with their size in the style: "width: 40px;".
  const size = isInHeading && number(attributes.style?.split(' ')[1]);
  if (size) return {...picture, width: 1.1 * size, ratio: 1};
  return podcastSigns.includes(picture.alt) || (picture.width ?? 50) < 50 ? picture : undefined;
}

/** Reads the card of a show or a movie. */
export function readCard(attributes: Attributes): Block | undefined {
  for (const kind of ['show', 'movie'] as const) {
    const {[`data-${kind}-id`]: id, [`data-${kind}-slug`]: slug} = attributes;
    if (id || slug) return {kind, id: number(id), slug};
  }
}

/** The player of either host, with the video's id. */
const VIDEO = /(?:youtube|youtube-nocookie)\.com\/embed\/([\w-]+)|dailymotion\.com\/embed\/video\/(\w+)/;

/** Reads another page within the article: the radio's player, mostly a video, or nothing that can be seen. */
export function readFrame(attributes: Attributes, {host, radioHost}: Site): Block | undefined {
  const {src = '', class: classes = ''} = attributes;
  // The quote before it links to the same article.
  if (!src || !URL.canParse(src, host) || classes.includes('wp-embedded-content')) return;
  const page = new URL(src, host);
  if (!/^https?:$/.test(page.protocol)) return;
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
  return {kind: 'frame', source: page.href, ratio: shapeOf(attributes)};
}

/** Pictures that belong together, each with the caption after it. */
export function galleryOf(blocks: Block[]): Block[] {
  const gallery = {kind: 'gallery' as const, pictures: [] as {picture: ArticlePicture; caption?: Line}[]};
  const others: Block[] = [];
  for (const block of blocks) {
    const last = gallery.pictures.at(-1);
    if (block.kind === 'picture') gallery.pictures.push(block);
    else if (block.kind === 'text' && last && !last.caption) last.caption = block.text;
    else others.push(block);
  }
  return [gallery, ...others];
}
