/*
 * Makes up television shows and stores them in the world in two steps. A title, with whatever is
 * given, becomes a plan by chance, and the plan then becomes a show with cast, facts, episodes and
 * a maker. Air dates are reckoned back from the start of the last season, and an unknown start is
 * passed on as 0. Draws are taken from a generator in order, so an added, dropped or moved draw
 * changes those after it. An episode's description and crew aren't stored but worked out when
 * asked for.
 */
import type {Episode, ShowStatus} from '#/sdk/shows/types';
import {createRandom, type Random} from '../random';
import {atHour, DAY, weekdayOf, yearOf} from '../time';
import type {StoredEpisode, StoredShow, World} from '../types';
import {CLOSERS, EPISODE_STORIES, EPISODE_TITLES, toneOf} from './material/episodes';
import {nameOf} from './material/people';
import {GENRES, NETWORKS} from './material/platforms';
import {SHOWS} from './material/shows';
import {castOf, personFor} from './people';
import {platformIds} from './platforms';
import {readTitles, slugOf, type Title, videoSlug, withNames} from './titles';

export interface ShowPlan extends Title {
  status: ShowStatus;
  /** Regular episodes of each season. */
  seasons: number[];
  /**
   * Stored as season 0, and left out of the show's episode count.
   */
  specials: number;
  /** Minutes. */
  length: number;
  /** When the last season begins; 0 when nobody knows. */
  begins: number;
  /** Days from one episode to the next, 0 when a season comes out at once. */
  rhythm: number;
  /**
   * When false, only the poster is null; the wide picture stays.
   */
  hasPoster: boolean;
  platformIds: StoredShow['platformIds'];
}

/** Episodes are numbered within their show, so that an id tells where it belongs. */
const EPISODES_PER_SHOW = 10_000;

export const SHOW_TITLES = readTitles(SHOWS);

/** Plans a show. What isn't given is drawn by chance. */
export function planShow(world: World, title: Title, given: Partial<ShowPlan> = {}): ShowPlan {
  const random = createRandom('show', title.title);
  // Drawn even if a status is given, so that the next draw starts from the same point. Of 20
  // entries 9 are continuing, which makes 45 percent.
  const drawn = random.pick<ShowStatus>([
    ...Array<ShowStatus>(9).fill('Continuing'),
    ...Array<ShowStatus>(7).fill('Ended'),
    'Canceled',
    'Canceled',
    'On Hiatus',
    'In Production',
  ]);
  const status = given.status ?? drawn;
  // Comedy counts only as the first genre, animation in any place.
  const isLight = title.genres[0] === 'comedy' || title.genres.includes('animation');
  const isFactual = title.genres.includes('documentary');
  // The inner draw sets the upper limit of the outer one, so short runs are more frequent than
  // long ones.
  const count = status === 'Canceled' ? random.between(1, 2) : random.between(1, random.between(1, 7));
  const usual = isFactual ? 6 : isLight ? random.pick([8, 10, 13, 20]) : random.pick([6, 8, 8, 10, 10, 12]);
  // What is given comes last and replaces whole values: given `platformIds` aren't merged with
  // drawn ones, and a given `begins` isn't moved to a usual day or hour.
  return {
    ...title,
    status,
    seasons: Array.from({length: isFactual ? Math.min(count, 2) : count}, () => usual),
    specials: random.chance(0.12) ? random.between(1, 3) : 0,
    length: isFactual ? 52 : isLight ? random.pick([22, 25, 28, 30]) : random.pick([43, 47, 52, 55, 60]),
    begins: atHour(
      world.now(),
      onUsualDay(world.now(), beginning(status, random), title.title),
      random.pick([19, 20, 21, 22]),
      random.pick([0, 30]),
    ),
    rhythm: random.chance(0.3) ? 0 : 7,
    hasPoster: true,
    platformIds: {
      svods: random.chance(0.85) ? random.some(platformIds('svod'), random.between(1, 3)) : [],
      vod: random.chance(0.5) ? random.some(platformIds('vod'), random.between(1, 2)) : [],
      forced: random.chance(0.08) ? random.some(platformIds('svod'), 1) : [],
    },
    ...given,
  };
}

/** Days from today to the start of the last season. A third of the running shows is on air right now. */
function beginning(status: ShowStatus, random: Random): number {
  // Negative numbers lie in the past: -45 means that the last season began 45 days ago.
  if (status === 'Continuing') {
    return random.chance(0.4) ? random.between(-45, 12) : random.between(-330, -60);
  }
  if (status === 'In Production') return random.between(14, 150);
  if (status === 'On Hiatus') return random.between(-1100, -420);
  return random.between(-4800, -300);
}

