import {crashReports, type Severity} from '#/app/platform/crashReports';
import {ApiSdk} from '#/sdk';
import {ConnectivityMonitor} from './connectivity';

function note(level: Severity, message: string) {
  crashReports.addBreadcrumb({category: 'console', message, level});
  // biome-ignore lint/suspicious/noConsole: for whoever is developing this
  if (__DEV__ && level !== 'info') console.warn(`[${level.toUpperCase()}]`, message);
}

/**
 * Writes to the crash reports and the console. Ids and counts at most: never a name, an address, a password or a token.
 */
export const ErrorLogger = {
  /** Adds every request to later reports, by method, path and status. */
  initialize() {
    ApiSdk.api.setAnswerListener(({method, path, status}) => note('info', `${method} ${path} ${status}`));
  },

  /** Is added to later reports. */
  info: (message: string) => note('info', message),
  warning: (message: string) => note('warning', message),

  /** Sends a report, unless it is only about a missing connection. */
  error(problem: unknown) {
    const message = problem instanceof Error ? problem.message : String(problem);
    note('error', message);
    const isOffline = ConnectivityMonitor.getConnectionType() === 'none';
    if (isOffline || message === 'Network request failed') return;
    crashReports.report(problem instanceof Error ? problem : `[ERROR] ${message}`);
  },
};
