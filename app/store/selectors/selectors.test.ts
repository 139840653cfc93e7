/*
 * Checks the order of favourite shows and of a season's episodes, and the split of notifications,
 * through the real store. It also checks that an action about other records gives back the same
 * array, on which memoized rendering depends.
 */
import {ApiSdk} from '#/sdk';
import type {Notification} from '#/sdk/members/types';
import {getShowEpisodesForSeason} from '#/sdk/shows/selectors';
import type {Episode, Show} from '#/sdk/shows/types';
import {AppStore} from '..';
import {orderUserFavoritesShows} from './favorites';
import {getReadNotifications, getUnreadNotifications, getUnreadNotificationsCount} from './notifications';

beforeEach(() => ApiSdk.setUser({token: 'a', userId: 11}));

test('lists keep their order, and stay the same object until one of their records changes', async () => {
  // Counts come as text, as numbers or not at all. Compared as text, '500' would go before 1200.
  const shows = [{followers: '500'}, {}, {followers: 1200}, {followers: 0}].map(
    (show, index) => ({...show, id: index + 1, title: '', user: {favorited: true}}) as Show,
  );
  // Sorted as text, 10 would stand before 2.
  const episodes = [10, 2, 1].map(
    number => ({id: number, season: 3, episode: number, show: {id: 1, title: ''}}) as Episode,
  );
  await AppStore.dispatch({type: 'FETCH_FAVORITE_SHOWS', payload: {memberId: 11, total: 4, shows}});
  await AppStore.dispatch({type: 'FETCH_SHOW_EPISODES', payload: {showId: 1, episodes}});
  const favorites = () => orderUserFavoritesShows(AppStore.getState(), 11);
  const season = () => getShowEpisodesForSeason(AppStore.getState(), {showId: 1, season: 3});
  expect(favorites().map(show => show?.followers)).toEqual([undefined, 1200, '500', 0]);
  expect(season().map(({episode}) => episode)).toEqual([1, 2, 10]);

  const held = [favorites(), season()];
  const user = {seen: true};
  // Episode 2 belongs to the season but to no favourite's own record, so only the season's list
  // may become a new object.
  await AppStore.dispatch({type: 'EPISODES_CHANGED', payload: {episodeIds: [2], user}});
  expect(favorites()).toBe(held[0]);
  expect(season()).not.toBe(held[1]);
});

test('a notification counts once, and no more when it was read', async () => {
  // The second record with id 1 must not raise the count, and 3 is read because it has a date in
  // `seen`.
  const notifications = [{id: 1}, {id: 1}, {id: 2}, {id: 3, seen: '2026-01-01'}] as Notification[];
  await AppStore.dispatch({type: 'FETCH_NOTIFICATIONS_LIST', payload: {notifications}});
  const unread = getUnreadNotifications(AppStore.getState());
  expect(unread.map(({id}) => id)).toEqual([1, 2]);
  expect(getReadNotifications(AppStore.getState())).toHaveLength(1);

  // This action concerns no notification, so the unread list must stay the same object.
  await AppStore.dispatch({type: 'CLEAR_ONBOARDING_SHOWS'});
  expect(getUnreadNotifications(AppStore.getState())).toBe(unread);
  await AppStore.dispatch({
    type: 'MARK_NOTIFICATION_AS_READ',
    payload: {notificationId: 1, seen: '2026-01-02'},
  });
  // Of the unread 1 and 2, only 2 is left.
  expect(getUnreadNotificationsCount(AppStore.getState())).toBe(1);
});
