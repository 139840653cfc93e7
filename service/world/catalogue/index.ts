/*
 * Turns lines of text into the shows, episodes, movies and people of a world. A line is read into
 * a `Title`, a plan adds what the line does not say, and `addShow` or `addMovie` builds the record
 * and stores it in the world's maps. People are shared between titles and point back to their
 * roles. Ids follow the size of the maps, so the order of adding decides them, and dates are
 * counted from the world's clock. Generators are passed along and advance with each draw, so a
 * draw added in the middle shifts those after it.
 */
import type {Episode, ShowStatus} from '#/sdk/shows/types';
import {createRandom, type Random} from '../random';
import {atHour, DAY, dateOf} from '../time';
import type {HeldEpisode, HeldMovie, HeldPerson, HeldShow, World} from '../types';
import {CLOSERS, EPISODE_STORIES, EPISODE_TITLES, toneOf} from './episodes';
import {MOVIES, TAGLINES} from './movies';
import {LIVES, nameOf} from './people';
import {GENRES, type Genre, NETWORKS, PLATFORMS} from './platforms';
import {SHOWS} from './shows';

/** A line of the catalogue, read. */
export interface Title {
  /**
   * `original` equals `title` when the line names only one.
   */
  title: string;
  original: string;
  genres: Genre[];
  /**
   * A two-letter code, the key for networks, languages and names.
   */
  country: string;
  story: string;
}

export interface ShowPlan extends Title {
  status: ShowStatus;
  /** Regular episodes of each season. */
  seasons: number[];
  /**
   * Specials form season 0 and are not counted in `seasons`.
   */
  specials: number;
  /** Minutes. */
  length: number;
  /** When the last season begins; 0 when nobody knows. */
  begins: number;
  /** Days from one episode to the next, 0 when a season comes out at once. */
  rhythm: number;
  hasPoster: boolean;
  platformIds: HeldShow['platformIds'];
}

export interface MoviePlan extends Title {
  /**
   * Milliseconds, or 0 when there is no date, which becomes "0000-00-00" in the record.
   */
  released: number;
  minutes: number;
  hasPoster: boolean;
  platformIds: number[];
}

/** Episodes are numbered within their show, so that an id tells where it belongs. */
const EPISODES_PER_SHOW = 10_000;

export function addPlatforms(world: World): void {
  for (const platform of PLATFORMS) {
    world.platforms.set(platform.id, {
      ...platform,
      logo: `${world.host}/pictures/platforms?id=${platform.id}`,
    });
  }
}

// Shows

export const SHOW_TITLES = read(SHOWS);

/** What is not given is left to chance, and suits what is. */
export function planShow(world: World, title: Title, given: Partial<ShowPlan> = {}): ShowPlan {
  const random = createRandom('show', title.title);
  // The list has 20 entries, so 9 of 20 draws give a continuing show and 1 of 20 a show on hiatus.
  // It is drawn even when a status is given, so the generator has moved on equally far in both
  // cases.
  const drawn = random.pick<ShowStatus>([
    ...Array<ShowStatus>(9).fill('Continuing'),
    ...Array<ShowStatus>(7).fill('Ended'),
    'Canceled',
    'Canceled',
    'On Hiatus',
    'In Production',
  ]);
  const status = given.status ?? drawn;
  const isLight = title.genres[0] === 'comedy' || title.genres.includes('animation');
  const isFactual = title.genres.includes('documentary');
  // The upper bound is drawn too, which favours short runs: seven seasons need a 7 from both
  // draws. Documentaries are cut to two seasons below.
  const count = status === 'Canceled' ? random.between(1, 2) : random.between(1, random.between(1, 7));
  const usual = isFactual ? 6 : isLight ? random.pick([8, 10, 13, 20]) : random.pick([6, 8, 8, 10, 10, 12]);
  // `given` is spread last, so it overrides whatever was drawn.
  return {
    ...title,
    status,
    seasons: Array.from({length: isFactual ? Math.min(count, 2) : count}, () => usual),
    specials: random.chance(0.12) ? random.between(1, 3) : 0,
    length: isFactual ? 52 : isLight ? random.pick([22, 25, 28, 30]) : random.pick([43, 47, 52, 55, 60]),
    begins: atHour(
      world.now(),
      beginning(status, random),
      random.pick([19, 20, 21, 22]),
      random.pick([0, 30]),
    ),
    rhythm: random.chance(0.3) ? 0 : 7,
    hasPoster: true,
    platformIds: {
      svods: random.chance(0.85) ? random.some(idsOf('svod'), random.between(1, 3)) : [],
      vod: random.chance(0.5) ? random.some(idsOf('vod'), random.between(1, 2)) : [],
      forced: random.chance(0.08) ? random.some(idsOf('svod'), 1) : [],
    },
    ...given,
  };
}

