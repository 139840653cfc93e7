import {DeviceConfig} from '#/app/services/deviceConfig';
import {AppStore} from '#/app/store';
import {setFailureHandler} from '#/app/store/failures';
import {PushService} from '#/app/store/push';
import {reportFailure} from '#/app/store/reportFailure';
import {AuthHeaderSubscriber} from '#/app/store/subscribers/authHeader';
import {AnalyticsIdentitySubscriber} from '#/app/store/subscribers/identity';
import {RefreshSubscriber} from '#/app/store/subscribers/refresh';
import {StorageSyncSubscriber} from '#/app/store/subscribers/storageSync';
import {followTabPresses} from '#/app/store/subscribers/tabPress';
import {ApiSdk} from '#/sdk';
import {AnalyticsService} from './services/analytics';
import {AppStateTracker} from './services/appState';
import {ConnectivityMonitor} from './services/connectivity';
import {CrashReporter} from './services/crashReporter';
import {ErrorLogger} from './services/logger';

/** Everything that must stand before the first drawing, in this order. */
export function start() {
  CrashReporter.install();
  ApiSdk.init({
    apiHost: DeviceConfig.getServerHost(),
    apiKey: DeviceConfig.getApiKey(),
    apiVersion: DeviceConfig.getApiVersion(),
    siteUrl: DeviceConfig.getSiteHost(),
    apiExtraHeaders: {'Cache-Control': 'no-cache'},
  });
  setFailureHandler(reportFailure);
  ErrorLogger.initialize();

  // Requests carry the new token before anybody else hears of it.
  AppStore.subscribe(AuthHeaderSubscriber(AppStore));
  StorageSyncSubscriber(AppStore);
  followTabPresses();
  RefreshSubscriber();
  AnalyticsIdentitySubscriber();

  AnalyticsService.initTrackers();
  AppStateTracker.initialize();
  ConnectivityMonitor.initialize();
  PushService.initialize();
}
