import {restart} from '#/app/platform/restart';
import {secureStore} from '#/app/platform/secureStore';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {AppStorage, getStorageKey} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {onAction} from '#/app/store/onAction';
import {restore} from '#/app/store/persistence';
import {StorageSyncSubscriber} from '#/app/store/subscribers/storageSync';
import {sendKept} from '#/sdk/core/outbox';
import type {Movie} from '#/sdk/movies/types';
import type {Show} from '#/sdk/shows/types';
import {ada, openSdk} from '#/sdk/testing';
import {PushService} from './push';
import {keepLink, takeLink} from './restart';
import {facebookLogin, passwordLogin} from './signIn';

jest.mock('#/app/platform/restart', () => ({restart: jest.fn()}));

const signedIn = {path: 'members/auth', body: {token: 'new', user: {id: 7, login: 'ben'}}};
const broken = {path: '*', status: 502, body: '<h1>Bad gateway</h1>', type: 'text/html'};
const memberWith = (stats: object) => ({path: 'members/infos', body: {member: {id: 7, login: 'ben', stats}}});
const fromWelcome = {fromAddAccount: true, fromOnboarding: false};
const begun = {step: 3, shows: []};

beforeAll(StorageSyncSubscriber);
beforeEach(() => {
  jest.clearAllMocks();
  AppStorage.token.remove();
  AppStorage.login.remove();
});

test('adding an account restarts the app signed in, even if a later step failed', async () => {
  const {asked} = await openSdk(signedIn, broken);
  const found: (string | null)[] = [];
  jest
    .mocked(restart)
    .mockImplementation(() => void found.push(AppStorage.token.get(), AppStorage.login.get()));

  AppStorage.onboardingData.set(begun, '');
  await passwordLogin('ben', 'secret', fromWelcome);
  expect((await asked()).map(({path}) => path)).toEqual(['members/auth', 'members/infos', 'members/locale']);
  expect(found).toEqual(['new', 'ben']);
  expect(AppStorage.accounts.get()).toMatchObject({new: {id: 7}});
  expect(AppStorage.onboardingData.get('')).toBeNull();
});

test('what a visitor wanted to add belongs to the account that they sign in to, and to no other', async () => {
  const watched = {movie: {id: 5, user: {in_account: true, status: 1}}};
  const {asked} = await openSdk(signedIn, {path: 'movies/movie', body: watched}, {path: '*', body: {}});
  const movie = {id: 4, title: 'A movie'} as Movie;
  void AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: null});
  void AppStore.dispatch({type: 'WELCOME_ADD_SHOW', payload: {id: 12} as Show});
  void AppStore.dispatch({type: 'ADD_NOT_SEEN_MOVIE', payload: movie});
  void AppStore.dispatch({type: 'ADD_SEEN_MOVIE', payload: movie});
  void AppStore.dispatch({type: 'ADD_NOT_SEEN_MOVIE', payload: {id: 5} as Movie});
  await passwordLogin('ben', 'secret', fromWelcome);
  // Somebody else, who uses the same phone.
  await passwordLogin('ada', 'secret', fromWelcome);
  await sendKept();
  const added = (await asked()).filter(
    ({method, path}) => method === 'POST' && ['shows/show', 'movies/movie'].includes(path),
  );
  expect(added.map(({query}) => query)).toEqual([{id: '12'}, {id: '4', state: '1'}]);
});

test('a login page that was closed meanwhile signs nobody in', async () => {
  await openSdk(signedIn, broken);
  const page = new AbortController();
  const entering = passwordLogin('ben', 'secret', fromWelcome, page.signal);
  page.abort();
  expect([await entering, AppStorage.token.get()]).toEqual([{}, null]);
});

