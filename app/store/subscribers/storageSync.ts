import {AppStorage} from '#/app/services/storage';
import {ApiSdk} from '#/sdk';
import type {ById} from '#/sdk/core/records';
import type {Movie} from '#/sdk/movies/types';
import {getDiscoverPlatformsShows} from '#/sdk/shows/selectors';
import {getFeedTimeline} from '#/sdk/timelines/selectors';
import {AppStore, type RootState} from '..';
import {onAction} from '../onAction';
import type {Payloads} from '../payloads';
import {byFollowers, orderUserFavoritesMovies, orderUserFavoritesShows} from '../selectors/favorites';
import {getReadNotifications} from '../selectors/notifications';

const EVENTS_KEPT = 15;
/** For all other lists: enough for the first render, and small enough for the storage. */
const KEPT = 100;

const saveUserInfos = ({user}: RootState) => AppStorage.setUserInfos(user.data);

function mostFollowed(movies: ById<Movie> | null): ById<Movie> {
  const kept = Object.values(movies ?? {})
    .sort(byFollowers)
    .slice(0, KEPT);
  return Object.fromEntries(kept.map(movie => [movie.id, movie]));
}
const saveMovies = ({movies}: RootState) => AppStorage.setMovies(mostFollowed(movies.data));

/** What is saved after which action, to be shown at the next start. */
const saves: {[T in keyof Payloads]?: (state: RootState) => void} = {
  FETCH_USER: saveUserInfos,
  USER_UPDATE_OPTION_FULFILLED: saveUserInfos,
  USER_MEMBER_LOCALE_FULFILLED: saveUserInfos,
  FETCH_NOTIFICATIONS_LIST: state => AppStorage.setNotifications(getReadNotifications(state).slice(0, KEPT)),

  ADD_MOVIE_FULFILLED: saveMovies,
  ADD_MOVIE_WATCHED_FULFILLED: saveMovies,
  DELETE_MOVIE_WATCHED_FULFILLED: saveMovies,
  DELETE_MOVIE_FULFILLED: saveMovies,
  FETCH_POPULAR_MOVIES_FULFILLED: ({movies}) => AppStorage.setPopularMovies(mostFollowed(movies.popularData)),
  FETCH_UPCOMING_MOVIES_FULFILLED: ({movies}) =>
    AppStorage.setUpcomingMovies(mostFollowed(movies.upcomingData)),

  FETCH_DISCOVER_SHOWS_PLATFORMS: state =>
    AppStorage.setDiscoverShows(getDiscoverPlatformsShows(state).slice(0, KEPT)),
  FETCH_FEED_TIMELINE: state =>
    AppStorage.setTimelineEvents((getFeedTimeline(state) ?? []).slice(0, EVENTS_KEPT)),
  FETCH_FAVORITE_SHOWS: state => {
    const {userId} = ApiSdk.user;
    if (userId === null) return;
    AppStorage.setFavoriteShows(userId, orderUserFavoritesShows(state, userId).slice(0, KEPT));
  },
  FETCH_MEMBER_FAVORITE_MOVIES: state => AppStorage.setFavoriteMovies(orderUserFavoritesMovies(state)),
};

const isKnown = ({user, accounts}: RootState) => Boolean(user.token && accounts[user.token]);

/** Saves to the device what the next start shows. For visitors, only the progress of the onboarding. */
export function StorageSyncSubscriber() {
  for (const type of ['USER_LOGIN_FULFILLED', 'USER_SIGNUP_FULFILLED', 'ADD_ACCOUNT'] as const) {
    onAction(type, () => AppStorage.setAccounts(AppStore.getState().accounts));
  }
  onAction('ONBOARDING_STARTED', isStarted => AppStorage.setOnboardingStarted(isStarted));
  onAction('ONBOARDING_COMPLETED', isCompleted => AppStorage.setOnboardingCompleted(isCompleted));
  for (const [type, save] of Object.entries(saves)) {
    onAction(type as keyof Payloads, () => {
      const state = AppStore.getState();
      if (isKnown(state)) save(state);
    });
  }

  let {filters} = AppStore.getState();
  AppStore.subscribe(() => {
    const state = AppStore.getState();
    if (state.filters === filters) return;
    // The defaults must not overwrite stored settings that haven't been read yet.
    const wereRead = filters.initialized;
    filters = state.filters;
    if (wereRead && isKnown(state)) AppStorage.setFilters(filters);
  });
}
