import {useEffect, useEffectEvent} from 'react';
import {AppState, type AppStateStatus} from 'react-native';

type Callback = () => void;

let state: AppStateStatus = 'active';
let lastPage = 'HomePage';
const onBackground = new Set<{run: Callback}>();
const onActive = new Set<{run: Callback}>();

/** Gives back the callback's removal. */
function register(callbacks: Set<{run: Callback}>, run: Callback) {
  const entry = {run};
  callbacks.add(entry);
  return () => void callbacks.delete(entry);
}

function follow(next: AppStateStatus) {
  const held = state;
  state = next;
  // A glance at the notifications makes the app inactive for a moment: that is no return.
  if (next === 'background' && held !== 'background') for (const {run} of [...onBackground]) run();
  if (next === 'active' && held === 'background') for (const {run} of [...onActive]) run();
}

/** Whether the app is in front, who wants to know when that changes, and the tab that the member opened last. */
export const AppStateTracker = {
  initialize() {
    const subscription = AppState.addEventListener('change', follow);
    return () => subscription.remove();
  },
  addEnterBackgroundEvent: (callback: Callback) => register(onBackground, callback),
  addEnterActiveEvent: (callback: Callback) => register(onActive, callback),
  getState: () => state,
  setPage(page: string) {
    lastPage = page;
  },
  getLastPage: () => lastPage,
};

/** Runs each time the app comes back from the background, as long as the screen is there. */
export function useEnterActive(callback: Callback) {
  const latest = useEffectEvent(callback);
  useEffect(() => AppStateTracker.addEnterActiveEvent(() => latest()), []);
}

export function useEnterBackground(callback: Callback) {
  const latest = useEffectEvent(callback);
  useEffect(() => AppStateTracker.addEnterBackgroundEvent(() => latest()), []);
}
