import {NavigationService} from '#/app/services/navigation';
import type {RouteName} from '#/app/services/routes';
import {AppStorage, getStorageKey} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import type {PlainAction} from '#/app/store/dispatch';
import {handle} from '#/app/store/handle';

/** Where the first run can continue. The places in the list are what is saved. */
const pages = [
  'WelcomeShowsPage',
  'WelcomeShowsPage',
  'OnboardingEpisodesPage',
  'WelcomeMoviesSeenPage',
  'WelcomeMoviesNotSeenPage',
  'WelcomeRegisterPage',
  'WelcomePlatformsPage',
  'WelcomeFriendsPage',
  'WelcomeNotificationsPage',
  'WelcomeCongratzPage',
] as const satisfies RouteName[];
type ResumePage = (typeof pages)[number];

const stepOf = (page: ResumePage) => pages.lastIndexOf(page);
const register = stepOf('WelcomeRegisterPage');

/** Saves all shows and movies picked so far. The next start of the app continues on the given page. */
export const saveProgress = (next: ResumePage) => save(stepOf(next));

/** Saves the picks of a page that is half done: in the background the system may end the app. */
export function savePicks() {
  const saved = getSaved();
  if (saved) save(saved.step);
}

function save(step: number) {
  const {token} = AppStore.getState().user;
  AppStorage.onboardingData.set({step, ...getPicks()}, token ? getStorageKey() : '');
}

/** The next start leads into no onboarding, and knows nothing of this one. */
export function dropOnboarding() {
  AppStorage.fromAddAccount.set(false);
  AppStorage.onboardingStarted.set(false);
  AppStorage.onboardingCompleted.set(false);
  AppStorage.onboardingData.remove('');
}

/** The picks, as they are saved. */
export function getPicks() {
  const {shows, moviesSeen, moviesNotSeen} = AppStore.getState().welcome;
  return {shows: byId(shows), moviesSeen: byId(moviesSeen), moviesNotSeen: byId(moviesNotSeen)};
}

/** The pages of the first run in order: those before there is an account, and those after. */
const ways: RouteName[][] = [
  [
    'WelcomeShowsPage',
    'OnboardingShowsPage',
    'OnboardingEpisodesPage',
    'WelcomeMoviesSeenPage',
    'OnboardingMoviesSeenPage',
    'WelcomeMoviesNotSeenPage',
    'OnboardingMoviesNotSeenPage',
    'WelcomeRegisterPage',
  ],
  [
    'WelcomePlatformsPage',
    'OnboardingPlatformsPage',
    'OnboardingUserDataPage',
    'WelcomeFriendsPage',
    'OnboardingFriendsPage',
    'WelcomeNotificationsPage',
    'WelcomeCongratzPage',
  ],
];

/** The pages that lead to one, which is the last. Somebody who continues there can still go back. */
export function wayTo(page: ResumePage): RouteName[] {
  const way = ways.find(pages => pages.includes(page)) ?? [];
  const hasShows = AppStore.getState().welcome.shows.length > 0;
  // Without shows, nobody passes the page that asks how far they are with them.
  return way.slice(0, way.indexOf(page) + 1).filter(name => hasShows || name !== 'OnboardingEpisodesPage');
}

type Pick =
  PlainAction<'WELCOME_ADD_SHOW'> | PlainAction<'ADD_SEEN_MOVIE'> | PlainAction<'ADD_NOT_SEEN_MOVIE'>;

/** Picks what a visitor wanted to add, and leads to an account for it: a new one, or the one they sign in to. */
export function pickAsVisitor(pick: Pick) {
  void AppStore.dispatch(pick);
  NavigationService.navigate('WelcomePage', {modal: true});
}

/** A movie that the member has watched isn't wanted again: its day would be lost. */
export async function dropWatchedWishes() {
  const movieIds = AppStore.getState().welcome.moviesNotSeen.map(({id}) => id);
  if (movieIds.length === 0) return;
  const found = await handle('movies').doFetchManyMovies({movieIds});
  for (const {id, user} of found?.payload.movies ?? []) {
    if (user?.status === 1) void AppStore.dispatch({type: 'DELETE_NOT_SEEN_MOVIE', payload: id});
  }
}

/** Adds everything picked to the member's account. */
export function addPicks() {
  const {shows, moviesSeen, moviesNotSeen} = AppStore.getState().welcome;
  for (const {id: showId} of shows) void handle('shows').doAddShow({showId});
  for (const {id: movieId} of moviesSeen) void handle('movies').doAddMovie({movieId, state: 1});
  for (const {id: movieId} of moviesNotSeen) void handle('movies').doAddMovie({movieId, state: 0});
}

const byId = <T extends {id: number}>(records: readonly T[]) =>
  Object.fromEntries(records.map(record => [record.id, record]));

/** What was picked before signing up was saved for no account. */
const getSaved = () => AppStorage.onboardingData.get() ?? AppStorage.onboardingData.get('');

/** Puts the saved picks back into the store, and gives the page to continue on. */
export function resume(): ResumePage {
  const saved = getSaved();
  if (!AppStorage.onboardingStarted.get() || !saved) return pages[0];
  const {shows = {}, moviesSeen = {}, moviesNotSeen = {}} = saved;
  for (const payload of Object.values(shows)) void AppStore.dispatch({type: 'WELCOME_ADD_SHOW', payload});
  for (const payload of Object.values(moviesSeen)) void AppStore.dispatch({type: 'ADD_SEEN_MOVIE', payload});
  for (const payload of Object.values(moviesNotSeen)) {
    void AppStore.dispatch({type: 'ADD_NOT_SEEN_MOVIE', payload});
  }
  return pages[reachable(saved.step)] ?? pages[0];
}

/** The pages after signing up are for members, and nobody signs up twice. */
function reachable(step: number) {
  if (!AppStore.getState().user.token) return Math.min(step, register);
  return step === register ? register + 1 : step;
}
