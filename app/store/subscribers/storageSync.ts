import {AppStorage, writeLater} from '#/app/services/storage';
import {saidOf} from '#/sdk/core/layers';
import type {ById} from '#/sdk/core/records';
import {isSameList} from '#/sdk/core/select';
import {getFriends} from '#/sdk/friends/selectors';
import {getUser} from '#/sdk/members/selectors';
import {byFollowers, getPopularMovies, getUpcomingMovies, getUserMovies} from '#/sdk/movies/selectors';
import type {Movie} from '#/sdk/movies/types';
import {getDiscoverPlatformsShows, getFavoriteShows} from '#/sdk/shows/selectors';
import {AppStore, type RootState} from '..';
import {getFirstToWatch, keepEpisodesToWatch} from '../keptEpisodes';
import {getFeedStart, keepFeed} from '../keptFeed';
import {onAction} from '../onAction';
import {asCard} from '../persistence';
import {orderUserFavoritesMovies, orderUserFavoritesShows} from '../selectors/favorites';
import {getReadNotifications} from '../selectors/notifications';
import {getEdition} from '../selectors/platforms';

/** Enough for the first render, and small enough for the storage. */
const KEPT = 100;

/** As the service said it: what it doesn't know yet is kept beside it, and changed again at the next start. */
const getSaidMember = (state: RootState) => getUser(saidOf(state));

const mostFollowed = (movies: readonly Movie[]): ById<Movie> =>
  Object.fromEntries(
    [...movies]
      .sort(byFollowers)
      .slice(0, KEPT)
      .map(movie => [movie.id, movie]),
  );

/** Something that is shown at the next start: what it is made of, and how that is saved. */
function kept<T>(read: (state: RootState) => T, save: (value: NonNullable<T>, state: RootState) => void) {
  let known: T | undefined;
  const hasChanged = (state: RootState) => {
    const before = known;
    known = read(state);
    return !isSameList(known, before);
  };
  return {
    hasChanged,
    saveChanged(state: RootState) {
      if (hasChanged(state) && known) save(known, state);
    },
  };
}

const entries = [
  // Without what the screens that show it ask for again.
  kept(getSaidMember, ({email, sociodemo, yearStats, memberStats, in_account, ...member}) =>
    AppStorage.userInfos.set(member),
  ),
  kept(getFirstToWatch, keepEpisodesToWatch),
  kept(getFeedStart, (_, state) => keepFeed(state)),
  kept(
    state => getFriends(state),
    (friends, {me}) => AppStorage.friendsList.set({userId: me ?? undefined, friends: friends.slice(0, KEPT)}),
  ),
  kept(getReadNotifications, read => AppStorage.notifications.set(read.slice(0, KEPT))),
  kept(getUserMovies, (movies, state) => {
    AppStorage.movies.set(mostFollowed(movies));
    AppStorage.favoriteMovies.set(orderUserFavoritesMovies(state));
  }),
  kept(getPopularMovies, movies => AppStorage.popularMovies.set(mostFollowed(movies))),
  kept(getUpcomingMovies, movies => AppStorage.upcomingMovies.set(mostFollowed(movies))),
  kept(getDiscoverPlatformsShows, (shows, state) => {
    const country = state.filters.profile.FILTER_PROFILE_COUNTRY.toLowerCase();
    const cards = shows.slice(0, KEPT).map(show => asCard(show, show.svods?.[country]?.[0]));
    AppStorage.discoverShows.set(cards);
  }),
  kept(
    state => getFavoriteShows(state),
    (_, state) => {
      const {me} = state;
      if (me !== null) AppStorage.favoriteShows.set(me, orderUserFavoritesShows(state, me).slice(0, KEPT));
    },
  ),
];

/** Until the store knows who has signed in, it holds what is of somebody else, or of nobody. */
const isKnown = ({user, accounts, me}: RootState) => accounts[user.token || '']?.id === me;

/** Saves to the device what the next start shows. For visitors, only the progress of the onboarding. */
export function StorageSyncSubscriber() {
  for (const type of ['SIGNED_IN', 'ADD_ACCOUNT'] as const) {
    onAction(type, () => AppStorage.accounts.set(AppStore.getState().accounts));
  }
  onAction('ONBOARDING_STARTED', isStarted => AppStorage.onboardingStarted.set(isStarted));
  onAction('ONBOARDING_COMPLETED', isCompleted => AppStorage.onboardingCompleted.set(isCompleted));
  // A show that leaves the list later makes it no newer.
  onAction('FETCH_DISCOVER_SHOWS_PLATFORMS', () => {
    const state = AppStore.getState();
    if (isKnown(state)) AppStorage.discoverShowsOf.set(getEdition(state));
  });

  /** What is there by then lies on the device already, or is of whoever was here before. */
  function passOver() {
    for (const entry of entries) entry.hasChanged(AppStore.getState());
  }
  passOver();
  onAction('SIGNED_IN', passOver);
  onAction('MEMBER_RESTORED', passOver);
  const saveSoon = writeLater(() => {
    const state = AppStore.getState();
    if (isKnown(state)) for (const entry of entries) entry.saveChanged(state);
  }, 2000);

  let before = AppStore.getState();
  AppStore.subscribe(() => {
    const state = AppStore.getState();
    if (state === before) return;
    // Comparing waits as well, so that a touch doesn't.
    saveSoon();
    // The defaults must not overwrite stored settings that haven't been read yet.
    const hasSettings = state.filters !== before.filters && before.filters.initialized;
    before = state;
    if (hasSettings && isKnown(state)) AppStorage.filters.set(state.filters);
  });
}
