import type {KeyboardTypeOptions} from 'react-native';

export interface AlertButton {
  /** Android writes it in capitals. */
  text: string;
  /** Gets the content of the text field, if there is one. */
  onPress?: (typed: string) => void;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface AlertOptions {
  title?: string;
  message?: string;
  /** At most three. The default is "OK". */
  buttons?: AlertButton[];
  /** Asks for a text. */
  field?: {
    value?: string;
    /** What is typed joins the value, instead of taking its place. */
    isExtended?: boolean;
    keyboardType?: KeyboardTypeOptions;
  };
}

/** A dialog that the system lacks and the app draws by itself. */
export interface DrawnAlert extends AlertOptions {
  buttons: AlertButton[];
  /** What Android's back does, and a touch beside the dialog. */
  leave?: () => void;
  id: number;
  close(): void;
}