/** Days from today to the start of the last season. A third of the running shows is on air right now. */
function beginning(status: ShowStatus, random: Random): number {
  // Negative days lie in the past: -45 began 45 days ago, 12 begins in 12 days.
  if (status === 'Continuing') {
    return random.chance(0.4) ? random.between(-45, 12) : random.between(-330, -60);
  }
  if (status === 'In Production') return random.between(14, 150);
  if (status === 'On Hiatus') return random.between(-1100, -420);
  return random.between(-4800, -300);
}

const idsOf = (kind: 'svod' | 'vod') => PLATFORMS.filter(each => each.kind === kind).map(({id}) => id);

export function addShow(world: World, plan: ShowPlan): HeldShow {
  // Numbers the shows from 1. This holds as long as none is removed, or an id would be given
  // twice.
  const id = world.shows.size + 1;
  const random = createRandom('details', plan.title);
  const slug = slugOf(plan.title);
  const cast = castOf(world, plan, random, random.between(5, 11), {showId: id});
  // The fifth power keeps most shows small and a few very large: a draw of 0.5 gives 1,915
  // followers, while 1 would give 60,040.
  const followers = Math.round(40 + 60_000 * random.next() ** 5);
  // Seasons start 364 days apart, which is 52 weeks and keeps the weekday. With three seasons the
  // first began 728 days before the last. An unknown start stays 0 instead of becoming a date far
  // in the past.
  const first = plan.begins && plan.begins - (plan.seasons.length - 1) * 364 * DAY;

  // `mixed` goes by whether the id is odd. For show 3, seasons and episodes are numbers, but the
  // length is text, since it is passed 4.
  const show: HeldShow = {
    id,
    title: plan.title,
    slug,
    country: plan.country,
    episodes: [],
    cast,
    platformIds: plan.platformIds,
    facts: {
      id,
      title: plan.title,
      original_title: plan.original,
      description: tell(`${plan.story} ${random.pick(CLOSERS[toneOf(plan.genres)])}`, cast, random),
      status: plan.status,
      creation: first ? new Date(first).getFullYear() : '0',
      seasons: mixed(plan.seasons.length, id),
      episodes: mixed(sum(plan.seasons), id),
      length: mixed(plan.length, id + 1),
      network: random.pick(NETWORKS[plan.country] ?? ['Meridian One']),
      genres: Object.fromEntries(plan.genres.map(genre => [genre, GENRES[genre]])),
      showrunners: [],
      followers,
      notes: {
        total: Math.round(followers * 0.3),
        mean: Math.round(100 * (2.9 + 1.8 * random.next())) / 100,
        user: 0,
      },
      images: {
        poster: plan.hasPoster ? `${world.host}/pictures/shows?id=${id}&width=600&height=900` : null,
        show: `${world.host}/pictures/shows?id=${id}&width=1280&height=720&picked=show`,
      },
      trailer: videoSlug(random),
      next_trailer: random.chance(0.5) ? videoSlug(random) : undefined,
      next_trailer_host: 'youtube',
      resource_url: `${world.host}/serie/${slug}`,
      thetvdb_id: 400_000 + id,
    },
  };
  world.shows.set(id, show);
  addEpisodes(world, show, plan, random);

  const maker = personFor(world, plan.country, random);
  // The link is kept on both sides: the person lists the show, and the show names the person.
  // `detailsOf` later takes the first writer from there.
  maker.createdShowIds.push(id);
  show.facts.showrunners = [
    {id: maker.id, name: maker.facts.name, picture: `${world.host}/pictures/persons?id=${maker.id}`},
  ];
  return show;
}

