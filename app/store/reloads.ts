import {AppStorage} from '#/app/services/storage';
import type {FilterSections} from '#/app/services/storage/filters';
import {ApiSdk} from '#/sdk';
import type {MovieState} from '#/sdk/movies/types';
import {AppStore, type RootState} from '.';
import {handle} from './handle';
import {getGoneShows, SHOWS_PER_PAGE} from './slices/episodesToWatch';
import {MOVIES_PER_PAGE} from './slices/moviesToWatch';

/** The service's names for the orders. */
const episodesOrders: Record<FilterSections['episodes']['FILTER_EPISODES_ORDER'], string> = {
  FILTER_EPISODES_SMART: 'smart',
  FILTER_EPISODES_ACCOUNT: 'account',
  FILTER_EPISODES_ALPHA: 'alpha',
  FILTER_EPISODES_REVERSED_ALPHA: '-alpha',
  FILTER_EPISODES_RECENT_DATE: '-date',
  FILTER_EPISODES_OLD_DATE: 'date',
  FILTER_EPISODES_MORE_PROGRESS: '-progress',
  FILTER_EPISODES_LESS_PROGRESS: 'progress',
  FILTER_EPISODES_MORE_EPISODES: '-remaining',
  FILTER_EPISODES_LESS_EPISODES: 'remaining',
  FILTER_EPISODES_PREFERED_ONES: 'rating',
  FILTER_EPISODES_SVOD: 'svod',
};
const limits: Record<FilterSections['episodes']['FILTER_EPISODES_LIMIT'], 'season' | 3 | 5> = {
  FILTER_EPISODES_LIMIT_ONE: 'season',
  FILTER_EPISODES_LIMIT_THREE: 3,
  FILTER_EPISODES_LIMIT_FIVE: 5,
};
/** Unlike episodes, "release" has the newest movie first. */
const moviesOrders: Record<FilterSections['movies']['FILTER_MOVIE_ORDER'], string> = {
  FILTER_MOVIE_ADDED: 'added',
  FILTER_MOVIE_REVERSED_ADDED: '-added',
  FILTER_MOVIE_ALPHA: 'alpha',
  FILTER_MOVIE_REVERSED_ALPHA: '-alpha',
  FILTER_MOVIE_RECENT_RELEASE: 'release',
  FILTER_MOVIE_OLD_RELEASE: '-release',
  FILTER_MOVIE_MORE_LENGTH: 'length',
  FILTER_MOVIE_LESS_LENGTH: '-length',
  FILTER_MOVIE_SVOD: 'svod',
};

// What the member wants to see, for the service. Settings of another version may have unknown values.

export const getEpisodesOrder = ({filters: {episodes}}: RootState) => ({
  limit: limits[episodes.FILTER_EPISODES_LIMIT] ?? 'season',
  order: episodesOrders[episodes.FILTER_EPISODES_ORDER] ?? 'smart',
});
export const getMoviesOrder = ({filters: {movies}}: RootState) =>
  moviesOrders[movies.FILTER_MOVIE_ORDER] ?? 'added';

// Requests of several screens. They resolve with the action, or with nothing after a failure.

/** The episodes to watch, in the member's order. Whoever asks, the list shows them. */
export async function fetchEpisodesToSee(page = 1) {
  const state = AppStore.getState();
  const answer = await handle('shows').doFetchEpisodesList({
    ...getEpisodesOrder(state),
    page,
    showsLimit: SHOWS_PER_PAGE,
    released: 1,
    specials: true,
    subtitles: 'all',
    since: state.episodesToWatch.newSince || undefined,
  });
  const listed = answer?.payload.shows.map(({id}) => id) ?? [];
  const showIds = getGoneShows(AppStore.getState()).filter(id => !listed.includes(id));
  if (answer && showIds.length > 0) {
    void AppStore.dispatch({type: 'GONE_SHOWS_LEFT_OUT', payload: {showIds}});
  }
  return answer;
}

/** Tells the banner over the list how many episodes the member could rate. */
export async function countUnratedEpisodes() {
  const answer = await handle('shows').doFetchUnratedEpisodes({date: 'all', nbpp: 100, page: 1});
  if (!answer) return;
  const {episodes} = answer.payload;
  const total = episodes.length > 0 ? answer.payload.total : 0;
  AppStorage.unratedEpisodes.set({total, day: new Date().toDateString()});
  void AppStore.dispatch({type: 'UNRATED_EPISODES_COUNTED', payload: {total}});
}

/** The last count. It holds for a day, until a mark or a rating. */
export function getUnratedCount(): number | undefined {
  const kept = AppStorage.unratedEpisodes.get();
  return kept?.day === new Date().toDateString() ? kept.total : undefined;
}

/** Tells the banner the last count, or counts anew. */
export function recallUnratedEpisodes() {
  const total = getUnratedCount();
  if (total === undefined) return countUnratedEpisodes();
  return AppStore.dispatch({type: 'UNRATED_EPISODES_COUNTED', payload: {total}});
}

/** The first shows that the member could rate, with how many there are. */
export const fetchUnratedShows = () => handle('shows').doFetchUnratedShows({date: 'all', nbpp: 10, page: 1});

interface MoviesToSee {
  /** 0 are those to watch. */
  state: MovieState;
  start?: number;
  limit?: number;
  released?: number;
  summary?: 0 | 1;
  tags?: string[];
  excludedTags?: string[];
}

/** The member's movies, in the member's order. */
export function fetchMoviesToSee({
  start = 0,
  limit = 21,
  released = 2,
  tags,
  excludedTags,
  ...rest
}: MoviesToSee) {
  const joined = (list?: string[]) => (list?.length ? list.join(',') : undefined);
  return handle('movies').doFetchMemberMovies({
    ...rest,
    start,
    limit,
    order: getMoviesOrder(AppStore.getState()),
    released,
    tags: joined(tags),
    excluded_tags: joined(excludedTags),
  });
}

/** The movies to watch that are out. Whoever asks, the list shows them. */
export const fetchMoviesToWatch = (page = 1) =>
  fetchMoviesToSee({
    state: 0,
    start: (page - 1) * MOVIES_PER_PAGE,
    limit: MOVIES_PER_PAGE,
    released: 1,
  });

/** Reads the signed-in member, with the counters of what is left to watch. */
export const updateUserInfos = () =>
  handle('members').doFetchUser({summary: true, memberId: ApiSdk.user.userId ?? undefined});

const newestFirst = {all: true, sort: 'desc'};

export const reloadNotifications = (number?: number) =>
  handle('members').doFetchMemberNotifications({...newestFirst, number});

export const markAllNotifications = () =>
  handle('members').doMarkAllNotificationsAsRead({...newestFirst, number: 50});
