import {imageCache} from '#/app/platform/imageCache';
import {keyValue} from '#/app/platform/keyValue';
import {readableBytes} from '#/app/services/format/number';
import {ErrorLogger} from '#/app/services/logger';
import {AppStorage, cache} from './entries';
import {emptyImageCache} from './images';
import {getStorageKey, setStorageKey, VISITOR} from './places';

/** Set by the store, which is created after the storage. */
interface Store {
  /** The suffix of the signed-in account, or that of visitors. */
  getStorageKey(): string;
  /** Deletes what the store persists by itself. */
  emptyCache(): void;
}
let emptyStore = () => {};

export function connectStorage(store: Store) {
  setStorageKey(store.getStorageKey);
  emptyStore = store.emptyCache;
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

/** Deletes an account's lists and all pictures, but no settings, drafts or tokens. */
export async function emptyCache(suffix = getStorageKey()): Promise<void> {
  for (const entry of Object.values(cache)) entry.remove(suffix);
  const isMeant = (key: string) =>
    FAMILIES.some(name => key.includes(name)) ||
    FORMER.includes(key) ||
    FORMER_OF_ACCOUNTS.some(name => key === name + suffix);
  for (const key of keyValue.keys().filter(isMeant)) keyValue.remove(key);
  emptyStore();
  emptyImageCache();
  await imageCache.clear();
}

/** Some Android phones can't read values above 2 MB. */
const TOO_LARGE = 1_900_000;

/** The size of all values in bytes, and the accounts with one too large to last, whose cache must be emptied. */
export function computeStorageSize() {
  const accounts = Object.values(AppStorage.accounts.get() ?? {});
  const suffixes = [VISITOR, ...accounts.map(({storageKey}) => storageKey)];
  const fullAccounts = new Set<string>();
  let totalSize = 0;
  for (const key of keyValue.keys()) {
    const size = new TextEncoder().encode(keyValue.get(key) ?? '').length;
    totalSize += size;
    if (size < TOO_LARGE) continue;
    const suffix = suffixes.find(each => each !== '' && key.endsWith(each)) ?? '';
    fullAccounts.add(suffix);
    // Without the suffix, reports of the same kind of list are counted together.
    const name = key.slice(0, key.length - suffix.length);
    ErrorLogger.error(`[STORAGE] key => ${name} size => ${readableBytes(size)}`);
  }
  return {totalSize, fullAccounts: [...fullAccounts]};
}

/**
 * Deletes everything except what can't be requested again: Apple's credential, and what the service has still to be told
 * once its member is back.
 */
export function clearStorage() {
  for (const key of keyValue.keys()) if (!key.startsWith('@TL_CHANGES_TO_SEND_')) keyValue.remove(key);
  for (const entry of [AppStorage.token, AppStorage.previousToken, AppStorage.accounts]) entry.remove();
}
