import {act, renderHook, waitFor} from '@testing-library/react-native';
import {AppStore} from '#/app/store';
import {list, needed, number, record} from '#/sdk/core/schema';
import {useCards} from './useCards';

test('whoever rates on the way is offered all titles, and congratulated only then', async () => {
  let unrated = [{id: undefined}, ...Array.from({length: 25}, (_, id) => ({id}))];
  const usable = list(record<{id: number}>({id: needed(number())})())([]);
  const fetch = async (page = 1) => usable(unrated.slice(10 * (page - 1), 10 * page));
  const {result} = renderHook(() => useCards({isAll: true, perPage: 10, fetch}));
  const offered = () => result.current.batches.flat().map(({id}) => id);
  await waitFor(() => expect(offered()).toHaveLength(9));
  for (const id of [1, 2, 3, 4]) {
    unrated = unrated.filter(other => other.id !== id);
    await act(() => AppStore.dispatch({type: 'RATE_SHOW', payload: {showId: id, note: 4}}));
  }
  for (let page = 0; page < 3; page++) await act(result.current.loadMore);
  expect(offered()).toEqual(Array.from({length: 25}, (_, id) => id));
  expect(result.current).toMatchObject({isComplete: true, hasEnd: true});

  const {result: other} = renderHook(() => useCards({isAll: true, perPage: 30, fetch}));
  await waitFor(() => expect(other.current).toMatchObject({isComplete: true, hasEnd: false}));
});

test('whoever wants more where there is no more is led back to what they passed over', async () => {
  const fetch = async () => [{id: 1}, {id: 2}];
  const {result} = renderHook(() => useCards({isAll: false, perPage: 10, fetch}));
  await waitFor(() => expect(result.current.batches).toHaveLength(1));
  const goTo = jest.fn();
  result.current.cards.current = {goTo};
  await act(() => result.current.goOn(2));
  expect(goTo.mock.calls).toEqual([[0]]);
  expect(result.current.hasEnd).toBe(false);
});
