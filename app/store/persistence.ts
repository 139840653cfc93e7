import {keyValue} from '#/app/platform/keyValue';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {AppStorage} from '#/app/services/storage';
import type {ById} from '#/sdk/core/records';
import {MOVIES_PER_PAGE, withoutGone} from './slices/moviesToWatch';
import type {RootState} from './state';

const KEY = 'persist:root';

/** A profile shows a row of each. */
const posters = ofEachMember(12);

/** The slices that the first render needs before the service has answered, each cut to a limit. */
const persisted = {
  visited: whole,
  memberFavorites: ({latest, memberFavoriteShows, memberFavoriteMovies}) => ({
    latest,
    memberFavoriteShows: posters(memberFavoriteShows),
    memberFavoriteMovies: posters(memberFavoriteMovies),
  }),
  memberHistory: ({latest, shows, movies}) => ({latest, shows: posters(shows), movies: posters(movies)}),
  homeArticles: newest(50),
  homeBlocks: newest(50),
  homePopular: newest(50),
  homeReco: reco => ({...reco, shows: reco.shows?.slice(0, 50)}),
  homeTop: newest(50),
  homeTrailers: newest(50),
  blogFeaturedPosts: newest(50),
  membersNotifications: ofEachMember(50),
  planningCalendar: ofEachMember(60),
  planningTimeline: ofEachMember(60),
  // `gone` and `isComplete` are only true until the next start.
  moviesToWatch: ({movies, gone}) => ({
    movies: movies && withoutGone(movies, gone).slice(0, MOVIES_PER_PAGE),
  }),
} satisfies {[K in keyof RootState]?: (slice: RootState[K]) => unknown};

function newest(count: number) {
  return <T>(list: T[]) => list.slice(0, count);
}
function ofEachMember(count: number) {
  return <T>(lists: ById<T[]>) =>
    Object.fromEntries(Object.entries(lists).map(([id, list]) => [id, list.slice(0, count)]));
}
function whole<T>(slice: T): T {
  return slice;
}

type Name = keyof typeof persisted;
const names = Object.keys(persisted) as Name[];

/** Each slice is JSON text of its own, so that a change doesn't serialise the others again. */
type Entry = Partial<Record<Name, string>>;

function parse(text: string | null | undefined): unknown {
  try {
    return JSON.parse(text ?? 'null');
  } catch {
    return null;
  }
}
const readEntry = () => (parse(keyValue.get(KEY)) ?? {}) as Entry;

/**
 * The initial state with the slices of the last run. Slices may be missing or damaged. After an update, only the
 * dialogs seen are restored, since records may have another shape.
 */
export function restore(initial: RootState): RootState {
  const {visited, ...records} = readEntry();
  const isUpdated = AppStorage.getLastVersionStored() !== DeviceConfig.getVersion();
  const entry: Entry = isUpdated ? {visited} : {visited, ...records};
  const state: Record<string, unknown> = {...initial};
  for (const name of names) {
    const kept = parse(entry[name]);
    if (Array.isArray(initial[name])) state[name] = Array.isArray(kept) ? kept : initial[name];
    else if (typeof kept === 'object' && !Array.isArray(kept)) state[name] = {...initial[name], ...kept};
  }
  return state as unknown as RootState;
}

export interface Persistor {
  /** Writes pending changes at once, before a restart. */
  flush(): void;
  /** Deletes all but `visited`. Other slices are written again when they change. */
  empty(): void;
}

/** Writes changed slices, half a second after the first of several changes. */
export function persist(store: {getState(): RootState; subscribe(listener: () => void): unknown}): Persistor {
  let entry = readEntry();
  let written = store.getState();
  let timer: ReturnType<typeof setTimeout> | undefined;

  const isDue = () => {
    const state = store.getState();
    return names.some(name => state[name] !== written[name]);
  };
  const flush = () => {
    clearTimeout(timer);
    timer = undefined;
    if (!isDue()) return;
    const state = store.getState();
    for (const name of names) {
      if (state[name] === written[name]) continue;
      const bounded = persisted[name] as (slice: unknown) => unknown;
      entry[name] = JSON.stringify(bounded(state[name]));
    }
    written = state;
    keyValue.set(KEY, JSON.stringify(entry));
  };
  store.subscribe(() => {
    if (!timer && isDue()) timer = setTimeout(flush, 500);
  });
  return {
    flush,
    empty() {
      flush();
      entry = {visited: entry.visited};
      keyValue.set(KEY, JSON.stringify(entry));
    },
  };
}
