import {events} from '#/app/services/events';
import type {Show} from '#/sdk/shows/types';
import {openSdk} from '#/sdk/testing';
import {AppStore} from '..';
import type {Tab} from '../slices/router';
import {RefreshSubscriber} from './refresh';

const {dispatch} = AppStore;
const unread = {id: 1};
const heard: string[] = [];

beforeAll(() => {
  RefreshSubscriber();
  events.on('refreshHomeEvent', () => heard.push('home'));
  events.on('refreshEpisodesListEvent', () => heard.push('to watch'));
  events.on('updateShowsListEvent', ({type, showId}) => heard.push(`${type} ${showId}`));
});

beforeEach(() => {
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate']});
  heard.length = 0;
});

async function open(isSignedIn = true) {
  const service = await openSdk(
    {path: 'members/notifications', body: {notifications: [unread]}},
    {path: 'members/infos', body: {member: {id: 1}}},
    {path: '*', body: {}},
  );
  await dispatch({type: 'USER_AUTOLOGIN', payload: isSignedIn ? 'a token' : null});
  await dispatch({type: 'ONBOARDING_COMPLETED', payload: isSignedIn});
  return async () => (await service.asked()).map(({path}) => path);
}
const press = (tab: Tab) => dispatch({type: 'UPDATE_CURRENT_TAB', payload: {tab}});

test('many changes in a row load the member and the list to watch again once, after the last', async () => {
  const asked = await open();
  for (let showId = 1; showId <= 20; showId++) {
    void dispatch({type: 'ADD_SHOW', payload: {showId, show: {id: showId} as Show}});
    await jest.advanceTimersByTimeAsync(100);
  }
  expect(heard).toEqual(Array.from({length: 20}, (_, index) => `add ${index + 1}`));
  // The profile's own reload joins the one that is due.
  void press('ProfilePage');
  await jest.advanceTimersByTimeAsync(1500);
  expect([heard.at(-1), await asked()]).toEqual(['to watch', []]);
  await jest.advanceTimersByTimeAsync(5000);
  expect([heard.length, await asked()]).toEqual([21, ['members/infos']]);
});

test('a tab reloads when it is opened from another, the notifications only when all are read', async () => {
  const asked = await open();
  void press('HomePage');
  await jest.advanceTimersByTimeAsync(100);
  void press('EpisodesListPage');
  void press('EpisodesListPage');
  void press('HomePage'); // one is unread by now
  await jest.advanceTimersByTimeAsync(5000);
  expect([heard, await asked()]).toEqual([['home', 'to watch', 'home'], ['members/notifications']]);
});

test('a show added after an unfinished onboarding appears in the list to watch', async () => {
  await open();
  await dispatch({type: 'ONBOARDING_COMPLETED', payload: false});
  void dispatch({type: 'ADD_SHOW', payload: {showId: 1, show: {id: 1} as Show}});
  await jest.advanceTimersByTimeAsync(1000);
  expect(heard).toEqual(['add 1', 'to watch']);
});

test('for visitors, only the home tab reloads', async () => {
  const asked = await open(false);
  void press('EpisodesListPage');
  void press('ProfilePage');
  void press('HomePage');
  void dispatch({type: 'ADD_SHOW', payload: {showId: 1, show: {id: 1} as Show}});
  await jest.advanceTimersByTimeAsync(5000);
  expect([heard, await asked()]).toEqual([['home'], []]);
});

test('an error in a screen does not undo the change that caused it', async () => {
  await open();
  const stop = events.on('updateShowsListEvent', () => {
    throw new Error('No such row');
  });
  const payload = {showId: 1, show: {id: 1} as Show};
  expect(await dispatch({type: 'ADD_SHOW', payload})).toMatchObject({payload});
  stop();
});
