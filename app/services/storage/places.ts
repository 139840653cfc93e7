import {keyValue} from '#/app/platform/keyValue';
import type {SecureStore} from '#/app/platform/secureStore/types';
import {secrets} from './secrets';

/** How values are stored as text. */
interface Form<T> {
  read(text: string): T;
  write(value: T): string;
}
const asJson: Form<unknown> = {read: JSON.parse, write: JSON.stringify};
const asWords: Form<unknown> = {read: text => text, write: String};

function place<T>(key: string, missing: T, form = asJson as Form<T>, store: SecureStore = keyValue) {
  return {
    key,
    /** Damaged text counts as missing, until the next write. */
    get(): T {
      const text = store.get(key);
      if (text === null) return missing;
      try {
        return form.read(text) ?? missing;
      } catch {
        return missing;
      }
    },
    set(value: T) {
      if (value === null) store.remove(key);
      else store.set(key, form.write(value));
    },
    remove: () => store.remove(key),
  };
}

/** The suffix of visitors, who see nothing of the accounts. */
export const VISITOR = 'anonymous';

/** The suffix of the signed-in account. Set by the store. */
let currentSuffix = () => VISITOR;
export const getStorageKey = () => currentSuffix();
export function setStorageKey(getSuffix: () => string) {
  currentSuffix = getSuffix;
}

/** One value for the whole device. */
export const device = <T>(key: string, missing: T) => place(key, missing);

/** One text for the whole device, stored without quotes. */
export const deviceWords = <T extends string | null>(key: string, missing: T) =>
  place<string | T>(key, missing, asWords as Form<string | T>);

/** One value in the system's secure storage. */
export const secret = <T>(key: string) => place<T | null>(key, null, asJson as Form<T | null>, secrets);
export const secretWords = (key: string) =>
  place<string | null>(key, null, asWords as Form<string | null>, secrets);

/** One value per account: the current one, unless the caller passes another's suffix. */
export function account<T>(key: string, missing: T, form?: Form<T>) {
  const of = (suffix = currentSuffix()) => place(key + suffix, missing, form);
  return {
    key,
    get: (suffix?: string) => of(suffix).get(),
    set: (value: T, suffix?: string) => of(suffix).set(value),
    remove: (suffix?: string) => of(suffix).remove(),
  };
}

/** One value per id, for all accounts. */
export function each<T>(key: string, missing: T) {
  const of = (id: number | string) => place(key + id, missing);
  return {
    get: (id: number | string) => of(id).get(),
    set: (id: number | string, value: T) => of(id).set(value),
    remove: (id: number | string) => of(id).remove(),
  };
}

/** One value per id and account. */
export function accountEach<Id extends number | string, T>(key: string, missing: T) {
  const of = (id: Id, suffix = currentSuffix()) => place(key + id + suffix, missing);
  return {
    get: (id: Id, suffix?: string) => of(id, suffix).get(),
    set: (id: Id, value: T, suffix?: string) => of(id, suffix).set(value),
    remove: (id: Id, suffix?: string) => of(id, suffix).remove(),
  };
}
