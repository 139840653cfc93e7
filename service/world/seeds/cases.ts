import {addMovie, MOVIE_TITLES, type MoviePlan, planMovie} from '../catalogue/movies';
import {addShow, planShow, SHOW_TITLES, type ShowPlan} from '../catalogue/shows';
import type {Title} from '../catalogue/titles';
import {atHour, DAY, MINUTE} from '../time';
import {type Account, type MovieMark, refOf, type StoredMovie, type StoredShow, type World} from '../types';
import {addHistory, addMovieHistory, type History} from './history';

/**
 * A show or movie to test a case with, in every seed. Its place in the list, from 1, is its id. `ada` is her history.
 */
interface Case<Plan, Mark> {
  plan: Partial<Plan> & {title: string};
  ada?: Mark;
}

const ALL = 10_000;
const weekly = {rhythm: 7};

function showCases(now: number): Case<ShowPlan, History>[] {
  const evening = (days: number) => atHour(now, days, 21);
  /** The last of `count` weekly episodes comes out some minutes from now. */
  const soon = (minutes: number, count: number) => now + minutes * MINUTE - (count - 1) * 7 * DAY;
  const cases: Case<ShowPlan, History>[] = [
    {
      // in progress; next is S02E05, which four friends have seen, and which five platforms offer
      plan: {
        title: 'The Tidewater Ledger',
        status: 'Continuing',
        seasons: [6, 8],
        begins: evening(-45),
        ...weekly,
        platformIds: {svods: [1, 2, 3, 5, 7], vod: [11, 12], forced: [9]},
      },
      ada: {seen: 10, last: 1, since: 500, tags: ['with Ben', 'harbours']},
    },
    {
      // ended, one episode left, not rated
      plan: {title: 'Night Ferry to Oslund', status: 'Ended', seasons: [8], begins: evening(-700)},
      ada: {seen: 7, last: 2, since: 60},
    },
    {
      // ended, one episode left, rated
      plan: {
        title: 'Second Breakfast Club',
        status: 'Ended',
        seasons: [10, 10],
        begins: evening(-900),
        platformIds: {svods: [2], vod: [], forced: []},
      },
      ada: {seen: 19, last: 4, since: 300, rating: 4, tags: ['short ones']},
    },
    {
      // up to date; the next episode comes in half an hour
      plan: {
        title: 'Halfway to Halloran',
        status: 'Continuing',
        seasons: [8, 6],
        begins: soon(30, 4),
        ...weekly,
      },
      ada: {seen: ALL, last: 5, since: 420, rating: 5, favorited: true},
    },
    {
      // the next one comes in an hour and a half, and one is still to watch
      plan: {
        title: 'La Maison des Marées',
        status: 'Continuing',
        seasons: [10],
        begins: soon(90, 6),
        ...weekly,
      },
      ada: {seen: 4, last: 8, since: 50, favorited: true},
    },
    {
      // not started, to be seen nowhere
      plan: {
        title: 'Glass Orchard',
        status: 'Continuing',
        seasons: [10],
        begins: evening(-120),
        platformIds: {svods: [], vod: [], forced: []},
      },
      ada: {seen: 0, since: 12},
    },
    {
      // a long title; only to rent
      plan: {
        title: 'The Understudies of Bellweather Street',
        platformIds: {svods: [], vod: [11, 13], forced: []},
      },
      ada: {seen: 3, since: 90, last: 30},
    },
    {
      // up to date, between two seasons
      plan: {
        title: 'Kaltwassertal',
        status: 'Continuing',
        seasons: [6, 6, 6],
        begins: evening(-140),
        platformIds: {svods: [], vod: [], forced: [10]},
      },
      ada: {seen: ALL, last: 90, since: 1200, rating: 4},
    },
    {
      // ended and watched to the end
      plan: {title: 'Fourteen Minutes of Weather', status: 'Ended', seasons: [12, 12, 12]},
      ada: {seen: ALL, last: 200, since: 1500, rating: 5, favorited: true, tags: ['short ones']},
    },
    {
      plan: {
        title: 'Saint Corvin',
        status: 'Continuing',
        seasons: Array(25).fill(20),
        begins: evening(-40),
        ...weekly,
      },
      ada: {seen: 470, last: 3, since: 4000, rating: 4},
    },
    {
      // every weekday for years, in one season
      plan: {
        title: 'Am Fliederplatz',
        status: 'Continuing',
        seasons: [1000],
        begins: atHour(now, -996, 18, 30),
        rhythm: 1,
        length: 24,
      },
      ada: {seen: 985, last: 1, since: 990},
    },
    {
      // only specials are left, which don't count
      plan: {title: 'The Lanternmakers', status: 'Continuing', seasons: [8, 8], specials: 2},
      ada: {seen: ALL, last: 25, since: 700, rating: 5},
    },
    {
      // its first season is hidden
      plan: {title: 'Bureau of Small Mercies', status: 'Continuing', seasons: [10, 10, 10]},
      ada: {seen: 0, last: 9, since: 200},
    },
    {
      plan: {title: 'Hinterhof Ost', status: 'Pilot', seasons: [1], begins: evening(-20)},
      ada: {seen: 0, since: 15},
    },
    {
      plan: {title: 'Red Clay County', status: 'Ended', seasons: [40], rhythm: 1},
      ada: {seen: 12, last: 14, since: 80},
    },
    {
      plan: {title: 'Mokpo Station', hasPoster: false, status: 'Ended', seasons: [16]},
      ada: {seen: 6, last: 6, since: 40, rating: 3},
    },
    {
      plan: {title: 'The Quiet Floor', status: 'Ended', seasons: [6, 6]},
      ada: {seen: 5, last: 300, since: 600, archived: true},
    },
    {
      plan: {title: 'Paper Moons of Kyoto', status: 'Continuing', seasons: [12], begins: evening(-200)},
      ada: {seen: 0, since: 500, archived: true},
    },
    {
      // given up by its makers, and seen to the end
      plan: {title: 'Grandmaster Flat', status: 'Canceled', seasons: [8]},
      ada: {seen: ALL, last: 400, since: 800},
    },
    {
      // its episodes are announced without a date
      plan: {title: 'The Cartographer’s Debt', status: 'Planned', seasons: [8], begins: 0},
      ada: {seen: 0, since: 5},
    },
    {
      plan: {title: 'Ironmouth', status: 'In Production', seasons: [6, 6], begins: evening(40), ...weekly},
      ada: {seen: ALL, last: 150, since: 600, rating: 4},
    },
    {
      // one episode is hidden and one downloaded
      plan: {title: 'Low Orbit', status: 'On Hiatus', seasons: [10, 10], begins: evening(-500)},
      ada: {seen: 11, last: 40, since: 600},
    },
    {
      plan: {title: 'Marigold & Thrift', status: 'Continuing', seasons: [8, 8]},
      ada: {seen: 9, last: 11, since: 300, rating: 4},
    },
    {plan: {title: '100% Cotton', seasons: [10]}, ada: {seen: 2, last: 19, since: 60}},
    {plan: {title: 'Sugar Rush Sisters 🍩', seasons: [8, 8]}, ada: {seen: 1, last: 18, since: 70}},
    {plan: {title: 'Softest Place on Earth', status: 'Continuing', seasons: [6], begins: evening(-60)}},
  ];
  return cases.map(({plan, ada}) => ({plan: {specials: 0, ...plan}, ada}));
}

