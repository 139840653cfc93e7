import {useSyncExternalStore} from 'react';
import type {AlertOptions, DrawnAlert} from './types';

let waiting: DrawnAlert[] = [];
const listeners = new Set<() => void>();

function change(next: DrawnAlert[]) {
  waiting = next;
  for (const listener of [...listeners]) listener();
}

export function drawAlert(options: AlertOptions) {
  const alert: DrawnAlert = {...options, close: () => change(waiting.filter(other => other !== alert))};
  change([...waiting, alert]);
}

/** The dialog that the root component has to draw now; one after the other, oldest first. */
export const useDrawnAlert = (): DrawnAlert | undefined =>
  useSyncExternalStore(
    listener => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    () => waiting[0],
  );
