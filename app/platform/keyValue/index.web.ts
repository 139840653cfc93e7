import {evenIfFull} from './evenIfFull';
import type {KeyValueStore} from './types';

/** The browser's own storage; tests run without one and keep values in memory. */
export function browserStore(prefix: string): KeyValueStore {
  const storage = globalThis.localStorage ?? memory();
  const keys = () =>
    Array.from({length: storage.length}, (_, index) => storage.key(index) ?? '')
      .filter(key => key.startsWith(prefix))
      .map(key => key.slice(prefix.length));
  return {
    get: key => storage.getItem(prefix + key),
    set: (key, value) => storage.setItem(prefix + key, value),
    remove: key => storage.removeItem(prefix + key),
    keys,
    clear: () => {
      for (const key of keys()) storage.removeItem(prefix + key);
    },
  };
}

function memory(): Pick<Storage, 'length' | 'key' | 'getItem' | 'setItem' | 'removeItem'> {
  const values = new Map<string, string>();
  return {
    get length() {
      return values.size;
    },
    key: index => [...values.keys()][index] ?? null,
    getItem: key => values.get(key) ?? null,
    setItem: (key, value) => void values.set(key, value),
    removeItem: key => void values.delete(key),
  };
}

export const keyValue = evenIfFull(browserStore('app/'));
