import {type ReactNode, useEffect} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import Animated, {makeMutable, useAnimatedStyle, withTiming} from 'react-native-reanimated';
import {lines} from '../fakePhone';
import type {KeyboardScrollProps, UseKeyboardHeight} from './types';

export type * from './types';

/** Of `tellvantis.showKeyboard()`, since a browser's own is no part of the page. */
let shown = 0;
const RISE = 250;
const height = makeMutable(0);
lines.keyboardHeight.hear(next => {
  shown = next;
  height.set(withTiming(next, {duration: RISE}));
  setTimeout(uncoverField, RISE);
});

export const useKeyboardHeight: UseKeyboardHeight = () => height;

/** Draws the keyboard. */
export function KeyboardProvider({children}: {children: ReactNode}) {
  const rising = useAnimatedStyle(() => ({height: height.get()}));
  return (
    <>
      {children}
      <Animated.View style={[styles.keyboard, rising]} />
    </>
  );
}

/** Scrolls a focused field above the keyboard, on the pages that do so on phones. */
function uncoverField() {
  const field = globalThis.document?.activeElement;
  const page = field?.closest<HTMLElement>('[data-keyboard-offset]');
  if (!field || !page || shown === 0) return;
  const end = field.getBoundingClientRect().bottom + Number(page.dataset.keyboardOffset);
  page.scrollBy({top: Math.max(0, end - (window.innerHeight - shown)), behavior: 'smooth'});
}
globalThis.document?.addEventListener('focusin', uncoverField);

export function KeyboardAwareScrollView({bottomOffset = 0, children, ...props}: KeyboardScrollProps) {
  const room = useAnimatedStyle(() => ({height: height.get()}));
  // biome-ignore lint/correctness/useExhaustiveDependencies: what the field needs below it has changed
  useEffect(uncoverField, [bottomOffset]);
  // React Native's types don't know what browsers alone take.
  const forBrowser = {dataSet: {keyboardOffset: bottomOffset}};
  return (
    <ScrollView {...props} {...forBrowser}>
      {children}
      <Animated.View style={room} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  keyboard: {position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: '#3a3a3c'},
});
