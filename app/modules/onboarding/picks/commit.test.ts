import {fakePhone} from '#/app/platform/fakePhone';
import {ConnectivityMonitor} from '#/app/services/connectivity';
import {countUnsent} from '#/app/session/watchedSoFar';
import {AppStore} from '#/app/store';
import type {Movie} from '#/sdk/movies/types';
import {episodeOf} from '#/sdk/shows/episodes';
import type {Show} from '#/sdk/shows/types';
import {openSdk} from '#/sdk/testing';
import type {Asked} from '#/service/control';
import {sendPicks} from './commit';

/** Whoever signed in to an older account may want a movie that they have watched. */
const watchedBefore = 2;
const showIds = Array.from({length: 16}, (_, index) => index + 1);

/** A service, and how many requests it had to answer at the same time. */
async function open() {
  const sdk = await openSdk({path: '*', delay: 100});
  const answer = globalThis.fetch;
  const load = {now: 0, most: 0};
  globalThis.fetch = (...request) => {
    load.most = Math.max(load.most, ++load.now);
    return answer(...request).finally(() => load.now--);
  };
  return {...sdk, load};
}

type Sdk = Awaited<ReturnType<typeof open>>;

beforeEach(() => {
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask']});
  for (const id of showIds) {
    void AppStore.dispatch({
      type: 'WELCOME_ADD_SHOW',
      payload: {id, season: 1, episode: 1} as unknown as Show,
    });
  }
  void AppStore.dispatch({type: 'ADD_SEEN_MOVIE', payload: {id: 1} as Movie});
  for (const id of [watchedBefore, 8]) {
    void AppStore.dispatch({type: 'ADD_NOT_SEEN_MOVIE', payload: {id} as Movie});
  }
});

test('everything is sent, a few requests at a time, and a show is followed before it is marked', async () => {
  const {asked, load} = await open();
  const seen: number[] = [];
  let isDone = false;
  void sendPicks(({percent}) => seen.push(percent)).then(() => (isDone = true));
  await jest.advanceTimersByTimeAsync(10_000);
  expect(isDone).toBe(true);
  expect(load.most).toBeLessThanOrEqual(4);
  expect(seen).toEqual([...seen].sort((one, other) => one - other));
  expect(seen.at(-1)).toBe(100);

  const requests = await asked();
  const marks = requests.filter(({path}) => path === 'episodes/watched');
  expect(marks).toHaveLength(showIds.length);
  for (const id of showIds) {
    const added = requests.findIndex(({path, query}) => path === 'shows/show' && query.id === `${id}`);
    const found = requests.findIndex(
      ({path, query}) => path === 'episodes/search' && query.show_id === `${id}`,
    );
    expect(added).toBeGreaterThanOrEqual(0);
    expect(found).toBeGreaterThan(added);
  }
  expect(requests.filter(({path}) => path === 'episodes/search')).toHaveLength(showIds.length);
  const movies = requests
    .filter(({method, path}) => method === 'POST' && path === 'movies/movie')
    .map(({query}) => query);
  expect(movies).toEqual([
    {id: '1', state: '1'},
    {id: '8', state: '0'},
  ]);
});

const marksOf = (requests: Asked[]) =>
  new Set(requests.filter(({path}) => path === 'episodes/watched').map(({query}) => query.id)).size;

test.each([
  ['connection', fakePhone.goOffline, fakePhone.goOnline],
  ['service', ({answer}: Sdk) => answer([{path: '*', status: 503, body: {}}]), ({answer}: Sdk) => answer([])],
])(
  'without a %s the member waits half a minute at most, and nothing is missing later',
  async (_, lose, regain) => {
    const sdk = await open();
    const {asked} = sdk;
    const stop = ConnectivityMonitor.initialize();
    const end = jest.fn();
    void sendPicks(() => undefined).then(end);
    await jest.advanceTimersByTimeAsync(250);
    await lose(sdk);
    await jest.advanceTimersByTimeAsync(20_000);
    expect(end).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(10_000);
    expect(end).toHaveBeenCalled();
    expect(marksOf(await asked())).toBe(0);
    await regain(sdk);
    await jest.advanceTimersByTimeAsync(60_000);
    expect(marksOf(await asked())).toBe(showIds.length);
    expect(countUnsent()).toBe(0);
    stop();
  },
);

test('a service that takes few requests at a time gets all of them', async () => {
  const {answer, asked} = await open();
  const busy = {path: 'episodes/search', status: 429, body: {errors: [{code: 1, text: 'Not so fast.'}]}};
  await answer([{...busy, times: 12}]);
  const end = jest.fn();
  void sendPicks(() => undefined).then(end);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(end).toHaveBeenCalled();
  expect(marksOf(await asked())).toBe(showIds.length);
});

test('what the service refuses is left out, and nothing else', async () => {
  const no = {status: 400, body: {errors: [{code: 4001, text: 'No.'}]}};
  const {asked} = await openSdk({path: 'movies/movie', ...no}, {path: 'episodes/search', times: 1, ...no});
  const end = jest.fn();
  void sendPicks(() => undefined).then(end);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(end).toHaveBeenCalled();
  expect(marksOf(await asked())).toBe(showIds.length - 1);
});

test.each([
  ['the end, where its seasons aren’t known', {id: 1, completed: true}, 'S02E07'],
  ['an episode to come', {id: 1, season: 2, episode: 8}, 'S02E07'],
  ['one that has long been out', {id: 1, season: 1, episode: 3}, 'S01E03'],
  ['the first of a show to come', {id: 20, season: 1, episode: 1}, undefined],
])('a show watched up to %s is marked as far as it is out', async (_, pick, code) => {
  jest.setSystemTime(new Date('2026-03-09T20:00:00+01:00'));
  const {asked} = await open();
  void AppStore.dispatch({type: 'WELCOME_ADD_SHOW', payload: pick as unknown as Show});
  void sendPicks(() => undefined);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(countUnsent()).toBe(0);
  const {showsEpisodes} = AppStore.getState();
  const marked = (await asked())
    .filter(({path}) => path === 'episodes/watched')
    .map(({query}) => episodeOf(showsEpisodes, Number(query.id)))
    .find(episode => episode?.show.id === pick.id);
  expect(marked?.code).toBe(code);
});
