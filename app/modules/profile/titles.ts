import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {fetchMoviesToSee} from '#/app/store/reloads';
import {isWindowWide} from '#/app/theme/layout';
import type {Movie, MovieState} from '#/sdk/movies/types';
import type {Show} from '#/sdk/shows/types';
import {onlyBegun} from '../shows/watched';

export interface TitlesOf {
  userId: number;
  isMainUser: boolean;
  type: 'shows' | 'movies';
}

/** What a poster is made of, of either kind. */
export type Title = Pick<Show, 'id' | 'title' | 'images' | 'poster'> & {user?: {status?: number} | null};

type Titles = (Show | Movie)[] | undefined;

/** One more than the widest row shows, to know whether there are others. */
const most = () => (isWindowWide() ? 7 : 4);

// Each resolves with nothing after a failure, which changes nothing that is kept.

/** Fetches what the member watched last. */
export async function fetchLast(of: TitlesOf): Promise<Titles> {
  const {userId, type} = of;
  if (type === 'movies') {
    const movies = await fetchMovies(of, 1);
    if (movies) void AppStore.dispatch({type: 'SAVE_MEMBER_HISTORY_MOVIES', payload: {userId, movies}});
    return movies;
  }
  const followed = await fetchShows(userId, {summary: 0, limit: most(), order: 'last_seen'});
  const shows = followed && onlyBegun(followed, of.isMainUser);
  if (shows) void AppStore.dispatch({type: 'SAVE_MEMBER_HISTORY_SHOWS', payload: {userId, shows}});
  return shows;
}

/** Fetches all that the member follows. The signed-in member's are kept for the next start. */
export async function fetchAll(of: TitlesOf): Promise<Titles> {
  const {userId, isMainUser, type} = of;
  const titles = await (type === 'movies' ? fetchMovies(of, 0) : fetchFollowed(userId));
  if (titles && isMainUser) AppStorage.memberAllItems.set(type, titles);
  return titles;
}

/** Shows that the member hasn't begun, then those under way, and those of which more will come. */
async function fetchFollowed(userId: number) {
  const wanted = most();
  const shows: Show[] = [];
  for (const status of ['not_started', 'current', 'active']) {
    const limit = wanted - shows.length;
    if (limit === 0) break;
    const summary = status === 'not_started' ? 1 : 0;
    const found = await fetchShows(userId, {summary, limit, order: 'last_added', status});
    if (!found) return;
    shows.push(...found);
  }
  return shows;
}

export async function fetchFavorites({userId, type}: TitlesOf): Promise<Titles> {
  const limit = isWindowWide() ? 6 : 3;
  if (type === 'movies') {
    const answer = await handle('movies').doFetchFavoriteMovies({memberId: userId, limit, start: 0});
    const movies = answer?.payload.movies;
    if (movies) void AppStore.dispatch({type: 'SAVE_MEMBER_FAVORITE_MOVIES', payload: {userId, movies}});
    return movies;
  }
  const answer = await handle('shows').doFetchFavoriteShows({memberId: userId, limit, offset: 0});
  const shows = answer?.payload.shows;
  if (shows) void AppStore.dispatch({type: 'SAVE_MEMBER_FAVORITE_SHOWS', payload: {userId, shows}});
  return shows;
}

type ShowsWish = Parameters<ReturnType<typeof handle<'shows'>>['doFetchMemberShows']>[0];

async function fetchShows(memberId: number, wish: ShowsWish) {
  const answer = await handle('shows').doFetchMemberShows({memberId, offset: 0, ...wish});
  return answer?.payload.shows;
}

/** The signed-in member's come in their own order. */
async function fetchMovies({userId, isMainUser}: TitlesOf, state: MovieState) {
  const wish = {state, start: 0, limit: most(), released: 1};
  const answer = await (isMainUser
    ? fetchMoviesToSee({...wish, summary: state === 0 ? 1 : 0})
    : handle('movies').doFetchMemberMovies({...wish, memberId: userId, summary: 1, order: 'added'}));
  return answer?.payload.movies;
}
