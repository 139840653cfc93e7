import type {Episode} from '#/sdk/shows/types';
import {AppStore} from '..';
import {getPicked, getShowLeft} from './episodesToWatch';

/** Show 5 has the episodes 51, 52 …; the service counts what is left of it. */
const show = (id: number, count: number, remaining = count, progress = 50) => ({
  unseen: Array.from({length: count}, (_, index) => ({
    id: 10 * id + index + 1,
    show: {id, title: `Show ${id}`, remaining, progress, minutes_remaining: 45 * remaining},
  })) as Episode[],
});
function load(page: number, shows: ReturnType<typeof show>[], perShow: 1 | 3 = 1) {
  const episodes = shows.flatMap(({unseen}) => unseen);
  void AppStore.dispatch({type: 'FETCH_MANY_EPISODES', payload: {episodeIds: [], episodes}});
  return AppStore.dispatch({type: 'EPISODES_TO_WATCH_LOADED', payload: {page, perShow, shows}});
}
const change = (user: {seen: boolean} | {hidden: boolean}, ...episodeIds: number[]) =>
  AppStore.dispatch({type: 'EPISODES_CHANGED', payload: {episodeIds, user}});
function mark(...episodeIds: number[]) {
  void change({seen: true}, ...episodeIds);
  return AppStore.dispatch({type: 'MARK_MANY_EPISODE_AS_WATCHED', payload: {episodeIds}});
}
const list = () => AppStore.getState().episodesToWatch;
const leftOf = (showId: number) => getShowLeft(AppStore.getState(), showId);
const picked = () => getPicked(AppStore.getState());

test.each([
  ['one of ten', show(5, 10), [51], {next: 52, remaining: 9, minutes: 405, progress: 55, isWatched: false}],
  [
    'three of ten',
    show(5, 10),
    [51, 52, 53],
    {next: 54, remaining: 7, minutes: 315, progress: 65, isWatched: false},
  ],
  [
    'a special beside the last one',
    show(5, 2, 1),
    [51],
    {next: 52, remaining: 1, minutes: 45, progress: 50, isWatched: false},
  ],
  [
    'a special that does not count',
    show(5, 2, 0, 0),
    [51],
    {next: 52, remaining: 0, minutes: 0, progress: 0, isWatched: false},
  ],
  [
    'the last one held',
    show(5, 1, 8),
    [51],
    {next: 51, remaining: 8, minutes: 360, progress: 50, isWatched: true},
  ],
])('the next episode takes the place of %s at once', async (_, shown, marked, expected) => {
  await load(1, [shown, show(6, 2)]);
  const other = leftOf(6);
  await mark(...marked);
  const left = leftOf(5);
  const {remaining, minutes_remaining: minutes, progress} = left?.show ?? {};
  expect({next: left?.episodeIds[0], remaining, minutes, progress, isWatched: left?.isWatched}).toEqual(
    expected,
  );
  expect(leftOf(6)).toBe(other);

  // The service refuses.
  await change({seen: false}, ...marked);
  expect(leftOf(5)?.episodeIds).toEqual(shown.unseen.map(({id}) => id));
});

test('pages are joined without duplicates, and the first one replaces all', async () => {
  const page = (from: number) => Array.from({length: 20}, (_, index) => show(from + index, 1));
  await load(1, page(1));
  // Two shows were finished meanwhile, so that the second page overlaps the first.
  await load(2, page(19).slice(0, 5));
  expect(list()).toMatchObject({
    showIds: Array.from({length: 23}, (_, index) => index + 1),
    isComplete: true,
  });

  const shows = [{...show(1, 1), id: 1, title: ''}];
  await AppStore.dispatch({type: 'FETCH_EPISODES_LIST', payload: {userId: 1, total: 1, shows}});
  expect(list().showIds).toHaveLength(23);
  await load(1, [show(7, 1)]);
  expect(list().showIds).toEqual([7]);
});

test('picks stay until they are marked or no longer listed, and hidden episodes stay in the list', async () => {
  const pick = (episodeId: number) =>
    AppStore.dispatch({type: 'EPISODE_TO_WATCH_PICKED', payload: {episodeId}});
  await load(1, [show(5, 3)], 3);
  for (const id of [51, 52, 53, 53]) await pick(id);
  expect(picked()).toEqual([51, 52]);
  await change({hidden: true}, 52);
  await mark(51);
  expect([picked(), leftOf(5)?.episodeIds]).toEqual([[], [52, 53]]);
  await pick(52);
  await load(1, [show(5, 2)], 3);
  expect(picked()).toEqual([52]);
  await load(1, [show(5, 2)]);
  expect(picked()).toEqual([]);
});
