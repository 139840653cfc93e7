import {AppRatingPrompt} from '#/app/services/appRating';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {events} from '#/app/services/events';
import {AppStorage, emptyCache} from '#/app/services/storage';
import {VISITOR} from '#/app/services/storage/places';
import {AppStore} from '#/app/store';
import {onAction} from '#/app/store/onAction';

/** Two published versions whose cache the next ones couldn't read. */
const REBUILT = {versions: ['2.21', '1.72'], builds: ['25', '298']};

/** The version before the update, until that is announced. */
let replaced: string | null = null;

/**
 * At the first start after an update: lets the stored lists go as soon as new ones have come, and ends an unfinished
 * onboarding, which may have other steps.
 */
export function cleanCacheForNewVersion() {
  const version = DeviceConfig.getVersion();
  const last = AppStorage.lastVersionStored.get();
  if (version === last) return cleanCacheForRebuild();
  replaced = last;
  // What a visitor has loaded is for the onboarding.
  AppStorage.cacheOutdated.set(AppStorage.token.get() !== null);
  AppStorage.lastVersionStored.set(version);
  if (AppStorage.onboardingStarted.get()) resetOnboardingFlags();
}

/**
 * Lets the stored lists of an earlier version go once the service has answered. Without a connection, they are better
 * than none.
 */
export const subscribeToNewLists = () =>
  onAction('FETCH_USER', () => {
    if (!AppStorage.cacheOutdated.get()) return;
    emptyCaches();
    AppStorage.cacheOutdated.set(false);
  });

/** For every account, since the member may change to another one later. */
function emptyCaches() {
  const suffixes = Object.values(AppStore.getState().accounts).map(({storageKey}) => storageKey);
  for (const suffix of new Set(['', VISITOR, ...suffixes])) void emptyCache(suffix);
}

function cleanCacheForRebuild() {
  const build = DeviceConfig.getBuildNumber();
  const {versions, builds} = REBUILT;
  const isMeant = versions.includes(DeviceConfig.getVersion()) && builds.includes(build);
  if (!isMeant || builds.includes(String(AppStorage.lastBuildNumberStored.get()))) return;
  emptyCaches();
  AppStorage.lastBuildNumberStored.set(build);
}

function resetOnboardingFlags() {
  AppStorage.onboardingStarted.set(false);
  AppStorage.fromAddAccount.set(false);
  AppStorage.onboardingCompleted.set(true);
  AppStorage.onboardingData.remove('');
}

type Update = 'feature' | 'patch' | null;

/** Tells what an update brings: "2.21.0" after "2.20.3" has new features, "2.21.2" after "2.21.0" only fixes. */
export function detectMajorOrFeatureVersion(version: string, last: string): Update {
  const [major = 0, feature = 0, patch = 0] = version.split('.').map(Number);
  const [lastMajor = 0, lastFeature = 0, lastPatch = 0] = last.split('.').map(Number);
  if (major > lastMajor || feature > lastFeature) return 'feature';
  return patch > lastPatch ? 'patch' : null;
}

/** Tells the member what is new, after the first render. The next sign-in looks for streaming apps again. */
export function announceNewVersion() {
  if (replaced === null) return;
  const version = DeviceConfig.getVersion();
  const update = detectMajorOrFeatureVersion(version, replaced);
  replaced = null;
  if (update === 'feature') {
    AppRatingPrompt.compute(10);
    AppStorage.installedPlatformsVerified.remove();
  }
  if (update && AppStore.getState().user.token) events.emit('updateBoxEvent', version);
}
