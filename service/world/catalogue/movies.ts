/*
 * Invents movies in two steps: a title is first widened into a plan with a release time, a length
 * and platforms, and the plan then becomes a stored movie with a cast and public facts. Each step
 * makes its own random generator from the title, so the plan can be changed without touching the
 * draws for the details. Within a step the draws share one generator, so adding or moving one
 * shifts the values after it. Storing a movie also changes people in the world, because casting
 * records the new roles on them.
 */
import {createRandom} from '../random';
import {atHour, dateOf} from '../time';
import type {StoredMovie, World} from '../types';
import {CLOSERS, toneOf} from './material/episodes';
import {MOVIES, TAGLINES} from './material/movies';
import {nameOf} from './material/people';
import {GENRES} from './material/platforms';
import {castOf} from './people';
import {platformIds} from './platforms';
import {readTitles, slugOf, type Title, videoSlug, withNames} from './titles';

export interface MoviePlan extends Title {
  /**
   * Time of release; 0 stands for an unknown date.
   */
  released: number;
  minutes: number;
  /**
   * When false, the stored poster is null; the backdrop is there either way.
   */
  hasPoster: boolean;
  platformIds: number[];
}

export const MOVIE_TITLES = readTitles(MOVIES);

/**
 * Whatever is in given replaces the drawn values, but the draws are still made. The platforms
 * follow the drawn number of days, not a release time passed in given.
 */
export function planMovie(world: World, title: Title, given: Partial<MoviePlan> = {}): MoviePlan {
  const random = createRandom('movie', title.title);
  const isOld = random.chance(0.55);
  // Days from now: about one movie in seven is still to come, and the rest lie in the past, up to
  // 12,000 days back for old ones and 900 for others. Only movies out for more than 90 days can
  // get platforms below.
  const days = random.chance(0.14) ? random.between(2, 400) : -random.between(1, isOld ? 12_000 : 900);
  return {
    ...title,
    released: atHour(world.now(), days, 0),
    minutes: title.genres.includes('documentary') ? random.between(72, 105) : random.between(86, 158),
    hasPoster: true,
    platformIds:
      days < -90 && random.chance(0.8) ? random.some(platformIds('svod'), random.between(1, 3)) : [],
    ...given,
  };
}

export function addMovie(world: World, plan: MoviePlan): StoredMovie {
  // Ids count up from 1 with the size of the map, so a movie must be stored before the next one is
  // added, and none may be removed in between.
  const id = world.movies.size + 1;
  const random = createRandom('details', plan.title);
  const slug = slugOf(plan.title);
  const cast = castOf(world, plan, random, random.between(4, 9), {movieId: id});
  // The fifth power keeps most movies small: a draw of 0.5 gives 963 followers, and 0.9 gives
  // 17,740.
  const followers = Math.round(25 + 30_000 * random.next() ** 5);
  const date = plan.released ? dateOf(plan.released) : '0000-00-00';
  // Length is in seconds, so 90 minutes become 5400. The mean lies between 2.6 and 4.7, with two
  // decimals. Another title is given only where the original differs, and the tagline follows the
  // first genre, or drama if that has none.
  const movie: StoredMovie = {
    id,
    title: plan.title,
    slug,
    released: plan.released,
    cast,
    platformIds: plan.platformIds,
    facts: {
      id,
      title: plan.title,
      other_title:
        plan.original === plan.title
          ? undefined
          : {language: LANGUAGES[plan.country] ?? 'en', title: plan.original},
      tagline: random.pick(TAGLINES[plan.genres[0] ?? 'drama'] ?? TAGLINES.drama ?? ['']),
      synopsis: withNames(`${plan.story} ${random.pick(CLOSERS[toneOf(plan.genres)])}`, cast, random),
      director: nameOf(plan.country, random),
      language: LANGUAGES[plan.country] ?? 'en',
      genres: plan.genres.map(genre => GENRES[genre]),
      length: plan.minutes * 60,
      release_date: date,
      original_release_date: random.chance(0.4) ? date : undefined,
      followers,
      notes: {
        total: Math.round(followers * 0.4),
        mean: Math.round(100 * (2.6 + 2.1 * random.next())) / 100,
        user: 0,
      },
      poster: plan.hasPoster ? `${world.host}/pictures/movies?id=${id}&width=600&height=900` : null,
      backdrop: `${world.host}/pictures/movies?id=${id}&width=1280&height=720`,
      trailer: videoSlug(random),
      tmdb_id: 900_000 + id,
      resource_url: `${world.host}/film/${id}-${slug}`,
    },
  };
  world.movies.set(id, movie);
  return movie;
}

/**
 * One language for each country, also where several are spoken. A country that isn't listed counts
 * as English.
 */
const LANGUAGES: Record<string, string> = {
  fr: 'fr',
  be: 'fr',
  de: 'de',
  at: 'de',
  ch: 'de',
  es: 'es',
  mx: 'es',
  ar: 'es',
  it: 'it',
  pt: 'pt',
  br: 'pt',
  no: 'no',
  se: 'sv',
  dk: 'da',
  fi: 'fi',
  is: 'is',
  pl: 'pl',
  cz: 'cs',
  kr: 'ko',
  jp: 'ja',
  in: 'hi',
  tr: 'tr',
  nl: 'nl',
};
