/*
 * Runs the store over a map in place of the system's, so that the parts it leaves can be seen.
 */
import {secureStore} from './index';

const mockItems = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItem: (name: string) => mockItems.get(name) ?? null,
  setItem: (name: string, text: string) => void mockItems.set(name, text),
}));

test('a long secret is read as it was written, and leaves nothing behind when it is replaced or removed', () => {
  // 2,500 characters make parts of 1,000, 1,000 and 500, then an empty one.
  const long = 'abcdefghij'.repeat(250);
  secureStore.set('@KEY', long);
  expect(secureStore.get('@KEY')).toBe(long);
  secureStore.set('@KEY', 'short');
  // Parts 1 and 2 of the long value must have been emptied too, or their text would show here.
  expect([...mockItems.values()].join('')).toBe('short');
  // Exactly two full parts: only the empty third one tells `get` to stop.
  secureStore.set('@KEY', long.slice(0, 2000));
  expect(secureStore.get('@KEY')).toHaveLength(2000);
  secureStore.remove('@KEY');
  expect([secureStore.get('@KEY'), ...mockItems.values()].join('')).toBe('');
});
