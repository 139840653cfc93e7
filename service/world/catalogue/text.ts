/*
 * Turns lines of a small notation into HTML and collects the shows and movies named on the way.
 * Each line is set by its opening mark, links in double brackets are resolved against the world by
 * exact title, and neighbouring list items are joined at the end. Cards can also be made on their
 * own, from a title.
 */
import type {StoredMovie, StoredShow, World} from '../types';

/** An article's HTML as the blog's editor writes it, from the notation in `material/editions`. */
export interface TextSet {
  html: string;
  /** Every show and movie that is named. */
  shows: Set<StoredShow>;
  movies: Set<StoredMovie>;
}

export function setText(world: World, lines: readonly string[]): TextSet {
  const shows = new Set<StoredShow>();
  const movies = new Set<StoredMovie>();
  // Finds the address and also records the title in the sets. A show wins over a movie of the same
  // title.
  const pageOf = (title: string): string | undefined => {
    const show = findTitle(world.shows, title);
    const movie = show ? undefined : findTitle(world.movies, title);
    if (show) shows.add(show);
    if (movie) movies.add(movie);
    if (!show && !movie) return undefined;
    return show ? `${world.host}/serie/${show.slug}` : `${world.host}/film/${movie?.id}-${movie?.slug}`;
  };
  const inline = (text: string) =>
    encode(text).replace(/\[\[(.+?)\]\]/g, (_, title: string) => {
      const page = pageOf(decode(title));
      return page ? `<a href="${page}">${title}</a>` : title;
    });

  const set = (line: string): string => {
    const [, mark = '', rest = ''] = /^(###? |> |- |\d+\. |\{\w+: )?(.*)$/.exec(line) ?? [];
    // Quotes are split from their source at a dash, cards and photos at a bar.
    const [first = '', second = ''] = rest.replace(/\}$/, '').split(mark === '> ' ? ' — ' : ' | ');
    switch (mark) {
      case '## ':
        return `<h2>${inline(rest)}</h2>`;
      case '### ':
        return `<h3>${inline(rest)}</h3>`;
      case '> ':
        return `<blockquote class="wp-block-quote"><p>${inline(first)}</p>${second && `<cite>${inline(second)}</cite>`}</blockquote>`;
      case '{photo: ':
        // A photo doesn't add its show to `shows`, as `pageOf` isn't called.
        return photoOf(findTitle(world.shows, first), encode(second));
      case '{show: ':
      case '{movie: ':
        // Called only to record the title; the address is dropped.
        pageOf(first);
        return cardOf(world, first);
      case '':
        return `<p>${inline(rest)}</p>`;
      case '- ':
        return `<ul><li>${inline(rest)}</li></ul>`;
      // Numbered lines end up here. The written number is dropped, so the list counts by itself.
      default:
        return `<ol><li>${inline(rest)}</li></ol>`;
    }
  };
  // Each item arrives as a whole list. Removing a closing tag and the same opening tag after it
  // merges neighbours, while a bulleted list next to a numbered one stays apart.
  const html = lines
    .map(set)
    .join('\n')
    .replace(/<\/([uo]l)>\n<\1>/g, '');
  return {html, shows, movies};
}

function findTitle<T extends {title: string}>(titles: Map<number, T>, wanted: string): T | undefined {
  for (const title of titles.values()) if (title.title === wanted) return title;
  return undefined;
}

function photoOf(show: StoredShow | undefined, caption: string): string {
  const address = show?.facts.images?.show;
  if (!address) return '';
  const srcset = [300, 768, 1024, 1536, 2048].map(
    width => `${address.replace(/width=\d+/, `width=${width}`)} ${width}w`,
  );
  const sizes = `width="1024" height="576" data-orig-size="1600,900" srcset="${encode(srcset.join(', '))}" sizes="(max-width: 1024px) 100vw, 1024px"`;
  return `<figure class="wp-block-image size-large"><img loading="lazy" ${sizes} src="${encode(address)}" alt="" /><figcaption>${caption}</figcaption></figure>`;
}

/** The card of a show or movie in an article, of which there are two kinds. */
export function cardOf(world: World, title: string): string {
  const show = findTitle(world.shows, title);
  const movie = findTitle(world.movies, title);
  // Odd ids get a `div`, even ones a frame: show 1 the first, show 2 the second.
  if (show && show.id % 2) {
    return `<div class="show-embed" data-show-id="${show.id}" data-show-slug="${show.slug}"><p>${encode(title)}</p></div><span class="end-show-embed"></span>`;
  }
  if (show) {
    return `<iframe data-show-slug="${show.slug}" data-show-id="${show.id}" class="show-embed" src="${world.host}/embed/show/${show.id}"></iframe>`;
  }
  if (!movie) return '';
  return `<iframe data-movie-slug="${movie.id}-${movie.slug}" data-movie-id="${movie.id}" class="movie-embed" src="${world.host}/embed/movie/${movie.id}"></iframe>`;
}

/**
 * The ampersand must stay first. Encoded later, it would turn "&lt;" into "&#038;lt;". For the
 * same reason `decode` goes through the list backwards.
 */
const SIGNS: [string, string][] = [
  ['&', '&#038;'],
  ['<', '&lt;'],
  ['>', '&gt;'],
  ['’', '&#8217;'],
  ['–', '&#8211;'],
];

/** Encodes some characters as the blog does. */
export const encode = (text: string): string =>
  SIGNS.reduce((encoded, [sign, entity]) => encoded.replaceAll(sign, entity), text);

const decode = (text: string): string =>
  SIGNS.reduceRight((decoded, [sign, entity]) => decoded.replaceAll(entity, sign), text);
