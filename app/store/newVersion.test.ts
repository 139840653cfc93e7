import {events} from '#/app/services/events';
import {AppStorage} from '#/app/services/storage';
import {getUser} from '#/sdk/members/selectors';
import {AppStore} from '.';
import {announceNewVersion, detectMajorOrFeatureVersion} from './newVersion';
import {recallSession} from './session';

test.each`
  last        | version     | update
  ${'1'}      | ${'2.21.0'} | ${'feature'}
  ${'2.20.3'} | ${'2.21.0'} | ${'feature'}
  ${'2.21.0'} | ${'2.21.2'} | ${'patch'}
  ${'2.21'}   | ${'2.21.1'} | ${'patch'}
  ${'2.21.2'} | ${'2.21.0'} | ${null}
  ${'2.9.9'}  | ${'2.10.0'} | ${'feature'}
`('$version after $last is $update', ({last, version, update}) => {
  expect(detectMajorOrFeatureVersion(version, last)).toBe(update);
});

test('after an update, the member is signed in, old lists and the unfinished onboarding are gone, and the news shows once', () => {
  AppStorage.setLastVersionStored('0.9.0');
  AppStorage.setToken('token');
  AppStorage.setUserInfos({id: 7, login: 'ben'}, '');
  AppStorage.setAccounts({
    token: {id: 7, login: 'ben', storageKey: ''},
    other: {id: 8, login: 'ada', storageKey: '_8'},
  });
  for (const account of ['', '_8']) AppStorage.setAgendaStorage({days: [1]}, account);
  AppStorage.setOnboardingStarted(true);
  AppStorage.setOnboardingData({step: 3}, '');
  const told = jest.fn();
  events.on('updateBoxEvent', told);

  for (let start = 0; start < 2; start++) {
    recallSession();
    announceNewVersion();
  }
  const state = AppStore.getState();
  expect(state.user).toMatchObject({token: 'token', onboardingStarted: false});
  expect(getUser(state)?.login).toBe('ben');
  expect(['', '_8'].map(AppStorage.getAgendaStorage)).toEqual([{}, {}]);
  expect(AppStorage.getOnboardingData('')).toBeNull();
  expect(told).toHaveBeenCalledTimes(1);
});
