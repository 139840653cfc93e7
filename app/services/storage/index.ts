import {keyValue} from '#/app/platform/keyValue';
import {clear, computeStorageSize, emptyCache} from './cache';
import {cache, lists, settings} from './entries';
import {emptyImageCache, emptyOldImageCache, removeImageFileFromCache} from './images';
import {migrateChanges, migrateSecrets} from './migration';
import {getStorageKey, VISITOR} from './places';
import {areSecretsKept} from './secrets';

export {connectStorage} from './cache';
export type {
  Account,
  ListeningPosition,
  MemberRecord,
  OnboardingData,
} from './entries';
export type {PushKind, SearchChoice} from './filters';

// iOS keeps secrets when the app is deleted. After a new installation the member must be signed out.
if (keyValue.keys().length === 0) clear();
migrateSecrets();
migrateChanges();

const entries = {...cache, ...lists, ...settings};
type Entries = typeof entries;
type Operations = {[N in keyof Entries as `get${N}`]: Entries[N]['get']} & {
  [N in keyof Entries as `set${N}`]: Entries[N]['set'];
} & {[N in keyof Entries as `remove${N}`]: Entries[N]['remove']};

const operations = Object.fromEntries(
  Object.entries(entries).flatMap(([name, {get, set, remove}]) => [
    [`get${name}`, get],
    [`set${name}`, set],
    [`remove${name}`, remove],
  ]),
) as Operations;

const SEARCHES_KEPT = 50;

/**
 * What the app stores on the device between runs. Reading and writing are synchronous. Each line of `entries.ts` has
 * three operations here, such as `getFilters()`, `setFilters(filters)` and `removeFilters()`. Values of an account are
 * those of the current one, unless the last argument is another's suffix.
 */
export const AppStorage = {
  ...operations,
  getStorageKey,
  areSecretsKept,

  /** The newest comes first, and each text once. */
  setRecentSearch(text: string, suffix?: string) {
    const others = operations.getRecentSearch(suffix).filter(held => held !== text);
    operations.setRecentSearch([text, ...others].slice(0, SEARCHES_KEPT), suffix);
  },

  /** What a visitor has searched for goes along to their account. */
  moveRecentSearches(suffix: string) {
    for (const text of operations.getRecentSearch(VISITOR).toReversed()) {
      AppStorage.setRecentSearch(text, suffix);
    }
    operations.removeRecentSearch(VISITOR);
  },

  emptyCache,
  emptyImageCache,
  emptyOldImageCache,
  removeImageFileFromCache,
  computeStorageSize,
  clear,
};
