import {AppStorage, writeLater} from '#/app/services/storage';
import {ApiSdk} from '#/sdk';
import {saidOf} from '#/sdk/core/layers';
import type {ById} from '#/sdk/core/records';
import {getFriends} from '#/sdk/friends/selectors';
import {getUser} from '#/sdk/members/selectors';
import {byFollowers, getPopularMovies, getUpcomingMovies, getUserMovies} from '#/sdk/movies/selectors';
import type {Movie} from '#/sdk/movies/types';
import {getDiscoverPlatformsShows} from '#/sdk/shows/selectors';
import {AppStore, type RootState} from '..';
import {keepEpisodesToWatch} from '../keptEpisodes';
import {onAction} from '../onAction';
import type {Payloads} from '../payloads';
import {asCard} from '../persistence';
import {orderUserFavoritesMovies, orderUserFavoritesShows} from '../selectors/favorites';
import {getReadNotifications} from '../selectors/notifications';
import {getEdition} from '../selectors/platforms';

/** Enough for the first render, and small enough for the storage. */
const KEPT = 100;

/** Without what is asked for again by the screens that show it, and what is changed again at the next start. */
function saveUserInfos(state: RootState) {
  const record = getUser(saidOf(state));
  if (!record) return;
  const {email, sociodemo, yearStats, memberStats, in_account, ...member} = record;
  AppStorage.userInfos.set(member);
}

const mostFollowed = (movies: readonly Movie[] = []): ById<Movie> =>
  Object.fromEntries(
    [...movies]
      .sort(byFollowers)
      .slice(0, KEPT)
      .map(movie => [movie.id, movie]),
  );

const saveMovies = (state: RootState) => AppStorage.movies.set(mostFollowed(getUserMovies(state)));

/**
 * What is saved after which action, to be shown at the next start. Once for many: until then, the changes that the service
 * has still to be told know of each mark.
 */
const saves: {[T in keyof Payloads]?: (state: RootState) => void} = {
  FETCH_USER: saveUserInfos,
  FETCH_EPISODES_LIST: keepEpisodesToWatch,
  CHANGE_MADE: keepEpisodesToWatch,
  CHANGE_ENDED: saveUserInfos,
  FETCH_FRIENDS: state => {
    const friends = getFriends(state);
    if (friends) AppStorage.friendsList.set({userId: state.me ?? undefined, friends: friends.slice(0, KEPT)});
  },
  FETCH_NOTIFICATIONS_LIST: state => AppStorage.notifications.set(getReadNotifications(state).slice(0, KEPT)),

  ADD_MOVIE: saveMovies,
  REMOVE_MOVIE: saveMovies,
  FETCH_DISCOVER_MOVIES: state => {
    AppStorage.popularMovies.set(mostFollowed(getPopularMovies(state)));
    AppStorage.upcomingMovies.set(mostFollowed(getUpcomingMovies(state)));
  },

  FETCH_DISCOVER_SHOWS_PLATFORMS: state => {
    const country = state.filters.profile.FILTER_PROFILE_COUNTRY.toLowerCase();
    const shows = getDiscoverPlatformsShows(state).slice(0, KEPT);
    AppStorage.discoverShows.set(shows.map(show => asCard(show, show.svods?.[country]?.[0])));
    AppStorage.discoverShowsOf.set(getEdition(state));
  },
  FETCH_FAVORITE_SHOWS: state => {
    const {userId} = ApiSdk.user;
    if (userId === null) return;
    AppStorage.favoriteShows.set(userId, orderUserFavoritesShows(state, userId).slice(0, KEPT));
  },
  FETCH_FAVORITE_MOVIES: state => AppStorage.favoriteMovies.set(orderUserFavoritesMovies(state)),
};

const isKnown = ({user, accounts}: RootState) => Boolean(user.token && accounts[user.token]);

/** Saves to the device what the next start shows. For visitors, only the progress of the onboarding. */
export function StorageSyncSubscriber() {
  for (const type of ['SIGNED_IN', 'ADD_ACCOUNT'] as const) {
    onAction(type, () => AppStorage.accounts.set(AppStore.getState().accounts));
  }
  onAction('ONBOARDING_STARTED', isStarted => AppStorage.onboardingStarted.set(isStarted));
  onAction('ONBOARDING_COMPLETED', isCompleted => AppStorage.onboardingCompleted.set(isCompleted));
  for (const save of new Set(Object.values(saves))) {
    const saveSoon = writeLater(() => {
      const state = AppStore.getState();
      if (isKnown(state)) save(state);
    }, 2000);
    for (const type of Object.keys(saves) as (keyof Payloads)[]) {
      if (saves[type] === save) onAction(type, saveSoon);
    }
  }

  let {filters} = AppStore.getState();
  AppStore.subscribe(() => {
    const state = AppStore.getState();
    if (state.filters === filters) return;
    // The defaults must not overwrite stored settings that haven't been read yet.
    const wereRead = filters.initialized;
    filters = state.filters;
    if (wereRead && isKnown(state)) AppStorage.filters.set(filters);
  });
}