function movieCases(now: number): Case<MoviePlan, Partial<MovieMark> & {rating?: number; days?: number}>[] {
  return [
    {plan: {title: 'The Lemon Grove Heist', released: atHour(now, -1, 0)}, ada: {state: 0, days: 2}},
    {
      plan: {title: 'A Piano in the Snow', released: atHour(now, -400, 0)},
      ada: {state: 1, rating: 5, favorited: true},
    },
    {plan: {title: 'Every Third Tuesday', released: atHour(now, -900, 0)}, ada: {state: 2}},
    {plan: {title: 'The Last Cartographer of Mars', released: 0}, ada: {state: 0, days: 20}},
    {plan: {title: 'Wolf Summer', released: atHour(now, 25, 0)}, ada: {state: 0, days: 9}},
    {plan: {title: 'Forty Winters', minutes: 0, released: atHour(now, -3000, 0)}, ada: {state: 0}},
    {plan: {title: 'Untitled Lighthouse Film', genres: [], hasPoster: false}, ada: {state: 0}},
    {plan: {title: 'Strangers at the Samovar', released: atHour(now, -60, 0)}},
  ];
}

/** Fills the catalogue, the cases first. Without `others`, they are all there is. Gives the other shows. */
export function addCatalogue(world: World, others: boolean): StoredShow[] {
  const now = world.now();
  const cases = showCases(now);
  for (const plan of ordered(world, SHOW_TITLES, planShow, cases, others)) addShow(world, plan);
  for (const plan of ordered(world, MOVIE_TITLES, planMovie, movieCases(now), others)) addMovie(world, plan);
  return [...world.shows.values()].slice(cases.length);
}

function ordered<Plan extends Title>(
  world: World,
  titles: readonly Title[],
  plan: (world: World, title: Title, given?: Partial<Plan>) => Plan,
  cases: Case<Plan, unknown>[],
  others: boolean,
): Plan[] {
  const left = new Map(titles.map(title => [title.title, title]));
  const first = cases.map(({plan: given}) => {
    const title = left.get(given.title);
    if (!title) throw new Error(`The catalogue has no "${given.title}".`);
    left.delete(given.title);
    return plan(world, title, given);
  });
  return others ? [...first, ...[...left.values()].map(title => plan(world, title))] : first;
}

export function addHistoryOfCases(world: World, ada: Account): void {
  const now = world.now();
  showCases(now).forEach(({ada: history}, index) => {
    const show = world.shows.get(index + 1);
    if (show && history) addHistory(world, ada, show, history);
  });
  movieCases(now).forEach(({ada: mark}, index) => {
    const movie: StoredMovie | undefined = world.movies.get(index + 1);
    if (movie && mark) addMovieHistory(world, ada, movie, mark);
  });

  const [ledger, ferry, mercies, orbit] = [1, 2, 13, 22].map(id => world.shows.get(id));
  if (!ledger || !ferry || !mercies || !orbit) return;
  ledger.episodes.slice(10, 13).forEach((episode, index) => {
    episode.mean = [0, 2.24, 2.25][index] ?? 0; // stars are drawn by halves
  });
  // What the service answers for roles and actors without a name. It may write `personId`, too.
  const [other, unknown, nameless] = ferry.cast.slice(-3);
  Object.assign(other ?? {}, {person_id: undefined, personId: other?.person_id});
  Object.assign(unknown ?? {}, {actor: 'invalid', person_id: undefined});
  Object.assign(nameless ?? {}, {name: 'invalid'});
  for (const id of [...ada.friends].slice(0, 4)) {
    const friend = world.members.get(id);
    if (friend) addHistory(world, friend, ledger, {seen: 12, last: 2, rating: 4});
  }
  ada.hiddenSeasons.add(refOf('season', mercies.id, 1));
  ada.hiddenEpisodes.add(orbit.episodes[12]?.id ?? 0);
  ada.downloaded.add(orbit.episodes[11]?.id ?? 0);
}