function addEpisodes(world: World, show: HeldShow, plan: ShowPlan, random: Random): void {
  const names = titlesFor(random);
  const add = (season: number, episode: number, airs: number, special: boolean) => {
    // The place in the list, counted from 0 and including specials. The first episode of show 1 is
    // therefore 10001. With two specials, the first regular episode has number 2 and `global` 1,
    // which is right only because specials are added first.
    const number = show.episodes.length;
    const held: HeldEpisode = {
      id: show.id * EPISODES_PER_SHOW + number + 1,
      show,
      season,
      episode,
      global: special ? 0 : number - plan.specials + 1,
      special,
      title: names(number),
      airs,
      mean: random.between(220, 490) / 100,
    };
    show.episodes.push(held);
    world.episodes.set(held.id, held);
  };

  const beginningOf = (season: number) =>
    plan.begins && plan.begins - (plan.seasons.length - season) * 364 * DAY;
  // Specials air 150, 240 and 330 days after the first season begins, or at 0 when that is
  // unknown.
  for (let special = 1; special <= plan.specials; special++) {
    add(0, special, beginningOf(1) && beginningOf(1) + (60 + special * 90) * DAY, true);
  }
  plan.seasons.forEach((count, index) => {
    const begins = beginningOf(index + 1);
    for (let episode = 1; episode <= count; episode++) {
      // With a rhythm of 7 the third episode airs 14 days after the first. With 0 all share one
      // moment.
      add(index + 1, episode, begins && begins + (episode - 1) * plan.rhythm * DAY, false);
    }
  });
}

function titlesFor(random: Random): (number: number) => string {
  const start = random.between(0, EPISODE_TITLES.length - 1);
  // The steps are primes, so a show goes through all titles before one returns, unless the length
  // of the list is a multiple of the step.
  const step = random.pick([7, 11, 13, 17, 19, 23, 29]);
  return number => EPISODE_TITLES[(start + number * step) % EPISODE_TITLES.length] ?? '';
}

/** What only the page of an episode shows is made when it is asked for: there are tens of thousands. */
export function detailsOf({
  id,
  show,
  season,
}: HeldEpisode): Pick<Episode, 'description' | 'director' | 'writers' | 'youtube_id'> {
  const random = createRandom('episode', id);
  const stories = EPISODE_STORIES[toneOf(Object.keys(show.facts.genres ?? {}))];
  // Keyed by show and season, not by episode. It supplies two possible directors, and the
  // episode's own generator chooses between them.
  const crew = createRandom('crew', show.id, season);
  return {
    description: tell(`${random.pick(stories.first)} ${random.pick(stories.second)}`, show.cast, random),
    director: random.pick([nameOf(show.country, crew), nameOf(show.country, crew)]),
    writers: [show.facts.showrunners?.[0]?.name ?? '', nameOf(show.country, random)],
    youtube_id: random.chance(0.15) ? videoSlug(random) : null,
  };
}

// Movies

export const MOVIE_TITLES = read(MOVIES);

export function planMovie(world: World, title: Title, given: Partial<MoviePlan> = {}): MoviePlan {
  const random = createRandom('movie', title.title);
  const isOld = random.chance(0.55);
  // Positive days are still to come. Only movies out for more than 90 days can be on a streaming
  // platform.
  const days = random.chance(0.14) ? random.between(2, 400) : -random.between(1, isOld ? 12_000 : 900);
  return {
    ...title,
    released: atHour(world.now(), days, 0),
    minutes: title.genres.includes('documentary') ? random.between(72, 105) : random.between(86, 158),
    hasPoster: true,
    platformIds: days < -90 && random.chance(0.8) ? random.some(idsOf('svod'), random.between(1, 3)) : [],
    ...given,
  };
}

