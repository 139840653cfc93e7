import * as System from 'expo-secure-store';
import type {SecureStore} from './types';

/** The system takes letters, digits, ".", "-" and "_" in names, and about 2 KB a value. */
const nameOf = (key: string, part: number) => `${key.replace(/[^\w.-]/g, '_')}.${part}`;
const PART_LENGTH = 1_000;
/** A push may start the app while the phone is locked. */
const options = {keychainAccessible: System.AFTER_FIRST_UNLOCK};

/** The system's own store for secrets. A value lies in it in numbered parts; an empty part ends it. */
export const secureStore: SecureStore = {
  get(key) {
    let value = '';
    for (let part = 0; ; part++) {
      const text = System.getItem(nameOf(key, part));
      if (!text) return value || null;
      value += text;
    }
  },
  set(key, value) {
    let part = 0;
    for (; part * PART_LENGTH < value.length; part++) {
      System.setItem(nameOf(key, part), value.slice(part * PART_LENGTH, (part + 1) * PART_LENGTH), options);
    }
    // Nothing stays of a longer one before.
    do System.setItem(nameOf(key, part++), '', options);
    while (isLeft(key, part));
  },
  remove(key) {
    try {
      secureStore.set(key, '');
    } catch (error) {
      // This needs no key to encrypt with.
      void System.deleteItemAsync(nameOf(key, 0), options).catch(() => undefined);
      throw error;
    }
  },
};

/** A part that can't be decrypted any more does no harm behind an empty one. */
function isLeft(key: string, part: number): boolean {
  try {
    return Boolean(System.getItem(nameOf(key, part)));
  } catch {
    return false;
  }
}
