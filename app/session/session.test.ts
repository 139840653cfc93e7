import {fakePhone} from '#/app/platform/fakePhone';
import {keyValue} from '#/app/platform/keyValue';
import {NavigationService} from '#/app/services/navigation';
import {AppStorage, clearStorage} from '#/app/services/storage';
import {migrateChanges} from '#/app/services/storage/migration';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {restore} from '#/app/store/persistence';
import {ApiSdk} from '#/sdk';
import {ada, openSdk} from '#/sdk/testing';
import {keepChanges} from './changes';
import {PushService} from './push';
import {keepLink, takeLink} from './restart';
import {autoConnectUser, changeAccount, leaveOnboarding, recallSession, startOnboarding} from './session';
import {passwordLogin} from './signIn';

const initial = AppStore.getState();

beforeEach(() => {
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate']});
  AppStorage.token.set('token');
  AppStorage.accounts.set({token: {id: 7, login: 'ben', storageKey: ''}});
  AppStorage.userInfos.set({id: 7, login: 'ben', stats: {shows: 3}}, '');
});

test('the message that started the app opens at once, even if the service is slow', async () => {
  await openSdk({path: 'members/infos', delay: 60_000});
  const opened: string[] = [];
  const navigator = {
    dispatch: ({payload}: {payload: {name: string}}) => opened.push(payload.name),
    getCurrentRoute: () => undefined,
  };
  NavigationService.setTopLevelNavigator(navigator as never);
  fakePhone.openPush({body: 'A new poll', data: {type: 'poll', ref_id: 4}});

  recallSession();
  void autoConnectUser();
  await jest.advanceTimersByTimeAsync(1000);
  expect(opened).toEqual(['NotificationsPage', 'PollSinglePage']);
});

test('messages open also for a member who follows nothing yet', async () => {
  await openSdk({path: '*', body: {member: {id: 7, login: 'ben'}}});
  AppStorage.userInfos.set({id: 7, login: 'ben'}, '');
  const listen = jest.spyOn(PushService, 'listen');
  recallSession();
  await autoConnectUser();
  expect(listen).toHaveBeenCalled();
});

test('the app opens on the tab that the member chose', () => {
  AppStorage.filters.set({profile: {FILTER_TAB_ORDER: 'FILTER_TAB_AGENDA'}}, '');
  recallSession();
  expect(AppStore.getState().router.currentTab).toBe('AgendaPage');
});

test.each([
  ['once it is over, there is no account to return to', false, null],
  ['whoever is in the middle of an onboarding can return to the account before', true, 'before'],
])('%s', async (_, isStarted, previous) => {
  await openSdk();
  AppStorage.previousToken.set('before');
  AppStorage.onboardingStarted.set(isStarted);
  recallSession();
  void autoConnectUser();
  expect(AppStorage.previousToken.get()).toBe(previous);
});

test('whoever was adding an account when the onboarding ended is in the one before', () => {
  AppStorage.token.remove();
  AppStorage.previousToken.set('token');
  AppStorage.onboardingStarted.set(false);
  recallSession();
  expect([AppStore.getState().user.token, AppStorage.token.get()]).toEqual(['token', 'token']);
});

test.each([
  ['chosen', () => changeAccount('other')],
  ['returned to from an onboarding', leaveOnboarding],
])('an account that is %s does not see the recommendations of the one before', async (_, change) => {
  AppStorage.previousToken.set('other');
  await AppStore.dispatch({
    type: 'FETCH_HOME_RECO',
    payload: {shows: [{id: 1, title: 'Low Orbit'}], show: null},
  });
  await change();
  expect(AppStorage.token.get()).toBe('other');
  expect(restore(initial).homeReco).toEqual({});
});

test.each([
  ['another one takes their place', () => changeAccount('other'), ['other', false]],
  ['somebody new begins', () => startOnboarding({step: 1}), [null, true]],
])(
  'what a member has just marked arrives before %s, and until then all is theirs',
  async (_, change, next) => {
    await openSdk({path: 'shows/show', delay: 500, body: {}}, {path: '*', body: {}});
    keepChanges();
    recallSession();
    void handle('shows').doAddShow({showId: 5});
    const changed = change();
    const whose = () => [AppStorage.token.get(), AppStorage.onboardingStarted.get()];
    expect(AppStorage.changesToSend.get(7)).toHaveLength(1);
    expect(whose()).toEqual(['token', false]);
    keepLink('tellvantis://agenda');
    expect(takeLink()).toBeNull();
    await jest.advanceTimersByTimeAsync(500);
    await changed;
    expect(AppStorage.changesToSend.get(7)).toEqual([]);
    expect(whose()).toEqual(next);
  },
);

test('on a phone restored from a backup, nobody gets into the account of the one before', async () => {
  jest.useRealTimers();
  clearStorage();
  AppStorage.userInfos.set({id: ada.userId, login: 'ada', stats: {shows: 3}}, '');
  AppStorage.filters.set({profile: {FILTER_PROFILE_OPTION_PUSH_NOTIF_ID: 1}}, '');
  AppStorage.recentSearch.set(['of Ada'], '');
  keyValue.set('@TL_CHANGES_TO_SEND', '[{"method":"POST","address":"shows/show?id=5"}]');
  migrateChanges();
  const {asked} = await openSdk(
    {path: 'members/auth', body: {token: 'new', user: {id: 7, login: 'ben'}}},
    {path: '*', status: 502, body: ''},
  );
  keepChanges();
  recallSession();
  AppStorage.recentSearch.set(['of a visitor']);

  await passwordLogin('ben', 'secret', {fromAddAccount: false, fromOnboarding: false});
  expect((await asked()).map(({path}) => path)).toEqual(['members/auth', 'members/infos', 'members/locale']);
  expect(ApiSdk.user).toEqual({token: 'new', userId: 7});
  const {me, filters} = AppStore.getState();
  expect([me, filters.profile.FILTER_PROFILE_OPTION_PUSH_NOTIF_ID]).toEqual([7, null]);
  expect(AppStorage.recentSearch.get()).toEqual(['of a visitor']);
  expect(AppStorage.changesToSend.get(ada.userId)).toHaveLength(1);
});
