/*
 * Signs members out on a phone that Ada and Ben share, with Ben signed in, and checks whose push
 * messages end, what stays stored, and who is signed in afterwards. `open` builds that phone at
 * the start of each test. The restart is a mock, so the storage can be read as the sign-out left
 * it.
 */
import {keyValue} from '#/app/platform/keyValue';
import {push} from '#/app/platform/push';
import {restart} from '#/app/platform/restart';
import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {ada, openSdk} from '#/sdk/testing';
import {keepChanges} from './changes';
import {deleteAccount, logout} from './leave';
import {autoConnectUser} from './session';

jest.mock('#/app/platform/restart', () => ({restart: jest.fn()}));

const accounts = {
  [ada.token]: {login: 'ada', id: ada.userId, storageKey: ''},
  ben: {login: 'ben', id: 7, storageKey: '_7'},
};
const subscribedAs = (id: number) => ({profile: {FILTER_PROFILE_OPTION_PUSH_NOTIF_ID: id}});

const mark = {method: 'POST', address: 'shows/show?id=5'};

/** On a phone that both use, the second one now. */
async function open(...rules: Parameters<typeof openSdk>) {
  const {asked} = await openSdk(...rules);
  keepChanges();
  AppStorage.filters.set(subscribedAs(1), '');
  AppStorage.filters.set(subscribedAs(2), '_7');
  AppStorage.login.set('ben');
  AppStorage.changesToSend.set(7, [mark]);
  void AppStore.dispatch({type: 'FETCH_STORAGE_ACCOUNTS', payload: accounts});
  void AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: 'ben'});
  return asked;
}

beforeEach(() => {
  jest.clearAllMocks();
  // Time limits and slow answers pass when a test advances the clock, not by waiting.
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate']});
});

test('whoever signs all accounts out gets no more messages for any of them, and loses no mark', async () => {
  // With 503 the marks can't be delivered, so they have to be on the phone afterwards.
  const asked = await open({path: 'shows/show', status: 503}, {path: '*', body: {}});
  AppStorage.changesToSend.set(ada.userId, [mark]);
  await logout();
  expect([AppStorage.changesToSend.get(7), AppStorage.changesToSend.get(ada.userId)]).toMatchObject([
    [mark],
    [mark],
  ]);
  const ends = (await asked()).filter(({method}) => method === 'DELETE');
  // Each subscription has to end under the token of its own account: 1 with Ada's, 2 with Ben's.
  // `endPushes` changes the SDK's user before it ends the messages of each account.
  expect(ends.map(({query, headers}) => [query.id, headers['x-tellvantis-token']])).toEqual([
    ['1', ada.token],
    ['2', 'ben'],
  ]);
  expect(restart).toHaveBeenCalled();
  expect(keyValue.keys().filter(key => !key.startsWith('@TL_CHANGES_TO_SEND_'))).toEqual([
    'DEEPLINK_RESTART',
  ]);
});

test('a service that hangs keeps nobody signed in, and the marks wait for their own member', async () => {
  const removeMember = jest.spyOn(push, 'removeMember');
  await open({path: '*', delay: 600_000});
  // Not awaited: the answers take ten minutes of faked time, and that time moves only in the next
  // line.
  void logout(false);
  await jest.advanceTimersByTimeAsync(15_000);
  expect(restart).toHaveBeenCalled();
  expect(removeMember).toHaveBeenCalled();
  expect(AppStorage.token.get()).toBe(ada.token);
  expect(AppStorage.filters.get('')).toMatchObject(subscribedAs(1));
  expect([AppStorage.filters.get('_7'), AppStorage.login.get()]).toEqual([null, null]);
  expect(AppStorage.changesToSend.get(7)).toEqual([mark]);
});

test('whoever signs out while their own record is on its way gets no more messages on this phone', async () => {
  const setMember = jest.spyOn(push, 'setMember');
  const member = {id: 7, login: 'ben', stats: {shows: 3}};
  const asked = await open(
    {path: 'members/infos', delay: 1000, body: {member}},
    {method: 'DELETE', path: 'push/subscription', delay: 3000},
    {path: '*', body: {}},
  );
  void autoConnectUser();
  void logout();
  // The record has come after 1000 ms, while the end of the subscription takes 3000. At 2900 the
  // sign-out is still waiting, which is when a late record could subscribe Ben again.
  await jest.advanceTimersByTimeAsync(2900);
  expect(restart).not.toHaveBeenCalled();
  expect(setMember).not.toHaveBeenCalled();
  expect((await asked()).map(({method, path}) => `${method} ${path}`)).not.toContain(
    'POST push/subscription',
  );
});

test('after a member has deleted the account, the other one of the phone goes on', async () => {
  await open({path: '*', body: {}});
  // This resolves once the service has agreed, while `removeOne` goes on by itself, so time has to
  // pass before the restart is checked.
  expect(await deleteAccount()).toBe(true);
  await jest.advanceTimersByTimeAsync(15_000);
  expect(restart).toHaveBeenCalledTimes(1);
  expect([AppStorage.token.get(), Object.keys(AppStorage.accounts.get() ?? {})]).toEqual([
    ada.token,
    [ada.token],
  ]);
  expect([AppStorage.filters.get(''), AppStorage.filters.get('_7')]).toMatchObject([subscribedAs(1), null]);
});
