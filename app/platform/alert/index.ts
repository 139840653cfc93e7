import {Alert, Platform} from 'react-native';
import {buttonsOf, drawAlert, wayOutOf} from './drawn';
import type {AlertOptions} from './types';

export {useDrawnAlert} from './drawn';
export type * from './types';

/** Shows a dialog. Every one with buttons or a text field comes from here. */
export function showAlert(options: AlertOptions) {
  const {title = '', message, field} = options;
  const buttons = buttonsOf(options);
  if (!field) {
    const pressed = buttons.map(({onPress, ...button}) => ({...button, onPress: () => onPress?.('')}));
    const wayOut = wayOutOf(buttons);
    Alert.alert(title, message, pressed, {
      cancelable: wayOut !== undefined,
      onDismiss: () => wayOut?.onPress?.(''),
    });
  } else if (Platform.OS === 'ios') {
    const pressed = buttons.map(({onPress, ...button}) => ({
      ...button,
      onPress: (typed?: string) => onPress?.(typed ?? ''),
    }));
    Alert.prompt(title, message, pressed, 'plain-text', field.value, field.keyboardType);
  } else {
    // Android has no dialog with a text field.
    drawAlert(options);
  }
}
