import {type AlertOptions, showAlert} from '#/app/platform/alert';
import {facebook} from '#/app/platform/facebook';
import {fakePhone} from '#/app/platform/fakePhone';
import {push} from '#/app/platform/push';
import {restart} from '#/app/platform/restart';
import {NavigationService} from '#/app/services/navigation';
import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {setFailureHandler} from '#/app/store/failures';
import {handle, named} from '#/app/store/handle';
import {ApiError, ApiSdk, OfflineError} from '#/sdk';
import type {SocialExtra} from '#/sdk/account/types';
import {openSdk} from '#/sdk/testing';
import {reportFailure} from './reportFailure';
import {addAccount, recallSession} from './session';

jest.mock('#/app/platform/alert', () => ({showAlert: jest.fn()}));
jest.mock('#/app/platform/restart', () => ({restart: jest.fn()}));
const {recorded} = fakePhone;

beforeEach(() => {
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate']});
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockReturnValue(undefined);
  recorded.crashReports.length = 0;
  setFailureHandler(reportFailure);
  ApiSdk.setUser({token: 'token', userId: 1});
  AppStorage.token.set('token');
});

const refused = (code?: number, extra: SocialExtra | null = null, status = 400) =>
  Object.assign(new ApiError(status, code, 'No.'), {extra});

/** The dialog that follows the failure, if any. */
async function fail(operation: string, error: Error): Promise<AlertOptions | undefined> {
  expect(await AppStore.dispatch(named(operation, () => Promise.reject(error)))).toBeUndefined();
  jest.advanceTimersByTime(100);
  return jest.mocked(showAlert).mock.lastCall?.[0];
}

const apology = 'Unable to fetch your info';
const social = {fb_token: 'f', onboardingStarted: true};

test.each<[string, string, Error, {title?: string; isReported: boolean}]>([
  ['doSignIn', 'a wrong password', refused(4003), {title: 'Authentification error', isReported: false}],
  ['doSignIn', 'a broken service', refused(undefined, null, 502), {title: apology, isReported: true}],
  ['doSignIn', 'no answer', new Error('Network request failed'), {title: apology, isReported: false}],
  ['doSignIn', 'trouble with a reason', refused(5001, null, 500), {title: apology, isReported: false}],
  ['doSignIn', 'no connection', new OfflineError(), {title: 'No Internet connection', isReported: false}],
  ['doFetchBadge', 'no connection', new OfflineError(), {isReported: false}],
  ['doSignIn', 'a refused network', refused(4009, social), {title: 'Error code = 4009.', isReported: false}],
  ['doSignUp', 'a bad name', refused(3005), {title: 'Invalid username', isReported: false}],
  ['doSignUp', 'anything else', refused(2500), {title: 'Error code = 2500.', isReported: true}],
  [
    'doAskForPassword',
    'nobody by that name',
    refused(4002),
    {title: 'Invalid username or email address.', isReported: false},
  ],
  ['doFetchMember', 'a private profile', refused(2002), {title: apology, isReported: false}],
  ['doFetchMember', 'any other refusal', refused(401), {isReported: true}],
  ['doFetchBadge', 'a refusal without a reason', refused(), {isReported: true}],
  [
    'doFetchBadge',
    'an answer that nobody can read',
    new ApiError(200, undefined, 'JSON Parse error'),
    {isReported: true},
  ],
  ['doFetchBadge', 'a mistake of ours', new TypeError('undefined is not a function'), {isReported: true}],
])('%s: %s', async (type, _, error, expected) => {
  const dialog = await fail(type, error);
  expect(dialog?.title?.toLowerCase()).toBe(expected.title?.toLowerCase());
  expect(recorded.crashReports.length > 0).toBe(expected.isReported);
  dialog?.buttons?.[0]?.onPress?.('');
  expect(restart).not.toHaveBeenCalled();
});

test('an unknown Facebook or Apple account leads to the registration', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigate');
  await fail('doSignIn', refused(4002, {fb_token: 'f', onboardingStarted: true}));
  await jest.advanceTimersByTimeAsync(0);
  expect(AppStore.getState().user.facebookUser).toMatchObject({
    login: 'CamilleMartin',
    fbToken: 'f',
    avatarUrl: null,
  });

  await fail('doSignIn', refused(4002, {apple_token: 'a', onboardingStarted: true}));
  expect(AppStore.getState().user.appleUser).toMatchObject({apple_token: 'a'});
  expect(navigate.mock.calls).toEqual([
    ['RegisterPage', {way: 'facebook', modal: true}],
    ['RegisterPage', {way: 'apple', modal: true}],
  ]);

  const resetAt = jest.spyOn(NavigationService, 'resetAt');
  await fail('doSignIn', refused(4002, {fb_token: 'f', onboardingStarted: false, fromAddAccount: false}));
  expect(resetAt).toHaveBeenCalledWith('WelcomePage');

  await fail('doSignIn', refused(4002, {fb_token: 'f', onboardingStarted: false, fromAddAccount: true}));
  await jest.advanceTimersByTimeAsync(0);
  expect(restart).toHaveBeenCalled();
  expect(AppStorage.onboardingStarted.get()).toBe(true);
  expect([AppStorage.token.get(), AppStorage.previousToken.get()]).toEqual([null, 'token']);
  expect(showAlert).not.toHaveBeenCalled();
});