export function addMovie(world: World, plan: MoviePlan): HeldMovie {
  const id = world.movies.size + 1;
  // A generator apart from the one of the plan, so what is given there does not shift these draws.
  const random = createRandom('details', plan.title);
  const slug = slugOf(plan.title);
  const cast = castOf(world, plan, random, random.between(4, 9), {movieId: id});
  const followers = Math.round(25 + 30_000 * random.next() ** 5);
  const date = plan.released ? dateOf(plan.released) : '0000-00-00';
  const movie: HeldMovie = {
    id,
    title: plan.title,
    slug,
    released: plan.released,
    cast,
    platformIds: plan.platformIds,
    facts: {
      id,
      title: plan.title,
      other_title: plan.original === plan.title ? undefined : {language: plan.country, title: plan.original},
      tagline: random.pick(TAGLINES[plan.genres[0] ?? 'drama'] ?? TAGLINES.drama ?? ['']),
      synopsis: tell(`${plan.story} ${random.pick(CLOSERS[toneOf(plan.genres)])}`, cast, random),
      director: nameOf(plan.country, random),
      language: LANGUAGES[plan.country] ?? 'en',
      genres: plan.genres.map(genre => GENRES[genre]),
      length: mixed(plan.minutes * 60, id),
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
 * Countries and languages differ in code, as `se` and `sv` do. A country not listed here counts as
 * English.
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

// People

/** Nobody shares a first name, since stories call people by theirs. */
function castOf(
  world: World,
  {country, genres}: Title,
  random: Random,
  count: number,
  place: {showId?: number; movieId?: number},
): HeldShow['cast'] {
  // Documentaries have these two roles whatever `count` says.
  const names = genres.includes('documentary') ? ['Narrator', 'Guide'] : rolesFor(country, random, count);
  return names.map((name, index) => {
    const person = personFor(world, country, random);
    // The first role of show 3 is 301, that of movie 3 is 500301. The ranges stay apart up to 5000
    // shows, and a cast must stay below 100.
    const id = (place.showId ?? 5000 + (place.movieId ?? 0)) * 100 + index + 1;
    // Recorded on the person as well, so that their page can list the role.
    person.roles.push({name, ...place});
    return {
      id,
      name,
      actor: person.facts.name,
      picture: `${world.host}/pictures/characters?id=${id}`,
      person_id: mixed(person.id, index),
      ...(place.movieId ? {movie_id: place.movieId} : {}),
    };
  });
}

function rolesFor(country: string, random: Random, count: number): string[] {
  const roles = new Map<string, string>();
  // A first name drawn again replaces the earlier full name without adding a role, so the loop
  // goes on. It ends only if the country has at least `count` first names.
  while (roles.size < count) {
    const name = nameOf(country, random);
    roles.set(name.split(' ')[0] ?? '', name);
  }
  return [...roles.values()];
}

function personFor(world: World, country: string, random: Random): HeldPerson {
  // A known person is taken only if the country fits, so fewer than 45 in 100 roles reuse one.
  // Otherwise a new person is added.
  if (random.chance(0.45)) {
    const known = world.persons.get(random.between(1, world.persons.size));
    if (known?.country === country) return known;
  }
  const id = world.persons.size + 1;
  const name = nameOf(country, random);
  const born = world.now() - random.between(22 * 365, 78 * 365) * DAY;
  const person: HeldPerson = {
    id,
    country,
    roles: [],
    createdShowIds: [],
    facts: {
      id,
      name,
      birthday: dateOf(born),
      deathday: random.chance(0.03) ? dateOf(world.now() - random.between(30, 2000) * DAY) : undefined,
      description: random.pick(LIVES),
      picture: `${world.host}/pictures/persons?id=${id}`,
    },
  };
  world.persons.set(id, person);
  return person;
}

// Reading and telling

/** "Title = Original title | genres | country | story" */
function read(lines: string): Title[] {
  return lines
    .trim()
    .split('\n')
    .map(line => {
      // "A = B | comedy drama | fr | Text" gives title A, original B and two genres. The genres
      // are not checked here, so they must be keys of `GENRES`.
      const [titles = '', genres = '', country = '', story = ''] = line.split(' | ');
      const [title = '', original = title] = titles.split(' = ');
      return {title, original, genres: genres.split(' ') as Genre[], country, story};
    });
}

/** Puts people of the cast, by their first names, into a story. */
function tell(story: string, cast: HeldShow['cast'], random: Random): string {
  if (!story.includes('{')) return story.trim();
  // Draws up to three of the first six roles. A cast of two leaves `c` at its default, Alex. A
  // placeholder with another letter is replaced by nothing.
  const [a = 'Robin', b = 'Kim', c = 'Alex'] = random
    .some(cast.slice(0, 6), 3)
    .map(({name}) => name.split(' ')[0]);
  const names: Record<string, string> = {a, b, c};
  return story.replace(/\{(\w)\}/g, (_, key: string) => names[key] ?? '').trim();
}

/**
 * Accents are split from their letters first, so that only the marks are dropped: "L'Été à 2"
 * becomes "lete-a-2". Runs of other signs have shrunk to one hyphen by the last step, so removing
 * one at each end is enough.
 */
export function slugOf(title: string): string {
  return title
    .normalize('NFD')
    .toLowerCase()
    .replace(/[\u0300-\u036f'’]/g, '')
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');
}

/** The remote service sends some counts as numbers and some as text. */
const mixed = (value: number, id: number): number | string => (id % 2 ? value : String(value));

const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

/**
 * The 64 signs that video ids are made of, 11 to an id.
 */
const SIGNS = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_'];
const videoSlug = (random: Random) => Array.from({length: 11}, () => random.pick(SIGNS)).join('');
