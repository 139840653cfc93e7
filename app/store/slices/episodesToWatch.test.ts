/*
 * Tests the list of episodes to watch by sending actions to the app's store and reading it back
 * through the selectors. An answer of the service is loaded first, then the member's changes
 * follow, and what is left is worked out from both. No test resets the store itself, so each loads
 * a first page before it looks at the list.
 */
import type {Episode, ShowToWatch} from '#/sdk/shows/types';
import {openSdk} from '#/sdk/testing';
import {AppStore} from '..';
import {oldPageOf} from '../pagedIds';
import {fetchEpisodesToSee, fetchMoviesToWatch} from '../reloads';
import {getPicked, getShowLeft, getShowsToWatch} from './episodesToWatch';

/** Show 5 has the episodes 51, 52 …; the service counts what is left of it. */
const show = (id: number, count: number, remaining = count, progress = 50) => ({
  unseen: Array.from({length: count}, (_, index) => ({
    id: 10 * id + index + 1,
    special: 0,
    show: {id, title: `Show ${id}`, remaining, progress, minutes_remaining: 45 * remaining},
  })) as Episode[],
});
/**
 * The slice ignores an answer unless `userId` is that of the current member, here null, and
 * `showsLimit` is 20. The limit 'season' gives one episode per show, and 3 gives three, which can
 * be picked.
 */
function load(page: number, shows: ReturnType<typeof show>[], limit: 'season' | 3 = 'season') {
  const payload = {userId: null, page, limit, showsLimit: 20, total: 0, shows: shows as ShowToWatch[]};
  return AppStore.dispatch({type: 'FETCH_EPISODES_LIST', payload});
}
const change = (user: {seen: boolean} | {hidden: boolean}, ...episodeIds: number[]) =>
  AppStore.dispatch({type: 'EPISODES_CHANGED', payload: {episodeIds, user}});
const mark = (...episodeIds: number[]) => change({seen: true}, ...episodeIds);
const list = () => AppStore.getState().episodesToWatch;
const leftOf = (showId: number) => getShowLeft(AppStore.getState(), showId);
const picked = () => getPicked(AppStore.getState());

// Three of ten leave a share of 0.7, so progress is 100 - 50 × 0.7 = 65 and the minutes are 450 ×
// 0.7 = 315. With one remaining or none, the numbers stay as answered. When no listed episode is
// left, the last one stays in the row, and `remaining` decides: 8 is more than the one listed, so
// there are more.
test.each([
  ['one of ten', show(5, 10), [51], {next: 52, remaining: 9, minutes: 405, progress: 55, status: 'toWatch'}],
  [
    'three of ten',
    show(5, 10),
    [51, 52, 53],
    {next: 54, remaining: 7, minutes: 315, progress: 65, status: 'toWatch'},
  ],
  [
    'a special beside the last one',
    show(5, 2, 1),
    [51],
    {next: 52, remaining: 1, minutes: 45, progress: 50, status: 'toWatch'},
  ],
  [
    'a special before three others',
    {unseen: show(5, 4, 3).unseen.map(each => ({...each, special: Number(each.id === 51)}))},
    [51],
    {next: 52, remaining: 3, minutes: 135, progress: 50, status: 'toWatch'},
  ],
  [
    'a special that does not count',
    show(5, 2, 0, 0),
    [51],
    {next: 52, remaining: 0, minutes: 0, progress: 0, status: 'toWatch'},
  ],
  [
    'the last one of its season',
    show(5, 1, 8),
    [51],
    {next: 51, remaining: 8, minutes: 360, progress: 50, status: 'hasMore'},
  ],
  ['the last one', show(5, 1), [51], {next: 51, remaining: 1, minutes: 45, progress: 50, status: 'finished'}],
])('the next episode takes the place of %s at once', async (_, shown, marked, expected) => {
  await load(1, [shown, show(6, 2)]);
  const other = leftOf(6);
  await mark(...marked);
  const left = leftOf(5);
  const {remaining, minutes_remaining: minutes, progress} = left?.show ?? {};
  expect({next: left?.episodeIds[0], remaining, minutes, progress, status: left?.status}).toEqual(expected);
  // The result is memoized for each show, so a mark in show 5 must not make a new object for show
  // 6.
  expect(leftOf(6)).toBe(other);

  // The service refuses.
  await change({seen: false}, ...marked);
  // Marks never shorten the stored ids, so taking them back brings the whole row back.
  expect(leftOf(5)?.episodeIds).toEqual(shown.unseen.map(({id}) => id));
});

