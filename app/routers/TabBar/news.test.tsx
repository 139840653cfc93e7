import {act, renderHook} from '@testing-library/react-native';
import {AppStorage} from '#/app/services/storage';
import {AppStore, StoreProvider} from '#/app/store';
import type {Post} from '#/sdk/blog/types';
import type {TabName} from '../screens';
import {useNews} from './news';

const {dispatch} = AppStore;

function openOn(tab: TabName) {
  const {result, rerender} = renderHook(useNews, {initialProps: tab, wrapper: StoreProvider});
  return {news: () => result.current, open: rerender};
}

const setEpisodesToWatch = (count: number) =>
  act(async () => {
    const member = {id: 1, login: 'ada', stats: {episodes_to_watch: count}};
    await dispatch({type: 'FETCH_USER', payload: {memberId: 1, member}});
  });

test('the to-watch tab counts what came since the last visit, up to 99', async () => {
  await setEpisodesToWatch(10);
  const {news, open} = openOn('home');
  const count = () => news().toWatch?.count;
  expect(count()).toBe(0); // nobody has looked yet
  open('toWatch');
  open('home');
  await setEpisodesToWatch(52);
  expect(count()).toBe(42);
  expect(AppStorage.newEpisodesCount.get()).toBe(10);
  await setEpisodesToWatch(110);
  expect(count()).toBe(0);
  open('toWatch');
  open('home');
  await setEpisodesToWatch(111);
  expect(count()).toBe(1);
});

test('a newer article sets the dot until the tab is opened, but not the first one', async () => {
  const {news, open} = openOn('feed');
  const publish = (id: number, date: string) =>
    act(async () => {
      await dispatch({type: 'FETCH_WP_POSTS', payload: {posts: [{id, date} as Post]}});
    });
  const hasDot = () => news().home?.hasDot;
  await publish(1, '2026-03-01T10:00:00');
  expect(hasDot()).toBe(false);
  await publish(2, '2026-03-01T11:00:00');
  expect(hasDot()).toBe(true);
  open('home');
  open('feed');
  expect(hasDot()).toBe(false);
});
