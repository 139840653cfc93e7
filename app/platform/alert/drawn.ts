import {createValue, useValue} from '#/app/value';
import {platformKind} from '../kind';
import type {AlertButton, AlertOptions, DrawnAlert} from './types';

const waiting = createValue<readonly DrawnAlert[]>([]);
let drawn = 0;

/** A dialog's buttons, as this phone shows them. */
export const buttonsOf = ({buttons = [{text: 'OK'}]}: AlertOptions): AlertButton[] =>
  platformKind === 'android'
    ? buttons.map(button => ({...button, text: button.text.toUpperCase()}))
    : buttons;

/** What Android's back presses: "Cancel", or the only button. An iPhone's dialogs want an answer. */
export function wayOutOf(buttons: AlertButton[]): AlertButton | undefined {
  if (platformKind === 'ios') return;
  return buttons.length === 1 ? buttons[0] : buttons.find(({style}) => style === 'cancel');
}

export function drawAlert(options: AlertOptions) {
  const id = ++drawn;
  const close = () => waiting.set(waiting.get().filter(alert => alert.id !== id));
  const buttons = buttonsOf(options);
  const wayOut = wayOutOf(buttons);
  function leave() {
    close();
    wayOut?.onPress?.('');
  }
  waiting.set([...waiting.get(), {...options, buttons, leave: wayOut && leave, id, close}]);
}

/** The dialog to draw now: one after the other, oldest first. */
export const useDrawnAlert = (): DrawnAlert | undefined => useValue(waiting, ([oldest]) => oldest);
