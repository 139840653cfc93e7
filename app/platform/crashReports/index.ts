import * as Sentry from '@sentry/react-native';
import {cleaned} from './breadcrumbs';
import type {CrashReports} from './types';

export type * from './types';

/** No faults of the app: there is no connection, or the system needed the memory. */
const IGNORED = [
  'OutOfMemory',
  'The OS most likely terminated your app because it overused RAM.',
  'Network request failed',
];

/**
 * iOS notes every request by itself, with its query, which may hold a password or a token. Ours are noted already. Only
 * the reporter's iOS part knows this option, so its types lack it.
 */
const withoutOwnRequests = {enableNetworkBreadcrumbs: false};

export const crashReports: CrashReports = {
  start: ({address, release, distribution}) =>
    Sentry.init({
      ...withoutOwnRequests,
      dsn: address ?? undefined,
      release,
      dist: distribution,
      attachStacktrace: true,
      enableWatchdogTerminationTracking: false,
      enableNativeCrashHandling: false,
      enableAutoPerformanceTracing: false,
      ignoreErrors: IGNORED,
      beforeBreadcrumb: cleaned,
      // What the phone itself has noted joins a report only now.
      beforeSend: event => ({...event, breadcrumbs: event.breadcrumbs?.map(cleaned)}),
    }),
  setTag: (name, value) => Sentry.setTag(name, value),
  setUser: user => Sentry.setUser(user),
  addBreadcrumb: breadcrumb => Sentry.addBreadcrumb(breadcrumb),
  report(problem, level = 'error') {
    if (typeof problem === 'string') Sentry.captureMessage(problem, level);
    else Sentry.captureException(problem, {level});
  },
  onUncaught(listener) {
    const systems = ErrorUtils.getGlobalHandler();
    ErrorUtils.setGlobalHandler((error, isFatal) => {
      listener(error);
      systems(error, isFatal);
    });
  },
};
