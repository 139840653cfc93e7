import type {KeyValueStore} from './types';

/** Lets the app go on when the device is full: what can't be written is only missing at the next start. */
export const evenIfFull = (store: KeyValueStore): KeyValueStore => ({
  ...store,
  set(key, value) {
    try {
      store.set(key, value);
    } catch {}
  },
});
