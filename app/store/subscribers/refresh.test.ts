/*
 * Checks when taken changes and opened tabs cause reloads, by noting the refresh events and the
 * requests that reach a stubbed service. The subscriber and the listeners are registered once,
 * while each test opens its own service and moves a fake clock. Most tests therefore act first,
 * advance the time and only then compare.
 */
import {events} from '#/app/services/events';
import type {Episode} from '#/sdk/shows/types';
import {openSdk} from '#/sdk/testing';
import {AppStore} from '..';
import {onAction} from '../onAction';
import {recallUnratedEpisodes} from '../reloads';
import type {Tab} from '../slices/router';
import {RefreshSubscriber} from './refresh';

const {dispatch} = AppStore;
const unread = {id: 1};
const heard: string[] = [];

beforeAll(() => {
  RefreshSubscriber();
  events.on('refreshEpisodesListEvent', () => heard.push('to watch'));
  events.on('refreshFeedEvent', () => heard.push('feed'));
});

beforeEach(() => {
  // These two stay real, so that work queued on them goes on while the clock stands still.
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate']});
  // Emptied in place, because the listeners keep adding to this same array.
  heard.length = 0;
});

/**
 * Signs in with a finished onboarding, or stays a visitor without one. The function returned lists
 * the paths asked for.
 */
async function open(isSignedIn = true) {
  const service = await openSdk(
    {path: 'members/notifications', body: {notifications: [unread]}},
    {path: 'members/infos', body: {member: {id: 1}}},
    {path: 'episodes/unrated', body: {episodes: [], total: 0}},
    {path: '*', body: {}},
  );
  await dispatch({type: 'USER_AUTOLOGIN', payload: isSignedIn ? 'a token' : null});
  await dispatch({type: 'ONBOARDING_COMPLETED', payload: isSignedIn});
  return async () => (await service.asked()).map(({path}) => path);
}
/** The service has taken a change: the show is followed now. */
const follow = (showId: number) =>
  dispatch({
    type: 'CHANGE_ENDED',
    payload: {
      change: {
        method: 'POST',
        address: `shows/show?id=${showId}`,
        now: {type: 'SHOW_CHANGED', payload: {showId, user: {archived: false}, counters: {}}},
      },
      isTaken: true,
    },
  });
const press = (tab: Tab) => dispatch({type: 'UPDATE_CURRENT_TAB', payload: {tab}});

test('many changes in a row load the member and the lists again once, after the last', async () => {
  const asked = await open();
  for (let showId = 1; showId <= 20; showId++) {
    void follow(showId);
    // The 20 changes take two seconds, and still nothing is heard: each one starts the wait anew.
    await jest.advanceTimersByTimeAsync(100);
  }
  expect(heard).toEqual([]);
  // The profile's own reload joins the one that is due.
  void press('ProfilePage');
  await jest.advanceTimersByTimeAsync(1500);
  // The lists are told first. The member's record follows later, and only once, although the
  // profile was opened too.
  expect([heard, await asked()]).toEqual([['feed', 'to watch'], []]);
  await jest.advanceTimersByTimeAsync(5000);
  expect([heard.length, await asked()]).toEqual([2, ['members/infos']]);
});

test.each([
  ['the next episode', 11, []],
  ['one of a later season', 21, ['to watch']],
])(
  'after a mark of %s, the list is read again only if it can’t know what is left',
  async (_, id, expected) => {
    await open();
    const episodes = [11, 12, 21].map(id => ({id, show: {id: 1, remaining: 9}}) as Episode);
    // The list holds 11 and 12 of nine episodes left. After a mark of 11 it can go on to 12, but
    // 21 isn't in it, so what is left has to be read again.
    const shows = [{unseen: episodes.slice(0, 2)}];
    await dispatch({type: 'FETCH_MANY_EPISODES', payload: {episodeIds: [11, 12, 21], episodes}});
    await dispatch({type: 'EPISODES_TO_WATCH_RESTORED', payload: {limit: 'season', shows, hadShows: true}});
    const now = {
      type: 'EPISODES_CHANGED',
      payload: {episodeIds: [id], user: {seen: true}, counters: {episodes_to_watch: -1}},
    } as const;
    const change = {method: 'POST', address: `episodes/watched?id=${id}`, now};
    await dispatch({type: 'CHANGE_ENDED', payload: {change, isTaken: true}});
    await jest.advanceTimersByTimeAsync(5000);
    // The feed is left out, as this test is about the list to watch only.
    expect(heard.filter(list => list !== 'feed')).toEqual(expected);
  },
);

test('a tab reloads when it is opened from another, the notifications only when all are read', async () => {
  const asked = await open();
  void press('HomePage');
  // Leaves time for the notifications to arrive. One of them is unread, so the last press of this
  // tab asks for none.
  await jest.advanceTimersByTimeAsync(100);
  void press('EpisodesListPage');
  // Pressing the tab that is already open reloads nothing, hence the single 'to watch' below.
  void press('EpisodesListPage');
  void press('HomePage'); // one is unread by now
  await jest.advanceTimersByTimeAsync(5000);
  expect([heard, await asked()]).toEqual([['to watch'], ['members/notifications', 'members/infos']]);
});

test('a show added after an unfinished onboarding appears in the list to watch', async () => {
  await open();
  await dispatch({type: 'ONBOARDING_COMPLETED', payload: false});
  void follow(1);
  await jest.advanceTimersByTimeAsync(1000);
  expect(heard).toEqual(['feed', 'to watch']);
});

test('for visitors, no tab reloads', async () => {
  const asked = await open(false);
  void press('EpisodesListPage');
  void press('ProfilePage');
  void press('HomePage');
  void follow(1);
  await jest.advanceTimersByTimeAsync(5000);
  expect([heard, await asked()]).toEqual([[], []]);
});

test('the episodes that could be rated are counted again after a mark, not at each look at the list', async () => {
  const asked = await open();
  for (let look = 0; look < 3; look++) await recallUnratedEpisodes();
  expect(await asked()).toEqual(['episodes/unrated']);
  void follow(1);
  await recallUnratedEpisodes();
  // One request served the three looks, and the mark led to one more.
  expect(await asked()).toEqual(['episodes/unrated', 'episodes/unrated']);
});

test('an error in a screen does not undo the change that caused it', async () => {
  await open();
  // The listener throws while the change is being announced. The dispatch has to resolve with its
  // action all the same.
  const stop = onAction('CHANGE_ENDED', () => {
    throw new Error('No such row');
  });
  expect(await follow(1)).toMatchObject({type: 'CHANGE_ENDED'});
  stop();
});
