import {useReanimatedKeyboardAnimation} from 'react-native-keyboard-controller';
import {useDerivedValue} from 'react-native-reanimated';
import type {UseKeyboardHeight} from './types';

export {KeyboardAwareScrollView, KeyboardProvider} from 'react-native-keyboard-controller';
export type * from './types';

export const useKeyboardHeight: UseKeyboardHeight = () => {
  // It counts downwards.
  const {height} = useReanimatedKeyboardAnimation();
  return useDerivedValue(() => -height.get());
};
