export type Severity = 'fatal' | 'error' | 'warning' | 'info';

export interface Breadcrumb {
  category: string;
  message?: string;
  level?: Severity;
  data?: Record<string, unknown>;
}

export interface CrashReports {
  /** Without an address nothing is sent. The release is "ios-1.2.0", the distribution its build number. */
  start(options: {address: string | null; release: string; distribution: string}): void;
  setTag(name: string, value: string): void;
  setUser(user: {id: string; username: string; release: string}): void;
  /** What happened before a report goes with it. */
  addBreadcrumb(breadcrumb: Breadcrumb): void;
  report(problem: unknown, level?: Severity): void;
  /** Uncaught errors, before the system's own handler gets them. */
  onUncaught(listener: (error: unknown) => void): void;
}
