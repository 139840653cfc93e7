/*
 * Checks that a first run broken off can go on, with the same picks and on the right page. The
 * picks live in the store and their copy in `AppStorage`; `forget` clears them from the store
 * alone, as a restart would, and `resume` refills it from the copy. Each test starts as a visitor
 * with an onboarding under way and nothing saved.
 */
import {AppStorage, clearStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import type {Movie} from '#/sdk/movies/types';
import type {Show} from '#/sdk/shows/types';
import {resume, savePicks, saveProgress, wayTo} from './onboardingProgress';

const show = {id: 12, title: 'Low Orbit', followers: '340'} as unknown as Show;
const movie = {id: 4, title: 'A movie'} as Movie;

const picked = () => {
  const {shows, moviesSeen, moviesNotSeen} = AppStore.getState().welcome;
  return {shows, moviesSeen, moviesNotSeen};
};
function forget() {
  void AppStore.dispatch({type: 'WELCOME_DELETE_SHOW', payload: show.id});
  void AppStore.dispatch({type: 'DELETE_SEEN_MOVIE', payload: movie.id});
}

beforeEach(() => {
  forget();
  clearStorage();
  AppStorage.onboardingStarted.set(true);
  void AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: null});
  void AppStore.dispatch({type: 'FETCH_STORAGE_ACCOUNTS', payload: {}});
});

function signIn() {
  void AppStore.dispatch({
    type: 'FETCH_STORAGE_ACCOUNTS',
    payload: {second: {id: 7, login: 'ben', storageKey: '_7'}},
  });
  void AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: 'second'});
}

test('after a restart everything picked is there again, also for an account made since', () => {
  void AppStore.dispatch({type: 'WELCOME_ADD_SHOW', payload: show});
  void AppStore.dispatch({type: 'WELCOME_CHANGE_EPISODE', payload: {id: 12, season: 3, episode: 7}});
  void AppStore.dispatch({type: 'ADD_SEEN_MOVIE', payload: movie});
  const before = picked();
  // There is no token yet, so this is saved for no account. After `signIn` the new account has no
  // record of its own, and `getSaved` falls back on this one.
  saveProgress('WelcomeRegisterPage');
  forget();

  signIn();
  // Step 5 was saved, the page to sign up on. A member has done that, so `reachable` gives 6.
  expect(resume()).toBe('WelcomePlatformsPage');
  expect(picked()).toEqual(before);
  expect(before.shows).toMatchObject([{followers: 340, season: 3, episode: 7}]);
});

test('an app that is ended in the background has kept also what was picked last', () => {
  saveProgress('WelcomeMoviesSeenPage');
  void AppStore.dispatch({type: 'ADD_SEEN_MOVIE', payload: movie});
  // The step stays 3, as saved above; only the picks are replaced.
  savePicks();
  forget();
  expect(resume()).toBe('WelcomeMoviesSeenPage');
  expect(picked().moviesSeen).toEqual([movie]);
});

test('whoever goes back without having picked a show is not asked how far they are', () => {
  expect(wayTo('WelcomeMoviesSeenPage')).toEqual([
    'WelcomeShowsPage',
    'OnboardingShowsPage',
    'WelcomeMoviesSeenPage',
  ]);
  void AppStore.dispatch({type: 'WELCOME_ADD_SHOW', payload: show});
  expect(wayTo('WelcomeMoviesSeenPage')).toContain('OnboardingEpisodesPage');
});

// A visitor gets no further than 5, the page to sign up on, so 6 becomes 5. For a member, 10 and
// -1 lie outside the list of ten pages, and `resume` falls back on the first.
test.each([
  ['a visitor', 2, 'OnboardingEpisodesPage'],
  ['a visitor', 6, 'WelcomeRegisterPage'],
  ['a member', 9, 'WelcomeCongratzPage'],
  ['a member', 10, 'WelcomeShowsPage'],
  ['a member', -1, 'WelcomeShowsPage'],
])('%s who stopped at step %i continues on %s', (who, step, page) => {
  if (who === 'a member') signIn();
  AppStorage.onboardingData.set({step, shows: [show]});
  expect(resume()).toBe(page);
});
