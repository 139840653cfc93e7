import {crashReports, type Severity} from '#/app/platform/crashReports';
import {ApiSdk} from '#/sdk';
import {ConnectivityMonitor} from './connectivity';

function note(level: Severity, message: string) {
  crashReports.addBreadcrumb({category: 'console', message, level});
  // biome-ignore lint/suspicious/noConsole: for whoever is developing this
  if (__DEV__ && level !== 'info') console.warn(`[${level.toUpperCase()}]`, message);
}

/** What went wrong, and what led to it. Ids and counts at most: never a name, an address, a password or a token. */
export const ErrorLogger = {
  /** From now on a report tells the requests before it, by method, path and status. */
  initialize() {
    ApiSdk.api.setAnswerListener(({method, path, status}) => note('info', `${method} ${path} ${status}`));
  },

  /** Goes along with a later report. */
  info: (message: string) => note('info', message),
  warning: (message: string) => note('warning', message),

  /** Is a report, unless it only says that there is no connection. */
  error(problem: unknown) {
    const message = problem instanceof Error ? problem.message : String(problem);
    note('error', message);
    const isOffline = ConnectivityMonitor.getConnectionType() === 'none';
    if (isOffline || message === 'Network request failed') return;
    crashReports.report(problem instanceof Error ? problem : `[ERROR] ${message}`);
  },
};
