/*
 * Feeds a row of times to one mounted hook and compares what it shows after each.
 */
import {renderHook} from '@testing-library/react-native';
import {useTimedEvent} from './timedEvents';

test('what belongs to a time is shown then, and again only after something else', () => {
  const timed = [
    {id: 1, time: 10, end: 20},
    {id: 2, time: 15, end: 30},
  ];
  const {result, rerender} = renderHook((time: number) => useTimedEvent(timed, time), {initialProps: 0});
  // The first 12 shows nothing, as event 1 is still the latest; the last one shows it again,
  // because event 2 came at 25.
  const shown = [9.9, 16.7, 5, 12, 25, 31, 12].map(time => {
    rerender(time);
    return result.current.isShown && result.current.event?.id;
  });
  expect(shown).toEqual([false, 1, false, false, 2, false, 1]);
});
