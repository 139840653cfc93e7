import {keyValue} from '#/app/platform/keyValue';
import {ErrorLogger} from '#/app/services/logger';
import {clearStorage} from './cache';
import {migrateChanges, migrateSecrets} from './migration';

export {
  clearStorage,
  computeStorageSize,
  connectStorage,
  dropLargeLists,
  emptyCache,
  emptyLists,
  getAllSuffixes,
} from './cache';
export type {
  Account,
  ListeningPosition,
  MemberRecord,
  OnboardingData,
} from './entries';
export {AppStorage} from './entries';
export type {PushKind, SearchChoice} from './filters';
export {emptyOldImageCache} from './images';
export {writeLater, writeNow} from './later';
export {dropChangesOfAnotherPhone} from './migration';
export {getStorageKey} from './places';
export {areSecretsKept} from './secrets';

// iOS keeps secrets when the app is deleted. After a new installation the member must be signed out.
if (keyValue.keys().length === 0) clearStorage();
// Nothing starts without this module, not even the page that says that something is wrong.
for (const migrate of [migrateSecrets, migrateChanges]) {
  try {
    migrate();
  } catch (error) {
    ErrorLogger.error(error);
  }
}
