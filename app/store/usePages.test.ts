/*
 * Checks the order of requests and answers in paged lists. The first tests drive `createPages`
 * directly, with fake timers and a service whose answers are given by hand, so that they can come
 * late or in the wrong order. The last two render `usePagedList` with real timers, where each
 * answer has to pass through React's state before the next page is asked for.
 */
import {act, renderHook} from '@testing-library/react-native';
import {events} from '#/app/services/events';
import {list, needed, number, record} from '#/sdk/core/schema';
import {createPages, usePagedList} from './usePages';

/** A service that answers when the test says so. */
function openList(pageCount = 3) {
  const asked: {isFirst: boolean; answer: (value?: string) => Promise<void>}[] = [];
  const taken: string[] = [];
  const pages = createPages<string>({
    ask: isFirst =>
      new Promise(resolve => {
        asked.push({
          isFirst,
          // Without a value the request has failed. The two awaits let `read` go on after its own
          // await, so that the state is settled when the test looks at it.
          async answer(value) {
            resolve(value);
            await Promise.resolve();
            await Promise.resolve();
          },
        });
      }),
    take: answer => taken.push(answer),
    hasMore: () => taken.length < pageCount,
  });
  return {pages, asked, taken};
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('simultaneous refreshes are merged, and outdated answers dropped', async () => {
  const {pages, asked, taken} = openList();
  void pages.refresh();
  // Each wish comes 50 ms after the one before and restarts the pause of 100 ms, so only the last,
  // made at 200 ms, leads to a request, at 300 ms.
  for (let wish = 0; wish < 5; wish++) {
    pages.refreshSoon();
    jest.advanceTimersByTime(50);
  }
  jest.advanceTimersByTime(100);
  expect(asked).toHaveLength(2);
  await asked[1]?.answer('new');
  await asked[0]?.answer('old');
  expect([taken, pages.getState()]).toEqual([['new'], 'ready']);
});

test('a list that failed is asked for once when the connection is back, also if its screen refreshes it', async () => {
  const {pages, asked} = openList();
  void pages.refresh();
  await asked[0]?.answer();
  pages.reconnect();
  // Ends the run that `reconnect` has joined before its microtask checks it, which leaves only the
  // request of the timer.
  pages.refreshSoon();
  await jest.advanceTimersByTimeAsync(100);
  expect(asked).toHaveLength(2);
});

test('a failed page waits for the member, and further pages load after a failed refresh', async () => {
  const {pages, asked, taken} = openList();
  void pages.refresh();
  pages.next(); // not while the list is read
  await asked[0]?.answer('1');
  pages.next();
  await asked[1]?.answer();
  pages.next();
  expect([asked.length, pages.getState(), taken]).toEqual([2, 'failed', ['1']]);
  void pages.again();
  expect(asked[2]?.isFirst).toBe(false);
  await asked[2]?.answer('2');

  void pages.refresh();
  await asked[3]?.answer();
  // Here the first page failed, not a further one, so `next` may go on without `again`.
  pages.next();
  await asked[4]?.answer('3');
  pages.next(); // there is no more
  expect([asked.length, taken]).toEqual([5, ['1', '2', '3']]);
});

test('an unmounted list requests and stores nothing', async () => {
  const {pages, asked, taken} = openList();
  const end = pages.show();
  void pages.refresh();
  pages.refreshSoon();
  end();
  void pages.refresh();
  jest.runAllTimers();
  // The request went out before the unmount, but its run has been stopped, so the answer isn't
  // taken.
  await asked[0]?.answer('late');
  expect([asked.length, taken]).toEqual([1, []]);
});

test('a list of a screen starts with the given records, has no duplicates, and only ends where the service’s does', async () => {
  jest.useRealTimers();
  const all = [{id: 1}, {id: 2}, {id: 2}, {title: 'Without an id'}, {id: 3}, {id: 4}];
  // Drops the record without an id, so the second page keeps one of the two sent. Counted by what
  // is left, it would seem the last one, and 3 and 4 would never load.
  const usable = list(record<{id: number}>({id: needed(number())})())([]);
  const ask = jest.fn(async (offset: number, limit: number) => usable(all.slice(offset, offset + limit)));
  const {result} = renderHook(() => usePagedList(2, ask, [{id: 9}]));
  const ids = () => result.current.data?.map(({id}) => id);
  expect(ids()).toEqual([9]);
  await act(async () => {});
  expect(ids()).toEqual([1, 2]);
  // Asks at offsets 2, 4 and 6. The page at 4 is full, so only the empty one after it ends the
  // list.
  while (result.current.onEndReached) await act(async () => result.current.onEndReached?.());
  expect(ids()).toEqual([1, 2, 3, 4]);
});

test('what has failed in a tunnel is read again at its end', async () => {
  jest.useRealTimers();
  const ask = jest
    .fn()
    .mockResolvedValueOnce(undefined)
    .mockResolvedValue([{id: 1}]);
  const {result} = renderHook(() => usePagedList(2, ask));
  await act(async () => {});
  expect(result.current.load.state).toBe('failed');
  await act(async () => events.emit('hideConnectionBanner'));
  expect(result.current.data).toEqual([{id: 1}]);
});
