import {useEffect, useEffectEvent, useSyncExternalStore} from 'react';
import {AppState, type AppStateStatus} from 'react-native';
import {platformKind} from '#/app/platform/kind';

type Callback = () => void;

let state: AppStateStatus = 'active';
let lastPage = 'HomePage';
/** How often the app has come back from the background. */
let returns = 0;
let leftAt = 0;
/** After so long in the background, in milliseconds, others have done something. */
const LONG = 60_000;
const onBackground = new Set<{run: Callback}>();
const onActive = new Set<{run: Callback}>();

/** Returns the unsubscribe function. */
function register(callbacks: Set<{run: Callback}>, run: Callback) {
  const entry = {run};
  callbacks.add(entry);
  return () => void callbacks.delete(entry);
}

function follow(next: AppStateStatus) {
  const previous = state;
  state = next;
  // Pulling down the notifications makes the app inactive for a moment, which doesn't count as a return.
  if (next === 'background' && previous !== 'background') {
    leftAt = Date.now();
    for (const {run} of [...onBackground]) run();
  }
  if (next !== 'active' || previous !== 'background') return;
  returns++;
  for (const {run} of [...onActive]) run();
}

/** Knows whether the app is in the foreground, and remembers which tab was opened last. */
export const AppStateTracker = {
  initialize() {
    // A silent message starts an iPhone's app long before somebody opens it. Android says so at every start.
    if (platformKind === 'ios' && AppState.currentState === 'background') {
      state = 'background';
      leftAt = Date.now();
    }
    const subscription = AppState.addEventListener('change', follow);
    return () => subscription.remove();
  },
  addEnterBackgroundEvent: (callback: Callback) => register(onBackground, callback),
  addEnterActiveEvent: (callback: Callback) => register(onActive, callback),
  getState: () => state,
  /** For the return: whether what is shown may be old. Nobody knows if the clock was set back meanwhile. */
  wasAwayLong() {
    const away = Date.now() - leftAt;
    return away < 0 || away > LONG;
  },
  setPage(page: string) {
    lastPage = page;
  },
  getLastPage: () => lastPage,
};

/** Runs a callback each time the app comes back from the background, while the component is mounted. */
export function useEnterActive(callback: Callback) {
  const latest = useEffectEvent(callback);
  useEffect(() => AppStateTracker.addEnterActiveEvent(() => latest()), []);
}

export function useEnterBackground(callback: Callback) {
  const latest = useEffectEvent(callback);
  useEffect(() => AppStateTracker.addEnterBackgroundEvent(() => latest()), []);
}

const followReturns = (callback: Callback) => register(onActive, callback);

/** Gives another number each time the app comes back: the `key` of what then begins anew. */
export const useReturns = () => useSyncExternalStore(followReturns, () => returns);
