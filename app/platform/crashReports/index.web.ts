import {fakePhone} from '../fakePhone';
import {cleaned} from './breadcrumbs';
import type {CrashReports} from './types';

export type * from './types';

const {recorded} = fakePhone;

export const crashReports: CrashReports = {
  start: () => undefined,
  setTag: (name, value) => {
    recorded.crashTags[name] = value;
  },
  setUser: ({id}) => {
    recorded.crashTags.user = id;
  },
  addBreadcrumb: breadcrumb => void recorded.breadcrumbs.push(cleaned(breadcrumb)),
  report: (problem, level = 'error') => void recorded.crashReports.push({problem: String(problem), level}),
  onUncaught(listener) {
    globalThis.window?.addEventListener?.('error', ({error}) => listener(error));
    globalThis.window?.addEventListener?.('unhandledrejection', ({reason}) => listener(reason));
  },
};
