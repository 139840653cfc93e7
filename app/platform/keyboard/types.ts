import type {ScrollViewProps} from 'react-native';
import type {SharedValue} from 'react-native-reanimated';

export interface KeyboardScrollProps extends ScrollViewProps {
  /** The least space between the keyboard and the focused field. */
  bottomOffset?: number;
}

/** The keyboard's height from the window's end up, in each frame while it moves; 0 without one. */
export type UseKeyboardHeight = () => Readonly<SharedValue<number>>;
