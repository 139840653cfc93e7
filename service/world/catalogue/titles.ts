import type {Character} from '#/sdk/shows/types';
import type {Random} from '../random';
import type {Genre} from './material/platforms';

/** A line of the catalogue, read. */
export interface Title {
  title: string;
  original: string;
  genres: Genre[];
  country: string;
  story: string;
}

/** Reads the lines of the catalogue: "Title = Original title | genres | country | story". */
export function readTitles(lines: string): Title[] {
  return lines
    .trim()
    .split('\n')
    .map(line => {
      const [titles = '', genres = '', country = '', story = ''] = line.split(' | ');
      const [title = '', original = title] = titles.split(' = ');
      return {title, original, genres: genres.split(' ') as Genre[], country, story};
    });
}

/** Replaces {a}, {b} and {c} with first names from the cast. */
export function withNames(story: string, cast: readonly Character[], random: Random): string {
  if (!story.includes('{')) return story.trim();
  const [a = 'Robin', b = 'Kim', c = 'Alex'] = random
    .some(cast.slice(0, 6), 3)
    .map(({name}) => name.split(' ')[0]);
  const names: Record<string, string> = {a, b, c};
  return story.replace(/\{(\w)\}/g, (_, key: string) => names[key] ?? '').trim();
}

export function slugOf(title: string): string {
  return title
    .normalize('NFD')
    .toLowerCase()
    .replace(/[\u0300-\u036f'’]/g, '')
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');
}

const SIGNS = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_'];
/** A video's id on YouTube. */
export const videoSlug = (random: Random) => Array.from({length: 11}, () => random.pick(SIGNS)).join('');
