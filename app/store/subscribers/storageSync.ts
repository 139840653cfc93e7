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

/** An update empties the cache before the settings are read: what is kept must not give way to the defaults. */
function saveFilters({filters}: RootState) {
  if (filters.initialized) AppStorage.setFilters(filters);
}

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
  FILTER_SHOW_ADD: saveFilters,
  FILTER_SHOW_REMOVE: saveFilters,
  FILTER_SHOW_ORDER: saveFilters,
  FILTER_SHOW_TAGS_INCLUDED: saveFilters,
  FILTER_SHOW_TAGS_EXCLUDED: saveFilters,
  FILTER_MOVIE_ADD: saveFilters,
  FILTER_MOVIE_REMOVE: saveFilters,
  FILTER_MOVIE_ORDER: saveFilters,
  FILTER_MOVIE_TAGS_INCLUDED: saveFilters,
  FILTER_MOVIE_TAGS_EXCLUDED: saveFilters,
  FILTER_TAGS_RESET: saveFilters,
  FILTER_EPISODES_ORDER: saveFilters,
  FILTER_EPISODES_LIMIT: saveFilters,
  FILTER_EPISODES_SORT_ORDER: saveFilters,
  FILTER_SEASON_ORDER: saveFilters,
  FILTER_COMMENTS_ORDER: saveFilters,
  FILTER_AGENDA_ORDER: saveFilters,
  FILTER_PROFILE_ADD: saveFilters,
  FILTER_PROFILE_REMOVE: saveFilters,
  FILTER_PROFILE_ENABLED_PUSH_FULFILLED: saveFilters,
  FILTER_PROFILE_DISABLED_PUSH_FULFILLED: saveFilters,
  FILTER_BADGE_ORDER: saveFilters,
  FILTER_TAB_ORDER: saveFilters,
  FILTER_SEARCH_ENABLED: saveFilters,
  FILTER_SEARCH_ADD: saveFilters,
  FILTER_SEARCH_REMOVE: saveFilters,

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

/** Attached once at start. While nobody is signed in, only how far the onboarding came is kept. */
export function StorageSyncSubscriber(store: {getState(): RootState}) {
  for (const type of ['USER_LOGIN_FULFILLED', 'USER_SIGNUP_FULFILLED', 'ADD_ACCOUNT'] as const) {
    onAction(type, () => AppStorage.setAccounts(store.getState().accounts));
  }
  onAction('ONBOARDING_STARTED', isStarted => AppStorage.setOnboardingStarted(isStarted));
  onAction('ONBOARDING_COMPLETED', isCompleted => AppStorage.setOnboardingCompleted(isCompleted));
  for (const [type, save] of Object.entries(saves)) {
    onAction(type as keyof Payloads, () => {
      const state = store.getState();
      if (state.user.token && state.accounts[state.user.token]) save(state);
    });
  }
}
