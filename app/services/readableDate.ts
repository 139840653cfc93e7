import {useSyncExternalStore} from 'react';
import {AppStateTracker} from './appState';
import {readableDate} from './format';

/** A moment as one would say it: "3 hours ago". It is written anew when the app comes back from the background. */
export const useReadableDate = (...of: Parameters<typeof readableDate>): string =>
  useSyncExternalStore(AppStateTracker.addEnterActiveEvent, () => readableDate(...of));
