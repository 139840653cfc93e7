import {createSelector} from 'reselect';
import {keyValue} from '#/app/platform/keyValue';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {AppStorage, writeLater} from '#/app/services/storage';
import type {Post} from '#/sdk/blog/types';
import {type ById, pluckIds, withRecords} from '#/sdk/core/records';
import {list, map} from '#/sdk/core/schema';
import {isSameList} from '#/sdk/core/select';
import type {Notification} from '#/sdk/members/types';
import type {Movie} from '#/sdk/movies/types';
import type {PlatformOffer, Show} from '#/sdk/shows/types';
import {getMoviesToWatch, MOVIES_PER_PAGE} from './slices/moviesToWatch';
import type {RootState} from './state';

const KEY = 'persist:root';

/** A profile shows a row of each, and of each title no more than this. */
const posters = <T extends Show | Movie>(lists: ById<T[]>) =>
  Object.fromEntries(Object.entries(ofEachMember(12)(lists)).map(([id, list]) => [id, list.map(asPoster)]));

function asPoster({id, title, poster, user, ...record}: Show | Movie) {
  const images = 'images' in record && record.images;
  return {
    id,
    title,
    poster,
    ...(images && {images: {poster: images.poster}}),
    ...(user && {user: {status: user.status}}),
  };
}

/** The part of a show's record that a card needs. The platforms of all countries would make it ten times as long. */
export const asCard = (
  {id, title, poster, images, in_account, platforms}: Show,
  platform: PlatformOffer | undefined = platforms?.svods[0],
): Show => ({
  id,
  title,
  poster: poster ?? images?.poster,
  in_account,
  platforms: {svods: platform ? [platform] : [], vod: [], forced: []},
});
/** What a card of an article needs. */
export const asPostCard = ({content, 'jetpack-related-posts': related, ...card}: Post): Post => card;

const cards = (shows: Show[] = []) => shows.slice(0, 50).map(show => asCard(show));

/** The first movies to watch, as long as none of them changes. Their records have no other place on the device. */
const getKeptMovies = createSelector(
  [getMoviesToWatch, ({movies}: RootState) => movies],
  (ids, movies) => ids?.slice(0, MOVIES_PER_PAGE).map(id => movies[id]),
  {memoizeOptions: {resultEqualityCheck: isSameList}},
);

/** The slices that the first render needs before the service has answered, each cut to a limit. */
const persisted = {
  visited: whole,
  memberFavorites: ({latest, memberFavoriteShows, memberFavoriteMovies}) => ({
    latest,
    memberFavoriteShows: posters(memberFavoriteShows),
    memberFavoriteMovies: posters(memberFavoriteMovies),
  }),
  memberHistory: ({latest, shows, movies}) => ({latest, shows: posters(shows), movies: posters(movies)}),
  blogCategories: newest(100),
  homeBanners: whole,
  homeBlocks: newest(50),
  homePopular: cards,
  homePopularPlatform: platforms =>
    Object.fromEntries(Object.entries(platforms).map(([id, shows]) => [id, cards(shows)])),
  homeReco: ({shows}) => ({shows: cards(shows)}),
  homeTop: cards,
  homeTrailers: trailers =>
    trailers.slice(0, 50).map(({show, ...trailer}) => ({...trailer, show: show && asCard(show)})),
  membersNotifications: ofEachMember(50),
  planningCalendar: ofEachMember(60),
  moviesToWatch: ({order}, state) => ({order, movies: getKeptMovies(state)}),
} satisfies {[K in keyof RootState]?: (slice: RootState[K], state: RootState) => unknown};

/** What a slice's entry is made of: it is written when that changes. */
const sourceOf = (state: RootState, name: Name) =>
  name === 'moviesToWatch' ? getKeptMovies(state) : state[name];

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

/** The letters that a slice may have. One that is longer is left out alone, and the whole entry stays below 2 MB. */
const MOST = 80_000;

