/*
 * Searches shows, movies and members by text, and narrows shows and movies by filters. The
 * combined route scores titles and logins and puts the best matches first. The two others share
 * `searched`, which knows nothing about either kind of title: the tables `SHOWS` and `MOVIES` tell
 * it which texts to match, what each query parameter filters and how each value of `tri` ranks. A
 * new filter or order therefore only needs an entry in a table.
 */
import {byMost, listIn, numberIn, sliceOf, viewerOf} from '../lookup';
import {matcher} from '../matching';
import {shortMember} from '../records/members';
import {foundMovie} from '../records/movies';
import {showRecord} from '../records/shows';
import type {Call, Routes} from '../route';
import type {Account, StoredMovie, StoredShow} from '../world';
import {GENRES, type Genre} from '../world/catalogue/material/platforms';
import {startOf} from '../world/progress';
import {DAY} from '../world/time';

export const searchs: Routes = {
  'GET search/all': call => {
    const {world, query} = call;
    const matches = matcher(query.query ?? '');
    const viewer = viewerOf(call);
    // Cuts after sorting, so that the limit keeps the best matches. It holds for each of the three
    // lists: the default of 20 allows 60 records in all.
    const best = <T>(records: Iterable<T>, textOf: (record: T) => string) =>
      [...records]
        .map(record => ({record, match: matches(textOf(record))}))
        .filter(({match}) => match > 0)
        .sort(byMost(({match}) => match))
        .slice(0, numberIn(query.limit, 20))
        .map(({record}) => record);
    return {
      shows: best(world.shows.values(), ({title}) => title).map(show => showRecord(world, show, viewer)),
      movies: best(world.movies.values(), ({title}) => title).map(movie => foundMovie(movie, viewer)),
      users: best(world.members.values(), ({login}) => login).map(member => shortMember(world, member)),
    };
  },
  'GET search/shows': call => {
    const viewer = viewerOf(call);
    const {total, page} = searched(call, [...call.world.shows.values()], SHOWS, viewer);
    return {total, shows: page.map(show => showRecord(call.world, show, viewer))};
  },
  'GET search/movies': call => {
    const viewer = viewerOf(call);
    const {total, page} = searched(call, [...call.world.movies.values()], MOVIES, viewer);
    return {total, movies: page.map(movie => foundMovie(movie, viewer))};
  },
};

/** Filters and orders, by the names of the parameters and of their values. */
interface Kind<T> {
  textsOf: (title: T) => (string | undefined)[];
  /** Whether a title has one of the values that were chosen. */
  filters: Record<string, (title: T, value: string, viewer: Account | undefined, now: number) => boolean>;
  /** The highest first. */
  ranks: Record<string, (title: T) => number>;
}

function searched<T extends StoredShow | StoredMovie>(
  {world, query}: Call,
  titles: T[],
  {textsOf, filters, ranks}: Kind<T>,
  viewer?: Account,
) {
  // Goes through the table, not the query, so a parameter without a filter has no effect.
  const chosen = Object.entries(filters).map(([name, filter]) => ({filter, values: listIn(query[name])}));
  const now = world.now();
  const matches = query.text ? matcher(query.text) : () => 1;
  // Values of one filter are alternatives, but different filters must all agree: two genres and
  // one year keep the titles of that year with either genre. A filter without values lets
  // everything pass.
  const found = titles.filter(
    title =>
      textsOf(title).some(text => text && matches(text) > 0) &&
      chosen.every(
        ({filter, values}) => values.length === 0 || values.some(value => filter(title, value, viewer, now)),
      ),
  );
  // An unknown or missing `tri` ranks by followers. The highest rank comes first, which is why the
  // ascending orders in the tables negate their value.
  const rank = ranks[query.tri ?? ''] ?? (({facts}: T) => Number(facts.followers));
  // Sorting in place leaves the caller's array alone, as `filter` has made a new one.
  found.sort(query.tri === 'nom' ? (one, other) => one.title.localeCompare(other.title) : byMost(rank));
  return {total: found.length, page: sliceOf(found, numberIn(query.offset, 0), numberIn(query.limit, 50))};
}

/**
 * Translates the values of `diffusions`; `semaine` is not among them because it is decided by the
 * dates of episodes.
 */
const STATUSES: Record<string, string> = {
  encours: 'Continuing',
  fini: 'Ended',
  annule: 'Canceled',
  pilote: 'Pilot',
  enproduction: 'In Production',
  planifie: 'Planned',
};

const SHOWS: Kind<StoredShow> = {
  textsOf: ({title, facts}) => [title, facts.original_title],
  filters: {
    svods: ({platformIds}, id) => platformIds.svods.includes(Number(id)),
    genres: ({facts}, genre) => facts.genres?.[genre] !== undefined,
    // `semaine` is a window of seven days around now: 3.5 days back and 3.5 ahead.
    diffusions: ({facts, episodes}, name, _, now) =>
      name === 'semaine'
        ? episodes.some(({airs}) => Math.abs(airs - now) < 3.5 * DAY)
        : facts.status === STATUSES[name],
    creations: ({facts}, year) => String(facts.creation) === year,
    chaines: ({facts}, name) => facts.network?.toLowerCase() === name.toLowerCase(),
    duration: ({facts}, range) => {
      // "20-40" gives 20 to 40, both included; "60" alone means 60 or more.
      const [least = 0, most = Number.POSITIVE_INFINITY] = range.split('-').map(Number);
      return Number(facts.length) >= least && Number(facts.length) <= most;
    },
    pays: ({country}, code) => country === code,
    // `mine` keeps the shows the viewer has, any other value the rest. Without a viewer no show
    // counts as held.
    autres: ({id}, name, viewer) => (viewer?.shows.has(id) ?? false) === (name === 'mine'),
  },
  ranks: {
    note: ({facts}) => facts.notes?.mean ?? 0,
    id: ({id}) => id,
    'release-asc': show => -startOf(show),
    'release-desc': startOf,
  },
};

const MOVIES: Kind<StoredMovie> = {
  textsOf: ({title, facts}) => [title, facts.other_title?.title],
  filters: {
    svods: ({platformIds}, id) => platformIds.includes(Number(id)),
    // A movie lists the values of `GENRES`, so the key from the query is translated first; a show
    // has the keys themselves.
    genres: ({facts}, genre) => facts.genres?.includes(GENRES[genre as Genre]) ?? false,
    diffusions: ({released, platformIds}, name, _, now) => {
      const isOut = released > 0 && released <= now;
      if (name === 'none') return !isOut;
      // Among released movies, `vente` keeps those on at least one platform, and any other value
      // those on none.
      return isOut && platformIds.length > 0 === (name === 'vente');
    },
    releases: ({facts}, year) => facts.release_date?.startsWith(year) ?? false,
    casting: ({cast}, name) =>
      cast.some(({actor}) => actor.toLowerCase() === name.replace('_', ' ').toLowerCase()),
    autres: ({id}, name, viewer) => {
      // A movie without a state counts as -1. So `new` wants -1, `seen` wants 1, `unseen` takes
      // all but 1, including -1, and any other name wants 0.
      const state = viewer?.movies.get(id)?.state ?? -1;
      if (name === 'new') return state === -1;
      return name === 'unseen' ? state !== 1 : state === (name === 'seen' ? 1 : 0);
    },
  },
  ranks: {
    note: ({facts}) => facts.notes?.mean ?? 0,
    ajout: ({id}) => id,
    'release-asc': ({released}) => -released,
    'release-desc': ({released}) => released,
  },
};