test('whoever Facebook tells nothing of registers all the same', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigate');
  jest.spyOn(facebook, 'profile').mockRejectedValueOnce(new Error('Facebook gave no profile.'));
  await fail('doSignIn', refused(4002, {fb_token: 'f', onboardingStarted: true}));
  await jest.advanceTimersByTimeAsync(0);
  expect(navigate).toHaveBeenCalledWith('RegisterPage', {way: 'facebook', modal: true});
});

test('whoever comes from Facebook begins with the picture that they have there', async () => {
  const picture = {data: {url: 'https://example.com/camille.jpg', is_silhouette: false}};
  jest.spyOn(facebook, 'profile').mockResolvedValueOnce({id: '10', picture});
  await fail('doSignIn', refused(4002, {fb_token: 'f', onboardingStarted: true}));
  await jest.advanceTimersByTimeAsync(0);
  expect(AppStore.getState().user.avatarUrl).toBe(picture.data.url);
});

const ada = {login: 'ada', id: 1, storageKey: ''};
const ben = {login: 'ben', id: 2, storageKey: '_2'};

/** Refuses the member's token so many times, and gives when they were told. */
async function refuse(times: number) {
  const told: number[] = [];
  for (let time = 1; time <= times; time++) {
    jest.mocked(showAlert).mockClear();
    const dialog = await fail('doFetchMember', refused(2001));
    if (dialog) told.push(time);
    dialog?.buttons?.[0]?.onPress?.('');
  }
  return told;
}

/** Ada is signed in, on a phone that she shares or not. */
async function open(accounts: Record<string, typeof ada>) {
  const {answer} = await openSdk({path: 'members/infos', body: {member: ada}});
  await handle('members').doFetchUser(); // an earlier test may have left refusals
  await answer([{path: '*', status: 400, body: {errors: [{code: 2001, text: 'Invalid token.'}]}}]);
  AppStorage.accounts.set(accounts);
  AppStorage.agenda.set({days: [1]}, ada.storageKey);
  AppStorage.agenda.set({days: [2]}, ben.storageKey);
  AppStorage.changesToSend.set(ada.id, [{method: 'POST', address: 'shows/show?id=5'}]);
  AppStorage.onboardingStarted.set(true);
  await AppStore.dispatch({type: 'FETCH_STORAGE_ACCOUNTS', payload: accounts});
  await AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: 'token'});
  return answer;
}

test('an account that the service has ended leaves the phone, and the other one goes on', async () => {
  await open({token: ada, other: ben});
  const removeMember = jest.spyOn(push, 'removeMember');
  expect(await refuse(9)).toEqual([4]);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(restart).toHaveBeenCalledTimes(1);
  expect(removeMember).toHaveBeenCalled();
  const {accounts, agenda, changesToSend, onboardingStarted, token} = AppStorage;
  expect([accounts.get(), token.get(), onboardingStarted.get()]).toEqual([{other: ben}, 'other', false]);
  expect([agenda.get(ada.storageKey), agenda.get(ben.storageKey)]).toEqual([{days: [1]}, {days: [2]}]);
  expect(changesToSend.get(ada.id)).toHaveLength(1);
});

const lea = {login: 'lea', id: 3};
test.each([
  ['finds their things again', ada, {days: [1]}],
  ['finds nothing of anybody else', lea, {}],
])('after an account was refused, who signs in %s', async (_, user, expected) => {
  await open({token: ada, other: ben});
  AppStorage.userInfos.set(ada, ada.storageKey);
  await refuse(9);
  await jest.advanceTimersByTimeAsync(3000);
  expect(restart).toHaveBeenCalledTimes(1);

  recallSession();
  addAccount('SIGNED_IN', {token: 'new', user});
  await jest.advanceTimersByTimeAsync(0);
  expect(Object.keys(AppStore.getState().accounts)).toEqual(['other', 'new']);
  expect([AppStorage.agenda.get(''), AppStorage.agenda.get(ben.storageKey)]).toEqual([expected, {days: [2]}]);
});

test.each<[string, (answer: Awaited<ReturnType<typeof open>>) => unknown]>([
  ['the service knows the member again', answer => answer([{path: 'members/infos', body: {member: ada}}])],
  ['the service breaks down instead', answer => answer([{path: '*', status: 503}])],
  [
    'somebody else has signed in since',
    () => AppStore.dispatch({type: 'SIGNED_IN', payload: {token: 'other', user: ben}}),
  ],
])('nobody is signed out when %s', async (_, pass) => {
  const answer = await open({token: ada});
  await refuse(9);
  await pass(answer);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(restart).not.toHaveBeenCalled();
  expect(AppStorage.agenda.get(ada.storageKey)).toEqual({days: [1]});
});

test('visitors have no token that could be refused', async () => {
  await AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: null});
  expect(await refuse(9)).toEqual([]);
});
