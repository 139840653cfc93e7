import type {FilterSections} from '#/app/services/storage/filters';
import {ApiSdk} from '#/sdk';
import type {MovieState} from '#/sdk/movies/types';
import {AppStore} from '.';
import {handle} from './handle';
import type {PerShow} from './slices/episodesToWatch';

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
const perShow: Record<FilterSections['episodes']['FILTER_EPISODES_LIMIT'], PerShow> = {
  FILTER_EPISODES_LIMIT_ONE: 1,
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

// Settings saved by another version may have unknown values, hence the defaults below.

/** How many episodes to watch the member wants to see of each show. */
export const getEpisodesPerShow = () =>
  perShow[AppStore.getState().filters.episodes.FILTER_EPISODES_LIMIT] ?? 1;

// Requests of several screens. They resolve with the action, or with nothing after a failure.

/** The episodes to watch, in the member's order. */
export function fetchEpisodesToSee({page = 1, showsLimit = 20} = {}) {
  const {filters, episodesList} = AppStore.getState();
  const limit = getEpisodesPerShow();
  const fetch = handle('shows').doFetchEpisodesList;
  return fetch({
    page,
    showsLimit,
    released: 1,
    specials: true,
    subtitles: 'all',
    limit: limit === 1 ? 'season' : limit,
    order: episodesOrders[filters.episodes.FILTER_EPISODES_ORDER] ?? 'smart',
    since: episodesList.lastRefreshDate || undefined,
  });
}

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
  const order = moviesOrders[AppStore.getState().filters.movies.FILTER_MOVIE_ORDER] ?? 'added';
  const joined = (list?: string[]) => (list?.length ? list.join(',') : undefined);
  return handle('movies').doFetchMemberMovies({
    ...rest,
    start,
    limit,
    order,
    released,
    tags: joined(tags),
    excluded_tags: joined(excludedTags),
  });
}

/** Reads the signed-in member, with the counters of what is left to watch. */
export const updateUserInfos = () =>
  handle('members').doFetchUser({summary: true, memberId: ApiSdk.user.userId ?? undefined});

const newestFirst = {all: true, sort: 'desc'};

export const fetchNotifications = (number?: number) =>
  handle('members').doFetchMemberNotifications({...newestFirst, number});
export const clearNotifications = () => handle('members').doClearMemberNotifications();

/** Replaces the notifications once the new ones are here, since some may have been read elsewhere. */
export async function reloadNotifications(number?: number) {
  const fetched = await fetchNotifications(number);
  if (!fetched) return;
  void clearNotifications();
  return AppStore.dispatch(fetched);
}

export const markAllNotifications = () =>
  handle('members').doMarkAllNotificationsAsRead({...newestFirst, number: 50});
