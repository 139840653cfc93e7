import type {KeyValueStore} from './types';

/**
 * Lets the app go on when the device is full: what can't be written is only missing at the next start. What is there
 * already isn't written again, since that costs more than to look.
 */
export const evenIfFull = (store: KeyValueStore): KeyValueStore => ({
  ...store,
  set(key, value) {
    try {
      if (store.get(key) !== value) store.set(key, value);
    } catch {}
  },
});
