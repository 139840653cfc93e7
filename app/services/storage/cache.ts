import {imageCache} from '#/app/platform/imageCache';
import {keyValue} from '#/app/platform/keyValue';
import {readableBytes} from '#/app/services/format/number';
import {ErrorLogger} from '#/app/services/logger';
import {AppStorage, cache, habits} from './entries';
import {emptyImageCache} from './images';
import {getStorageKey, setStorageKey, VISITOR} from './places';

/** Set by the store, which is created after the storage. */
interface Store {
  /** The suffix of the signed-in account, or that of visitors. */
  getStorageKey(): string;
  /** Deletes the lists that the store persists by itself. */
  emptyLists(): void;
  /** Shows titles with all tags again. */
  resetTags(): void;
}
let store: Partial<Store> = {};

export function connectStorage(created: Store) {
  store = created;
  setStorageKey(created.getStorageKey);
}

/** Keys that contain an id. They are deleted for all accounts, as ids can't be told from suffixes. */
const FAMILIES = [
  '@TL_MEMBER_ALL_ITEMS',
  '@TL_STORAGE_FAVORITE_SHOWS',
  '@SCREENER_BANNER_HIDDEN',
  '@SCREENER_BANNER_PLAYED',
];
/** What earlier versions kept. */
const FORMER = ['NETFLIX', 'DISCORD', 'AUTOSHARE', 'RECO'].map(name => `@${name}_BANNER_HIDDEN`);
const FORMER_OF_ACCOUNTS = [
  '@TL_STORAGE_SHOWS_LIST',
  '@TL_STORAGE_MOVIES_LIST',
  '@TL_STORAGE_CURRENT_SHOWS',
  '@TL_STORAGE_ACTIVE_SHOWS',
  '@TL_STORAGE_ARCHIVE_SHOWS',
  '@TL_MEMBER_INFO',
  '@TL_MEMBER_SUMMARY',
];

/** The suffixes of all accounts on this phone, and that of visitors. */
export function getAllSuffixes(): Set<string> {
  const accounts = Object.values(AppStorage.accounts.get() ?? {});
  return new Set(['', VISITOR, ...accounts.map(({storageKey}) => storageKey)]);
}

/** Deletes an account's lists and all pictures, which can be loaded again. */
export async function emptyLists(suffix = getStorageKey()): Promise<void> {
  for (const entry of Object.values(cache)) entry.remove(suffix);
  const isMeant = (key: string) =>
    FAMILIES.some(name => key.includes(name)) ||
    FORMER.includes(key) ||
    FORMER_OF_ACCOUNTS.some(name => key === name + suffix);
  for (const key of keyValue.keys().filter(isMeant)) keyValue.remove(key);
  emptyImageCache();
  await imageCache.clear();
}

/** What members can ask for. Besides the lists, it deletes their habits, but no settings, drafts or tokens. */
export async function emptyCache(suffix = getStorageKey()): Promise<void> {
  for (const entry of Object.values(habits)) entry.remove(suffix);
  store.emptyLists?.();
  store.resetTags?.();
  await emptyLists(suffix);
}

const sizeOf = (key: string) => new TextEncoder().encode(keyValue.get(key) ?? '').length;

/** The size of all that is stored, in bytes. */
export const computeStorageSize = () => keyValue.keys().reduce((total, key) => total + sizeOf(key), 0);

/** Some Android phones can't read values above 2 MB. */
const TOO_LARGE = 1_900_000;

const lists = [...Object.values(cache).map(({key}) => key), ...FAMILIES, ...FORMER_OF_ACCOUNTS];

/** A list that has grown too large to last goes alone, and is loaded again. */
export function dropLargeLists() {
  for (const key of keyValue.keys()) {
    const size = sizeOf(key);
    if (size < TOO_LARGE) continue;
    const list = lists.find(name => key.startsWith(name));
    // Without the account's suffix, reports of the same kind of list are counted together.
    ErrorLogger.error(`[STORAGE] key => ${list ?? key.replace(/_\d+$/, '')} size => ${readableBytes(size)}`);
    if (list) keyValue.remove(key);
  }
}

/**
 * Deletes everything except what can't be requested again: Apple's credential, and what the service has still to be
 * told once its member is back.
 */
export function clearStorage() {
  for (const key of keyValue.keys()) if (!key.startsWith('@TL_CHANGES_TO_SEND_')) keyValue.remove(key);
  for (const entry of [AppStorage.token, AppStorage.previousToken, AppStorage.accounts]) entry.remove();
}
