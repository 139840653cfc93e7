import {act} from '@testing-library/react-native';
import {usePush} from '#/app/services/navigation';
import {openScreen} from '#/app/testing';
import {createValue, useValue} from '#/app/value';
import {useMove} from './useMove';

const next = createValue(1);
const moves: number[] = [];
let push: ReturnType<typeof usePush>;
function Strip() {
  push = usePush();
  const place = useValue(next);
  useMove(() => moves.push(place), [place]);
  return null;
}
const pass = () => act(() => jest.advanceTimersByTimeAsync(1000));

test('a strip under another page moves when the member is back, and only once', async () => {
  jest.useFakeTimers();
  const {goBack} = openScreen(Strip);
  const cover = () => act(() => push('FilterProfilePage'));
  await pass();
  expect(moves).toEqual([1]);
  cover();
  act(() => next.set(2));
  await pass();
  expect(moves).toEqual([1]);
  goBack();
  await pass();
  cover();
  goBack();
  await pass();
  expect(moves).toEqual([1, 2]);
});