test.each([
  ['whoever waits is in after five seconds', false],
  ['whoever closes the page then is in at once', true],
])('after a login that was accepted, the rest may hang: %s', async (_, closes) => {
  await openSdk(signedIn, {path: 'members/infos', delay: 60_000});
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate']});
  const page = new AbortController();
  const entering = passwordLogin('ben', 'secret', fromWelcome, page.signal);
  while (!AppStorage.token.get()) await jest.advanceTimersByTimeAsync(0);
  expect(restart).not.toHaveBeenCalled();
  if (closes) page.abort();
  else await jest.advanceTimersByTimeAsync(5000);
  expect(await entering).toMatchObject({answer: {token: 'new'}});
  expect(restart).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('an added account does not begin with the lists of the one before, which keeps them', async () => {
  const initial = AppStore.getState();
  await AppStore.dispatch({
    type: 'SIGNED_IN',
    payload: {token: ada.token, user: {id: ada.userId, login: 'ada'}},
  });
  const ofAda = getStorageKey();
  AppStorage.lastVersionStored.set(DeviceConfig.getVersion());
  await openSdk(signedIn, broken);
  const movies = [{id: 1, title: 'A movie'} as Movie];
  const memberId = ada.userId;
  await AppStore.dispatch({type: 'FETCH_FRIENDS', payload: {memberId, members: [{id: 22, login: 'lea'}]}});
  await AppStore.dispatch({
    type: 'FETCH_MEMBER_MOVIES',
    payload: {memberId, state: 0, released: 1, limit: 15, movies},
  });
  await AppStore.dispatch({type: 'EPISODES_TO_WATCH_RESTORED', payload: {shows: [], hadShows: true}});
  expect(AppStore.getState()).toMatchObject({episodesToWatch: {ids: []}, moviesToWatch: {ids: [1]}});
  await passwordLogin('ben', 'secret', fromWelcome);
  expect(AppStorage.friendsList.get(ofAda).friends).toHaveLength(1);
  expect(restore(initial).moviesToWatch.ids).toBeNull();
  expect(AppStore.getState().episodesToWatch.ids).toBeNull();
});

test('a message that led a visitor to the app is left for the run after the restart', async () => {
  await openSdk(signedIn, memberWith({shows: 1}), {path: '*', body: {member: {locale: 'en'}}});
  const configure = jest.spyOn(PushService, 'configure').mockResolvedValue();
  await passwordLogin('ben', 'secret', fromWelcome);
  expect(restart).toHaveBeenCalled();
  expect(configure).not.toHaveBeenCalled();
});

test('a link that is opened while an account is added opens after the restart', async () => {
  await openSdk(signedIn, memberWith({shows: 1}), {path: '*', body: {member: {locale: 'en'}}});
  const stop = onAction('FETCH_USER', () => {
    keepLink('tellvantis://agenda');
    takeLink(); // the tabs would follow it now
  });
  await passwordLogin('ben', 'secret', fromWelcome);
  stop();
  expect(AppStorage.deeplinkRestart.get()).toBe('tellvantis://agenda');
});

test.each([
  ['a refusal', {path: '*', status: 400, body: {errors: [{code: 4003, text: 'Wrong password.'}]}}, 4003],
  ['an answer without a token', {path: '*', body: {}}, undefined],
])('%s changes nothing on the device', async (_, rule, reason) => {
  const {asked} = await openSdk(rule);
  AppStorage.onboardingData.set(begun, '');
  const {answer, refusal} = await passwordLogin('ben', 'wrong', fromWelcome);
  expect([answer, refusal?.errorCode]).toEqual([undefined, reason]);
  expect(await asked()).toHaveLength(1);
  expect(AppStorage.onboardingData.get('')).toEqual(begun);
  expect([AppStorage.token.get(), AppStorage.login.get()]).toEqual([null, null]);
  expect(restart).not.toHaveBeenCalled();
});

test('on a phone that cannot keep the token, the member is signed in until the app ends', async () => {
  await openSdk(signedIn, broken);
  jest.spyOn(console, 'warn').mockImplementation();
  const full = jest.spyOn(secureStore, 'set').mockImplementation(() => {
    throw new Error('No key to encrypt with');
  });
  const {answer} = await passwordLogin('ben', 'secret', fromWelcome);
  expect(answer).toMatchObject({token: 'new'});
  full.mockRestore();
  expect([AppStorage.token.get(), AppStore.getState().user.token]).toEqual(['new', 'new']);
  expect(restart).not.toHaveBeenCalled();
});

test.each([
  ['who follows a movie needs no onboarding', {movies: 1}, false, {started: false, completed: true}],
  ['who follows nothing yet does', {shows: 0, movies: 0}, false, {started: false, completed: false}],
  ['who is in the middle of it goes on', {shows: 9}, true, {started: true, completed: false}],
])('%s', async (_, stats, onboardingStarted, expected) => {
  await openSdk(signedIn, memberWith(stats), {path: '*', body: {member: {locale: 'en'}}});
  await AppStore.dispatch({type: 'ONBOARDING_STARTED', payload: onboardingStarted});
  await facebookLogin('token', {fromAddAccount: false, onboardingStarted});
  const started = AppStorage.onboardingStarted.get();
  expect({started, completed: AppStorage.onboardingCompleted.get()}).toEqual(expected);
  expect(restart).not.toHaveBeenCalled();
});
