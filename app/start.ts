import {setContentLanguage, setFirstWeekDayListener, setLanguage} from '#/app/i18n';
import {keepPhonesUpright} from '#/app/platform/orientation';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {keepChanges} from '#/app/session/changes';
import {announceNewVersion, subscribeToNewLists} from '#/app/session/newVersion';
import {PushService} from '#/app/session/push';
import {reportFailure} from '#/app/session/reportFailure';
import {autoConnectUser, recallSession} from '#/app/session/session';
import {completeSignUp} from '#/app/session/signUp';
import {setFailureHandler} from '#/app/store/failures';
import {AuthHeaderSubscriber} from '#/app/store/subscribers/authHeader';
import {AnalyticsIdentitySubscriber} from '#/app/store/subscribers/identity';
import {OptionsSubscriber} from '#/app/store/subscribers/options';
import {RefreshSubscriber} from '#/app/store/subscribers/refresh';
import {StorageSyncSubscriber} from '#/app/store/subscribers/storageSync';
import {subscribeToTabPresses} from '#/app/store/subscribers/tabPress';
import {setAccessibilityTextValue} from '#/app/theme/typography';
import {ApiSdk} from '#/sdk';
import {AnalyticsService} from './services/analytics';
import {AppRatingPrompt} from './services/appRating';
import {AppStateTracker} from './services/appState';
import {ConnectivityMonitor} from './services/connectivity';
import {CrashReporter} from './services/crashReporter';
import {events} from './services/events';
import {ErrorLogger} from './services/logger';
import {AppStorage, dropLargeLists, emptyOldImageCache, writeNow} from './services/storage';

let showFirstScreen: () => void;
/** Requests wait for it, since each would hold it up by a moment. */
const firstScreen = new Promise<void>(resolve => {
  showFirstScreen = resolve;
});

/** Does what is needed before the first render, in this order. Nothing here waits for the network. */
export function start() {
  CrashReporter.install();
  ApiSdk.init({
    apiHost: DeviceConfig.getServerHost(),
    apiKey: DeviceConfig.getApiKey(),
    apiVersion: DeviceConfig.getApiVersion(),
    siteUrl: DeviceConfig.getSiteHost(),
    beginning: firstScreen,
    apiExtraHeaders: {'Cache-Control': 'no-cache'},
  });
  setFailureHandler(reportFailure);
  keepChanges();
  subscribeToNewLists();
  ErrorLogger.initialize();

  // First, so that the other subscribers' requests carry the new token.
  AuthHeaderSubscriber();
  StorageSyncSubscriber();
  OptionsSubscriber();
  subscribeToTabPresses();
  AnalyticsIdentitySubscriber();

  AnalyticsService.initTrackers();
  AppStateTracker.initialize();
  AppStateTracker.addEnterBackgroundEvent(writeNow);
  ConnectivityMonitor.initialize();
  PushService.initialize();

  if (DeviceConfig.isNormalBuild()) keepPhonesUpright();
  applyLanguages();
  setAccessibilityTextValue(AppStorage.accessibilityTextSize.get());
  recallSession();
  // Last, since restoring the session is no change to react to.
  RefreshSubscriber();
}

/** Applies the member's languages. A change of the interface's language restarts the app. */
function applyLanguages() {
  setLanguage(AppStorage.userPreferedLocale.get());
  setContentLanguage(AppStorage.userPreferedContentLanguage.get());
  setFirstWeekDayListener((day, isChosen) => {
    if (isChosen) AppStorage.userPreferedFirstWeekDay.set(day);
    events.emit('firstDayEvent');
  });
}

/** Loads what is new after the first render, and cleans up. */
export async function refresh() {
  showFirstScreen();
  AppRatingPrompt.compute();
  announceNewVersion();
  await autoConnectUser();
  await completeSignUp();

  emptyOldImageCache();
  dropLargeLists();
}
