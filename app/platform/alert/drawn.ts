import {useSyncExternalStore} from 'react';
import {platformKind} from '../kind';
import type {AlertButton, AlertOptions, DrawnAlert} from './types';

let waiting: DrawnAlert[] = [];
let drawn = 0;
const listeners = new Set<() => void>();

function change(next: DrawnAlert[]) {
  waiting = next;
  for (const listener of [...listeners]) listener();
}

/** A dialog's buttons, as this phone shows them. */
export const buttonsOf = ({buttons = [{text: 'OK'}]}: AlertOptions): AlertButton[] =>
  platformKind === 'android'
    ? buttons.map(button => ({...button, text: button.text.toUpperCase()}))
    : buttons;

export function drawAlert(options: AlertOptions) {
  const id = ++drawn;
  const close = () => change(waiting.filter(alert => alert.id !== id));
  change([...waiting, {...options, buttons: buttonsOf(options), id, close}]);
}

function follow(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The dialog to draw now: one after the other, oldest first. */
export const useDrawnAlert = (): DrawnAlert | undefined => useSyncExternalStore(follow, () => waiting[0]);
