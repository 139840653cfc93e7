/*
 * Starts crash reporting and ties each member to the same release text that the reports carry.
 * Uncaught errors arrive as fatal ones, with a mark before their text.
 */
import {crashReports} from '#/app/platform/crashReports';
import {platformKind} from '#/app/platform/kind';
import {DeviceConfig} from './deviceConfig';

/**
 * On Android, version 8.2 gives `android-8.2`, so equal versions of the two phones stay apart.
 */
const getRelease = () => `${platformKind}-${DeviceConfig.getVersion()}`;

/** Reports uncaught errors with the app's version and the member. */
export const CrashReporter = {
  install() {
    const release = getRelease();
    crashReports.start({
      address: DeviceConfig.getSentryDSN(),
      release,
      distribution: DeviceConfig.getBuildNumber(),
    });
    crashReports.setTag('release', release);
    crashReports.onUncaught(error => crashReports.report(`[FATAL] ${error}`, 'fatal'));
  },

  setUser: ({id, login}: {id?: number; login?: string}) =>
    crashReports.setUser({id: String(id ?? ''), username: login ?? '', release: getRelease()}),
};
