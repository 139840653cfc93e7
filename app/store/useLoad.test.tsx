/*
 * Renders the hook with a request that fails twice and then succeeds, and counts the requests as
 * the connection comes back.
 */
import {act, renderHook, waitFor} from '@testing-library/react-native';
import {events} from '#/app/services/events';
import {useLoad} from './useLoad';

test('what failed is asked for again when the connection is back, and what was answered is not', async () => {
  const answers = [undefined, undefined, 'a show'];
  const request = jest.fn(async () => answers.shift());
  const {result} = renderHook(() => useLoad(request, []));
  await waitFor(() => expect(result.current.state).toBe('failed'));
  // The screen refreshes by itself as well: that is one request.
  await act(async () => {
    events.emit('hideConnectionBanner');
    // Starts a newer run before the microtask queued by the event gets its turn, so that one asks
    // nothing.
    await result.current.again();
  });
  expect([request.mock.calls.length, result.current.state]).toEqual([2, 'failed']);
  await act(async () => events.emit('hideConnectionBanner'));
  await waitFor(() => expect(result.current).toMatchObject({state: 'ready', result: 'a show'}));
  await act(async () => events.emit('hideConnectionBanner'));
  // A fourth request would find the answers used up, and turn the state to failed.
  expect(request).toHaveBeenCalledTimes(3);
});
