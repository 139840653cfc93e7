import {act, renderHook, waitFor} from '@testing-library/react-native';
import {AppStore, StoreProvider} from '#/app/store';
import {ApiSdk} from '#/sdk';
import {useCollection} from './useCollection';

/** What the service holds of each section. */
const shelves: Record<string, number[]> = {};
const fill = (first: number, count: number) => Array.from({length: count}, (_, place) => first + place);

let asked: string[] = [];
/** Whether the last request is answered. */
let answers: () => boolean | Promise<boolean>;

function openList(userId: number, settings?: object) {
  const {result, ...rest} = renderHook(
    () =>
      useCollection({
        kind: 'shows',
        userId,
        sections: Object.keys(shelves),
        settings,
        async ask(section, offset) {
          asked.push(`${section} ${offset}`);
          const ids = shelves[section]?.slice(offset, offset + 30) ?? [];
          return (await answers()) ? {ids, total: shelves[section]?.length} : undefined;
        },
      }),
    {wrapper: StoreProvider},
  );
  return {
    ...rest,
    list: () => result.current,
    sizes: () => result.current.sections.map(({ids}) => ids.length),
  };
}

beforeEach(() => {
  asked = [];
  answers = () => true;
  Object.assign(shelves, {current: fill(1, 60), active: fill(100, 2)});
});

test('reads every section to its end, and shows it at once the next time', async () => {
  const {list, sizes, unmount} = openList(1);
  await waitFor(() => expect(list().isComplete).toBe(true));
  expect(sizes()).toEqual([60, 2]);
  expect(asked).toEqual(['current 0', 'current 30', 'current 60', 'active 0']);
  unmount();
  expect(openList(1).sizes()).toEqual([60, 2]);
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(asked).toHaveLength(4);
});

test('a page that fails ends the reading, which goes on there when the list opens again', async () => {
  answers = () => asked.length !== 2;
  const first = openList(2);
  await waitFor(() => expect(first.list().load.state).toBe('failed'));
  expect(first.sizes()).toEqual([30, 0]);
  first.unmount();
  const second = openList(2);
  await waitFor(() => expect(second.list().isComplete).toBe(true));
  expect(asked).toEqual(['current 0', 'current 30', 'current 30', 'current 60', 'active 0']);
});

test('a change in the middle of a request begins anew, without the late answer', async () => {
  let answerLate = (_: boolean) => {};
  answers = () => asked.length !== 2 || new Promise(resolve => (answerLate = resolve));
  ApiSdk.setUser({token: 'a', userId: 3});
  const {list, sizes} = openList(3);
  await waitFor(() => expect(asked).toEqual(['current 0', 'current 30']));
  shelves.current = fill(1, 5);
  const now = {type: 'SHOW_CHANGED', payload: {showId: 2, user: null}} as const;
  const change = {method: 'DELETE', address: 'shows/show?id=2', now};
  act(() => void AppStore.dispatch({type: 'CHANGE_MADE', payload: change}));
  expect(sizes()).toEqual([29, 0]);
  act(() => void AppStore.dispatch({type: 'CHANGE_ENDED', payload: {change, isTaken: true}}));
  await waitFor(() => expect(list().isComplete).toBe(true));
  await act(async () => answerLate(true));
  expect(sizes()).toEqual([5, 2]);
});

test('with other settings it is another list', async () => {
  const {list, unmount} = openList(4, {order: 'alphabetical'});
  await waitFor(() => expect(list().isComplete).toBe(true));
  unmount();
  expect(openList(4, {order: 'last_seen'}).sizes()).toEqual([0, 0]);
});