test('a list begun anew keeps its further pages, each until it was read again', async () => {
  const page = (from: number, count = 20) => Array.from({length: count}, (_, index) => show(from + index, 1));
  const ids = (from: number, to: number) => Array.from({length: to - from + 1}, (_, index) => from + index);
  // The page from an earlier reading that a show still belongs to, or undefined once it was read
  // again.
  const old = (...showIds: number[]) => showIds.map(id => oldPageOf(list(), id)?.page);
  await load(1, page(1));
  // Two shows were finished meanwhile, so that the second page overlaps the first.
  await load(2, page(19));
  await load(3, page(39));
  // 19 and 20 came twice but are listed once. The third page was full, so more may follow.
  expect(list()).toMatchObject({ids: ids(1, 58), isComplete: false});

  // The first three may be gone, or stand further below by now.
  await load(1, page(4));
  expect(list().ids).toEqual([...ids(4, 23), 1, 2, 3, ...ids(24, 58)]);
  // 1 to 3 were on the first page and now count to the second, so they go when that one is read
  // without them.
  expect(old(4, 1, 38, 39)).toEqual([undefined, 2, 2, 3]);
  await load(2, page(24));
  expect(list().ids).toEqual(ids(4, 58));
  expect(old(24, 43, 44)).toEqual([undefined, undefined, 3]);
  await load(3, page(44, 5));
  // Five shows are fewer than a full page of 20, which marks the end of the list.
  expect(list()).toMatchObject({ids: ids(4, 48), isComplete: true});

  // It has become shorter since the third page was asked for.
  await load(1, page(4, 10));
  // The first page, with only ten shows, has already ended the list, so this late answer must add
  // nothing.
  await load(3, page(44));
  expect(list()).toMatchObject({ids: ids(4, 13), isComplete: true});

  // The last page has moved up into the one before, since a show was finished. Others may have come behind it.
  await load(1, page(1));
  await load(2, page(21, 1));
  await load(1, page(2));
  await AppStore.dispatch({type: 'GONE_SHOWS_LEFT_OUT', payload: {showIds: [1]}});
  // Without show 1 the list holds just the full first page, and only reading the second can tell
  // whether it ends there.
  expect(list()).toMatchObject({ids: ids(2, 21), isComplete: false});
  await load(2, page(22, 1));
  expect(list()).toMatchObject({ids: ids(2, 22), isComplete: true});

  await load(1, page(7, 1), 3);
  expect(list().ids).toEqual([7]);
});

test('a show that is put away leaves the list at once, until it is taken back or listed again', async () => {
  const archive = (archived: boolean) =>
    AppStore.dispatch({type: 'SHOW_CHANGED', payload: {showId: 5, user: {archived}}});
  const shown = () => getShowsToWatch(AppStore.getState());
  await load(1, [show(5, 2), show(6, 2)]);
  await archive(true);
  expect(shown()).toEqual([6]);
  // The show was only held back, so it returns to its old place.
  await archive(false);
  expect(shown()).toEqual([5, 6]);
  await AppStore.dispatch({type: 'SHOW_CHANGED', payload: {showId: 5, user: null}});
  expect(shown()).toEqual([6]);
  // An answer that lists show 5 again outweighs the earlier removal.
  await load(1, [show(5, 2), show(6, 2)]);
  expect(shown()).toEqual([5, 6]);
});

test('picks stay until they are marked or no longer offered, and hidden episodes stay in the list', async () => {
  const pick = (episodeId: number) =>
    AppStore.dispatch({type: 'EPISODE_TO_WATCH_PICKED', payload: {episodeId}});
  await load(1, [show(5, 4)], 3);
  // Picking 53 a second time lets it go.
  for (const id of [51, 52, 53, 53]) await pick(id);
  expect(picked()).toEqual([51, 52]);
  await change({hidden: true}, 52);
  // With three episodes per show a hidden one stays in the row, but it can't be marked and so is
  // no longer picked.
  expect([picked(), leftOf(5)?.episodeIds]).toEqual([[51], [51, 52, 53, 54]]);
  await mark(51);
  await pick(53);
  // 53 is now among the first three left. 52 is still stored as picked, but is filtered out as
  // hidden.
  expect(picked()).toEqual([53]);
  // Watched on another device.
  await load(1, [{unseen: show(5, 4).unseen.slice(3)}], 3);
  expect(picked()).toEqual([]);
  await pick(54);
  await load(1, [show(5, 4)]);
  // This answer has one episode per show, where nothing is picked, so the picks are cleared.
  expect(picked()).toEqual([]);
});

test.each([
  ['episodesToWatch', fetchEpisodesToSee, 20],
  ['moviesToWatch', fetchMoviesToWatch, 15],
] as const)('%s goes on after a page with a record that can’t be used', async (name, fetch, perPage) => {
  // The empty record is dropped, but the page was sent full. Counting only the 19 usable shows of
  // 20 would end the list too early.
  const titles = [{}, ...Array.from({length: perPage - 1}, (_, id) => ({id: id + 1}))];
  await openSdk({path: '*', body: {total: 45, shows: titles, movies: titles}});
  await fetch();
  expect(AppStore.getState()[name].isComplete).toBe(false);
  expect(AppStore.getState()[name].pages).toHaveLength(1);
});
