import {imageCache} from '#/app/platform/imageCache';
import {keyValue} from '#/app/platform/keyValue';
import {readableBytes} from '#/app/services/format/number';
import {ErrorLogger} from '#/app/services/logger';
import {cache, settings} from './entries';
import {emptyImageCache} from './images';
import {getStorageKey, setStorageKey} from './places';

/** What the storage needs of the store, which is made after it and hands itself in. */
interface Store {
  /** The suffix of the signed-in account. */
  getStorageKey(): string;
  /** Lets go of what the store keeps on the device by itself. */
  emptyCache(): void;
}
let emptyStore = () => {};

export function connectStorage(store: Store) {
  setStorageKey(store.getStorageKey);
  emptyStore = store.emptyCache;
}

/** Values that lie under many names, taken from every account: nothing in a name tells where an id ends. */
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

/** Takes away an account's lists and all pictures. Settings, drafts and who is signed in stay. */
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

/** Some Android phones read back no value above 2 MB. */
const TOO_LARGE = 1_900_000;

/** How much the values take, in bytes, and the accounts that hold one too large to last: their cache has to go. */
export function computeStorageSize() {
  const suffixes = Object.values(settings.Accounts.get() ?? {}).map(({storageKey}) => storageKey);
  const fullAccounts = new Set<string>();
  let totalSize = 0;
  for (const key of keyValue.keys()) {
    const size = new TextEncoder().encode(keyValue.get(key) ?? '').length;
    totalSize += size;
    if (size < TOO_LARGE) continue;
    ErrorLogger.error(`[STORAGE] key => ${key} size => ${readableBytes(size)}`);
    fullAccounts.add(suffixes.find(suffix => suffix !== '' && key.endsWith(suffix)) ?? '');
  }
  return {totalSize, fullAccounts: [...fullAccounts]};
}

/** Everything goes but Apple's credential, which cannot be had a second time. */
export function clear() {
  keyValue.clear();
  for (const entry of [settings.Token, settings.PreviousToken, settings.Accounts]) entry.remove();
}
