import type {KeyValueStore} from './types';

/** On a full device, what can't be written is missing at the next start. The app must go on meanwhile. */
export const evenIfFull = (store: KeyValueStore): KeyValueStore => ({
  ...store,
  set(key, value) {
    try {
      store.set(key, value);
    } catch {}
  },
});
