import type {ReactNode} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import Animated, {makeMutable, useAnimatedStyle, withTiming} from 'react-native-reanimated';
import {lines} from '../fakePhone';
import type {KeyboardScrollProps, UseKeyboardHeight} from './types';

export type * from './types';

const height = makeMutable(0);
lines.keyboardHeight.hear(next => height.set(withTiming(next, {duration: 250})));

export const useKeyboardHeight: UseKeyboardHeight = () => height;

/** Draws the keyboard of `tellvantis.showKeyboard()`, since a browser's own is no part of the page. */
export function KeyboardProvider({children}: {children: ReactNode}) {
  const rising = useAnimatedStyle(() => ({height: height.get()}));
  return (
    <>
      {children}
      <Animated.View style={[styles.keyboard, rising]} />
    </>
  );
}

export const KeyboardAwareScrollView = ({bottomOffset: _, ...props}: KeyboardScrollProps) => (
  <ScrollView {...props} />
);

const styles = StyleSheet.create({
  keyboard: {position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: '#3a3a3c'},
});
