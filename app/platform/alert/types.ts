import type {KeyboardTypeOptions} from 'react-native';

export interface AlertButton {
  text: string;
  /** Hears what stands in the text field, if there is one. */
  onPress?: (typed: string) => void;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface AlertOptions {
  title?: string;
  message?: string;
  /** At most three. */
  buttons: AlertButton[];
  /** Asks for a text. */
  field?: {value?: string; keyboardType?: KeyboardTypeOptions};
  /** Whether a touch beside the dialog closes it, where the system knows that. Off by default. */
  cancelable?: boolean;
}

/** A dialog that the system lacks and the app draws by itself. */
export interface DrawnAlert extends AlertOptions {
  id: number;
  close(): void;
}
