import {fakePhone} from '#/app/platform/fakePhone';
import {NavigationService} from '#/app/services/navigation';
import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {restore} from '#/app/store/persistence';
import {openSdk} from '#/sdk/testing';
import {PushService} from './push';
import {autoConnectUser, changeAccount, leaveOnboarding, recallSession} from './session';

const initial = AppStore.getState();

beforeEach(() => {
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate']});
  AppStorage.setToken('token');
  AppStorage.setUserInfos({id: 7, login: 'ben', stats: {shows: 3}}, '');
});

test('the message that started the app opens at once, even if the service is slow', async () => {
  await openSdk({path: 'members/infos', delay: 60_000});
  const opened: string[] = [];
  const navigator = {dispatch: ({payload}: {payload: {name: string}}) => opened.push(payload.name)};
  NavigationService.setTopLevelNavigator(navigator as never);
  fakePhone.openPush({body: 'A new poll', data: {type: 'poll', ref_id: 4}});

  recallSession();
  void autoConnectUser();
  await jest.advanceTimersByTimeAsync(1000);
  expect(opened).toEqual(['NotificationsPage', 'PollSinglePage']);
});

test('messages open also for a member who follows nothing yet', async () => {
  await openSdk({path: '*', body: {member: {id: 7, login: 'ben'}}});
  AppStorage.setUserInfos({id: 7, login: 'ben'}, '');
  const listen = jest.spyOn(PushService, 'listen');
  recallSession();
  await autoConnectUser();
  expect(listen).toHaveBeenCalled();
});

test('the app opens on the tab that the member chose', () => {
  AppStorage.setFilters({profile: {FILTER_TAB_ORDER: 'FILTER_TAB_AGENDA'}}, '');
  recallSession();
  expect(AppStore.getState().router.currentTab).toBe('AgendaPage');
});

test.each([
  ['once it is over, there is no account to return to', false, null],
  ['whoever is in the middle of an onboarding can return to the account before', true, 'before'],
])('%s', async (_, isStarted, previous) => {
  await openSdk();
  AppStorage.setPreviousToken('before');
  AppStorage.setOnboardingStarted(isStarted);
  recallSession();
  void autoConnectUser();
  expect(AppStorage.getPreviousToken()).toBe(previous);
});

test.each([
  ['chosen', () => changeAccount('other')],
  ['returned to from an onboarding', leaveOnboarding],
])('an account that is %s does not see the recommendations of the one before', async (_, change) => {
  AppStorage.setPreviousToken('other');
  await AppStore.dispatch({
    type: 'FETCH_HOME_RECO',
    payload: {shows: [{id: 1, title: 'Low Orbit'}], show: null},
  });
  change();
  expect(AppStorage.getToken()).toBe('other');
  expect(restore(initial).homeReco).toEqual({});
});
