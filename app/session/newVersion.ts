import {AppRatingPrompt} from '#/app/services/appRating';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {events} from '#/app/services/events';
import {AppStorage, emptyLists, getAllSuffixes} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {onAction} from '#/app/store/onAction';

/** The version before the update, until that is announced. */
let replaced: string | null = null;

/** At the first start after an update: lets the stored lists go as soon as new ones have come. */
export function noticeNewVersion() {
  const version = DeviceConfig.getVersion();
  const last = AppStorage.lastVersionStored.get();
  if (version === last) return;
  replaced = last;
  // What a visitor has loaded is for the onboarding.
  AppStorage.cacheOutdated.set(AppStorage.token.get() !== null);
  AppStorage.lastVersionStored.set(version);
  // Earlier versions left it on the phone after each change of accounts. Today's first link would lead nowhere.
  if (AppStorage.deeplinkRestart.get() === 'reload') AppStorage.deeplinkRestart.remove();
  // They also left a completed onboarding as started. One that is under way goes on.
  if (AppStorage.onboardingCompleted.get()) AppStorage.onboardingStarted.set(false);
}

/**
 * Deletes the lists of an earlier version once there are newer ones: without a connection, they are better than none.
 * They go for every account, since the member may change to another one later.
 */
export const subscribeToNewLists = () =>
  onAction('FETCH_USER', () => {
    if (!AppStorage.cacheOutdated.get()) return;
    for (const suffix of getAllSuffixes()) void emptyLists(suffix);
    AppStorage.cacheOutdated.set(false);
  });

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
