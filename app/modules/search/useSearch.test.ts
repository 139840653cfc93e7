/*
 * Drives `useSearch` with fake timers and a `find` that answers with its own text, so the results
 * tell which search they came from.
 */
import {act, renderHook} from '@testing-library/react-native';
import {useSearch} from './useSearch';

test('a blank more is no other search, and what is typed in one go is searched once', async () => {
  jest.useFakeTimers();
  const find = jest.fn(async (text: string) => text);
  const {result} = renderHook(() => useSearch(find));
  const type = async (...texts: string[]) => {
    act(() => {
      for (const text of texts) result.current.type(text);
    });
    // Longer than the pause of 500 ms, so a waiting search starts.
    await act(() => jest.advanceTimersByTimeAsync(600));
  };
  await type('t', 'th', 'the');
  await type('the ');
  expect(result.current).toMatchObject({text: 'the ', results: 'the'});
  // 'the s' replaced the wanted text, so going back to 'the ' does search again.
  await type('the s', 'the ');
  expect(find.mock.calls).toEqual([['the'], ['the ']]);
});
