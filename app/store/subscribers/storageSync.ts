import {AppStorage} from '#/app/services/storage';
import {ApiSdk, getSelector} from '#/sdk';
import type {ById} from '#/sdk/core/records';
import type {Movie} from '#/sdk/movies/types';
import {onAction} from '../onAction';
import type {Payloads} from '../payloads';
import {byFollowers, orderUserFavoritesMovies, orderUserFavoritesShows} from '../selectors/favorites';
import {getReadNotifications} from '../selectors/notifications';
import {getDiscoverPlatformsShows} from '../selectors/shows';
import type {RootState} from '../state';

const EVENTS_KEPT = 15;
/** Of any other list. The first drawing needs no more, and an entry too large would cost the account all of them. */
const KEPT = 100;

const saveUserInfos = ({user}: RootState) => AppStorage.setUserInfos(user.data);

function mostFollowed(movies: ById<Movie> | null): ById<Movie> {
  const kept = Object.values(movies ?? {})
    .sort(byFollowers)
    .slice(0, KEPT);
  return Object.fromEntries(kept.map(movie => [movie.id, movie]));
}
const saveMovies = ({movies}: RootState) => AppStorage.setMovies(mostFollowed(movies.data));

/** What the signed-in account keeps after which action, for the next start to show at once. */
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
    AppStorage.setTimelineEvents(
      (getSelector('timelines', 'getFeedTimeline')(state) ?? []).slice(0, EVENTS_KEPT),
    ),
  FETCH_FAVORITE_SHOWS: state => {
    const {userId} = ApiSdk.user;
    if (userId === null) return;
    AppStorage.setFavoriteShows(userId, orderUserFavoritesShows(state, userId).slice(0, KEPT));
  },
  FETCH_MEMBER_FAVORITE_MOVIES: state => AppStorage.setFavoriteMovies(orderUserFavoritesMovies(state)),
};

const isKnown = ({user, accounts}: RootState) => Boolean(user.token && accounts[user.token]);

/** Attached once at start. While nobody is signed in, only how far the onboarding came is kept. */
export function StorageSyncSubscriber(store: {getState(): RootState; subscribe(listener: () => void): void}) {
  for (const type of ['USER_LOGIN_FULFILLED', 'USER_SIGNUP_FULFILLED', 'ADD_ACCOUNT'] as const) {
    onAction(type, () => AppStorage.setAccounts(store.getState().accounts));
  }
  onAction('ONBOARDING_STARTED', isStarted => AppStorage.setOnboardingStarted(isStarted));
  onAction('ONBOARDING_COMPLETED', isCompleted => AppStorage.setOnboardingCompleted(isCompleted));
  for (const [type, save] of Object.entries(saves)) {
    onAction(type as keyof Payloads, () => {
      const state = store.getState();
      if (isKnown(state)) save(state);
    });
  }

  let {filters} = store.getState();
  store.subscribe(() => {
    const state = store.getState();
    if (state.filters === filters) return;
    // Until they have been read, what is kept must not give way to the defaults.
    const wereRead = filters.initialized;
    filters = state.filters;
    if (wereRead && isKnown(state)) AppStorage.setFilters(filters);
  });
}
