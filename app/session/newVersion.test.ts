/*
 * Checks how updates are recognised and what the first start after one does to stored data.
 * `recallSession` plays the start of the app, where the stored version is compared with the
 * device's. `announceNewVersion` follows and tells the news, and the old lists go only when
 * `FETCH_USER` brings the member's record.
 */
import {events} from '#/app/services/events';
import {AppStorage, writeNow} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {restore} from '#/app/store/persistence';
import {rootReducer} from '#/app/store/reducers';
import {getUser} from '#/sdk/members/selectors';
import {announceNewVersion, detectMajorOrFeatureVersion, subscribeToNewLists} from './newVersion';
import {recallSession} from './session';

// Missing parts count as 0, so "1" is 1.0.0. From 2.21.2 to 3.0.0 the higher major number decides,
// though the feature number falls from 21 to 0. Going back from 2.21.2 to 2.21.0 is no update.
test.each`
  last        | version     | update
  ${'1'}      | ${'2.21.0'} | ${'feature'}
  ${'2.20.3'} | ${'2.21.0'} | ${'feature'}
  ${'2.21.0'} | ${'2.21.2'} | ${'patch'}
  ${'2.21'}   | ${'2.21.1'} | ${'patch'}
  ${'2.21.2'} | ${'2.21.0'} | ${null}
  ${'2.21.2'} | ${'3.0.0'}  | ${'feature'}
`('$version after $last is $update', ({last, version, update}) => {
  expect(detectMajorOrFeatureVersion(version, last)).toBe(update);
});

test.each([
  ['goes on', false],
  ['stays completed', true],
])('an onboarding %s after an update', (_, isCompleted) => {
  // Has to differ from the device's version, or `noticeNewVersion` returns before it looks at the
  // onboarding.
  AppStorage.lastVersionStored.set('2.21.0');
  AppStorage.onboardingStarted.set(true);
  AppStorage.onboardingCompleted.set(isCompleted);
  recallSession();
  const {onboardingStarted, onboardingCompleted} = AppStore.getState().user;
  expect(onboardingStarted && !onboardingCompleted).toBe(!isCompleted);
});

test('after an update, the old lists show until new ones come, choices stay, and the news shows once', () => {
  subscribeToNewLists();
  AppStorage.lastVersionStored.set('0.9.0');
  AppStorage.token.set('token');
  AppStorage.userInfos.set({id: 7, login: 'ben'}, '');
  AppStorage.accounts.set({
    token: {id: 7, login: 'ben', storageKey: ''},
    other: {id: 8, login: 'ada', storageKey: '_8'},
  });
  for (const account of ['', '_8']) AppStorage.agenda.set({days: [1]}, account);
  AppStorage.recentSearch.set(['low orbit'], '');
  AppStorage.filters.set({shows: {FILTER_SHOW_TAGS_INCLUDED: [{id: 1, name: 'cosy'} as never]}}, '');
  const told = jest.fn();
  events.on('updateBoxEvent', told);

  // The first start stores the new version, so the second one finds it unchanged and has nothing
  // to tell.
  for (let start = 0; start < 2; start++) {
    recallSession();
    announceNewVersion();
  }
  const state = AppStore.getState();
  expect(state.user.token).toBe('token');
  expect(getUser(state)?.login).toBe('ben');
  expect(told).toHaveBeenCalledTimes(1);

  const agendas = () => ['', '_8'].map(AppStorage.agenda.get);
  expect(agendas()).toEqual([{days: [1]}, {days: [1]}]);
  void AppStore.dispatch({type: 'FETCH_HOME_TOP', payload: {shows: [{id: 1, title: 'Low Orbit'}]}});
  writeNow();
  void AppStore.dispatch({type: 'FETCH_USER', payload: {memberId: 7, member: {id: 7, login: 'ben'}}});
  expect(agendas()).toEqual([{}, {}]);
  // Restored into a fresh state, so it shows what is stored: the list written before the old ones
  // were deleted has to outlast that.
  expect(restore(rootReducer(undefined, {type: ''})).homeTop).toMatchObject([{id: 1}]);
  expect(AppStorage.recentSearch.get()).toEqual(['low orbit']);
  expect(AppStore.getState().filters.shows.FILTER_SHOW_TAGS_INCLUDED).toHaveLength(1);
});