/** Each slice is JSON text of its own, so that a change doesn't serialise the others again. */
type Entry = Partial<Record<Name, string>>;

function parse(text: string | null | undefined): unknown {
  try {
    return JSON.parse(text ?? 'null');
  } catch {
    return null;
  }
}

/** A backup brings the lists of a member who isn't signed in on this phone, with their record. */
const isOfAnother = () =>
  AppStorage.accounts.get() === null && keyValue.keys().some(key => key.startsWith('@TL_STORAGE_USER_INFOS'));

function readEntry(): Entry {
  const kept = (parse(keyValue.get(KEY)) ?? {}) as Entry;
  return isOfAnother() ? {visited: kept.visited} : kept;
}

/** As it lies on the device, or will once the changes are written. */
let entry: Entry = {};

/**
 * The initial state with the slices of the last run. Slices may be missing or damaged. After an update, only the
 * dialogs seen and the movies to watch are restored, since other records may have another shape: they go for good.
 */
export function restore(initial: RootState): RootState {
  const {visited, moviesToWatch, ...records} = readEntry();
  const isUpdated =
    AppStorage.cacheOutdated.get() || AppStorage.lastVersionStored.get() !== DeviceConfig.getVersion();
  const slices: Entry = isUpdated ? {visited} : {visited, ...records};
  entry = {...slices, moviesToWatch};
  if (isUpdated) keyValue.set(KEY, JSON.stringify(entry));
  const state: Record<string, unknown> = {...initial};
  for (const name of names) {
    const slice = parse(slices[name]);
    if (Array.isArray(initial[name]))
      state[name] = Array.isArray(slice) ? slice.filter(Boolean) : initial[name];
    else if (typeof slice === 'object' && !Array.isArray(slice)) state[name] = {...initial[name], ...slice};
  }
  state.membersNotifications = usableNotifications(state.membersNotifications);
  return withMoviesToWatch(state as unknown as RootState, parse(moviesToWatch));
}

/** The tab bar counts them, and a damaged one would take the whole app down. */
const usableNotifications = map(
  list(entry => ((entry as Notification | null)?.id ? (entry as Notification) : undefined))(),
)({});

function withMoviesToWatch(state: RootState, entry: unknown): RootState {
  const {movies: kept, order = ''} = (entry ?? {}) as {movies?: unknown; order?: string};
  if (!Array.isArray(kept)) return state;
  const movies = kept.filter((movie): movie is Movie => Boolean(movie?.id));
  return {
    ...state,
    movies: withRecords(state.movies, movies),
    moviesToWatch: {...state.moviesToWatch, ids: pluckIds(movies), order},
  };
}

/** Writes changed slices, after two seconds without another change. */
export function persist(store: {getState(): RootState; subscribe(listener: () => void): unknown}) {
  let written = store.getState();
  let seen = written;

  const hasChanged = (state: RootState, since: RootState) =>
    state !== since && names.some(name => sourceOf(state, name) !== sourceOf(since, name));
  const writeSoon = writeLater(() => {
    const state = store.getState();
    if (!hasChanged(state, written)) return;
    for (const name of names) {
      if (sourceOf(state, name) === sourceOf(written, name)) continue;
      const bounded = persisted[name] as (slice: unknown, state: RootState) => unknown;
      const text = JSON.stringify(bounded(state[name], state));
      entry[name] = text.length <= MOST ? text : undefined;
    }
    written = state;
    keyValue.set(KEY, JSON.stringify(entry));
  }, 2000);
  store.subscribe(() => {
    const state = store.getState();
    if (hasChanged(state, seen)) writeSoon();
    seen = state;
  });
  return {
    /** Deletes all but `visited`. Other slices are written again when they change. */
    empty() {
      written = store.getState();
      entry = {visited: JSON.stringify(written.visited)};
      keyValue.set(KEY, JSON.stringify(entry));
    },
  };
}
