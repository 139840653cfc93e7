/*
 * Dispatches tab presses to the store and checks, in the fake phone's records and the requests
 * asked, what the subscriber makes of them. The presses build on one another: the first opens the
 * tab, and the later ones are taps on it that are counted up.
 */
import {fakePhone} from '#/app/platform/fakePhone';
import {AnalyticsService} from '#/app/services/analytics';
import {AppStateTracker} from '#/app/services/appState';
import {events} from '#/app/services/events';
import {ApiSdk} from '#/sdk';
import {openSdk} from '#/sdk/testing';
import {AppStore} from '..';
import type {Tab} from '../slices/router';
import {SoundEffects} from './soundEffects';
import {subscribeToTabPresses} from './tabPress';

const press = (tab: Tab, playing = false) =>
  AppStore.dispatch({type: 'UPDATE_CURRENT_TAB', payload: {tab, playerProps: {playing}}});

test("each press counts as one view, and thirty on the open tab play the lift's sounds and win its badge", async () => {
  const {asked} = await openSdk({path: 'badges/elevator', body: {badge: {id: 77, level: 1}}});
  const {recorded} = fakePhone;
  const shown = jest.fn();
  events.on('displayBadge', shown);
  AnalyticsService.initTrackers();
  const stop = subscribeToTabPresses();

  press('FeedPage');
  expect(AppStateTracker.getLastPage()).toBe('FeedPage');
  press('FeedPage', true); // taps don't count over the radio
  expect(recorded.views).toEqual(Array(2).fill({name: 'FeedPage', screenClass: 'FeedPage'}));
  expect(recorded.events[0]).toEqual({tracker: 'second', name: 'viewed feed page', params: {}});

  for (let tap = 1; tap <= 31; tap++) press('FeedPage');
  // Taps are chained on one promise, so awaiting one more, the 32nd, also waits for the 31 before
  // it.
  await SoundEffects.playElevator();
  stop();

  const values = (await asked()).map(({query}) => Number(query.value));
  expect(values.slice(0, 6)).toEqual([0, 0, 1, 1, 1, 2]);
  // Taps 29 to 32, divided by 3 and rounded down.
  expect(values.slice(28)).toEqual([9, 10, 10, 10]);
  expect(recorded.sounds).toHaveLength(2);
  // Only tap 30 looks at the badge's level, so later answers with the same badge show nothing.
  expect(shown.mock.calls).toEqual([[{id: 77, userId: ApiSdk.user.userId}]]);
});
