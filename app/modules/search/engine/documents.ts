import {inParis, SERVICE_DATE} from '#/app/i18n/dates';
import {platformOf} from '#/app/store/selectors/platforms';
import {toId} from '#/sdk/core/records';
import {editedText, encodedText, record} from '#/sdk/core/schema';
import {offered, offers} from '#/sdk/shows/schema';

/** What the engine or the service tells of something found. Their forms differ. */
export type Document = {id: number | string; objectID?: string} & Record<string, unknown>;

interface Platform {
  id: number | string;
}

export interface FoundTitle {
  id: number;
  title: string;
  /** The title in the language that the member chose for titles. */
  name: string;
  poster?: string;
  /** Where it can be watched. */
  platform?: Platform;
}

export interface FoundPerson {
  id: number;
  name: string;
  picture?: string;
  birthday?: string;
  deathday?: string;
  /** The latest work. */
  last?: string;
  showrunners: number;
  shows: number;
  movies: number;
}

export interface FoundArticle {
  id: number;
  title: string;
  picture?: string;
  date: string;
  /** By their slugs. */
  categories: string[];
}

export interface Found {
  shows: FoundTitle[];
  movies: FoundTitle[];
  persons: FoundPerson[];
  articles: FoundArticle[];
}

interface Wishes {
  /** The language of titles, or "original". */
  language: string;
  country: string;
  /** The ids of those by which the shows were found. */
  platforms?: readonly number[];
}

const textIn = (value: unknown) => (typeof value === 'string' && value ? value : undefined);
/** Titles and names hold signs of markup. */
export const nameIn = encodedText('');
const idIn = ({objectID, id}: Document) => toId(objectID ?? id) ?? 0;

/** One address, or one for each language. */
function posterIn(poster: unknown, language: string): string | undefined {
  if (!(poster instanceof Object)) return textIn(poster);
  const posters = poster as Record<string, unknown>;
  return textIn(posters[language]) ?? textIn(posters.original);
}

const whereToWatch = record(offered)({});

/** Some documents just list them, whatever the country. */
const platformIn = (document: Document, {country, platforms}: Wishes): Platform | undefined =>
  platformOf(whereToWatch(document), country, platforms) ?? offers([])(document.svods)[0];

export function readTitle(document: Document, wishes: Wishes): FoundTitle {
  const {language} = wishes;
  const title = nameIn(document.title);
  return {
    id: idIn(document),
    title,
    name: nameIn(document[`title_${language}`]) || title,
    poster: posterIn(document.poster, language),
    platform: platformIn(document, wishes),
  };
}

export const readPerson = (document: Document): FoundPerson => ({
  id: toId(document.id) ?? 0,
  name: nameIn(document.name),
  picture: textIn(document.poster) ?? textIn(document.picture),
  birthday: textIn(document.birthday),
  deathday: textIn(document.deathday),
  last: nameIn((document.last as {title?: unknown} | undefined)?.title) || undefined,
  showrunners: Number(document.showrunners ?? 0),
  shows: Number(document.shows ?? 0),
  movies: Number(document.movies ?? 0),
});

export const readArticle = (document: Document): FoundArticle => ({
  id: toId(document.id) ?? 0,
  title: editedText('')(document.title),
  picture: textIn(document.picture_url),
  // Seconds, where the service writes a date.
  date: inParis(1000 * Number(document.date ?? 0)).format(SERVICE_DATE),
  categories: Array.isArray(document.categories) ? document.categories : [],
});