/** Most episodes come out on Sundays, and hardly any on Mondays. */
function onUsualDay(now: number, days: number, title: string): number {
  // A generator of its own leaves the draws of the plan untouched. Six of the 18 entries are 0, a
  // Sunday.
  const wanted = createRandom('weekday', title).pick([0, 0, 0, 0, 0, 0, 5, 5, 5, 5, 4, 4, 4, 6, 6, 3, 3, 2]);
  // Moves the day back by 0 to 6 days, never forward. A Wednesday (3) with Friday (5) wanted gives
  // (3 - 5 + 7) % 7 = 5 days back. Adding 7 keeps the remainder from being negative.
  return days - ((weekdayOf(now + days * DAY) - wanted + 7) % 7);
}

export function addShow(world: World, plan: ShowPlan): StoredShow {
  // Ids run from 1 in the order of adding, and stay unique only as long as no show is taken out of
  // the map.
  const id = world.shows.size + 1;
  const random = createRandom('details', plan.title);
  const slug = slugOf(plan.title);
  const cast = castOf(world, plan, random, random.between(5, 11), {showId: id});
  // The fifth power makes big followings rare: a draw of 0.5 gives 1,915 followers, one of 0.9
  // gives 35,469.
  const followers = Math.round(40 + 60_000 * random.next() ** 5);
  // Seasons start 364 days apart, which is 52 whole weeks and so keeps the weekday. With three
  // seasons the first begins 728 days before the last.
  const first = plan.begins && plan.begins - (plan.seasons.length - 1) * 364 * DAY;

  const show: StoredShow = {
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
      description: withNames(`${plan.story} ${random.pick(CLOSERS[toneOf(plan.genres)])}`, cast, random),
      status: plan.status,
      creation: first ? yearOf(first) : 0,
      seasons: plan.seasons.length,
      episodes: sum(plan.seasons),
      length: plan.length,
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
  // The link is kept on both sides, in the person's list and in the show's facts, where
  // `detailsOf` finds the first writer.
  maker.createdShowIds.push(id);
  show.facts.showrunners = [
    {id: maker.id, name: maker.facts.name, picture: `${world.host}/pictures/persons?id=${maker.id}`},
  ];
  return show;
}

function addEpisodes(world: World, show: StoredShow, plan: ShowPlan, random: Random): void {
  const names = titlesFor(random);
  const add = (season: number, episode: number, airs: number, special: boolean) => {
    // The position in the show's list gives both numbers. In show 3 with two specials, the first
    // regular episode has position 2, hence id 30003 and `global` 1. Ids would run into the next
    // show's range at 10,000 episodes.
    const number = show.episodes.length;
    const stored: StoredEpisode = {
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
    show.episodes.push(stored);
    world.episodes.set(stored.id, stored);
  };

  const beginningOf = (season: number) =>
    plan.begins && plan.begins - (plan.seasons.length - season) * 364 * DAY;
  // Specials have to be added before the regular episodes, since `global` subtracts their count
  // from the position. They air 150, 240 and 330 days after the first season begins, so the list
  // isn't in order of airing.
  for (let special = 1; special <= plan.specials; special++) {
    add(0, special, beginningOf(1) && beginningOf(1) + (60 + special * 90) * DAY, true);
  }
  plan.seasons.forEach((count, index) => {
    const begins = beginningOf(index + 1);
    for (let episode = 1; episode <= count; episode++) {
      // With a rhythm of 7 the third episode airs 14 days after the first; with 0 all share one
      // moment.
      add(index + 1, episode, begins && begins + (episode - 1) * plan.rhythm * DAY, false);
    }
  });
}

function titlesFor(random: Random): (number: number) => string {
  const start = random.between(0, EPISODE_TITLES.length - 1);
  // The steps are primes, so titles repeat only after the whole list is used, unless its length is
  // a multiple of the step. Start 5 and step 7 give 5, 12, 19.
  const step = random.pick([7, 11, 13, 17, 19, 23, 29]);
  return number => EPISODE_TITLES[(start + number * step) % EPISODE_TITLES.length] ?? '';
}

/** What only an episode's own page tells. It is created on request, since there are tens of thousands of episodes. */
export function detailsOf({
  id,
  show,
  season,
}: StoredEpisode): Pick<Episode, 'description' | 'director' | 'writers' | 'youtube_id'> {
  const random = createRandom('episode', id);
  const stories = EPISODE_STORIES[toneOf(Object.keys(show.facts.genres ?? {}))];
  // Keyed by show and season instead of episode, so that a season's episodes choose between the
  // same two directors. This relies on equal keys giving equal draws.
  const crew = createRandom('crew', show.id, season);
  return {
    description: withNames(`${random.pick(stories.first)} ${random.pick(stories.second)}`, show.cast, random),
    director: random.pick([nameOf(show.country, crew), nameOf(show.country, crew)]),
    writers: [show.facts.showrunners?.[0]?.name ?? '', nameOf(show.country, random)],
    youtube_id: random.chance(0.15) ? videoSlug(random) : null,
  };
}

const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);
