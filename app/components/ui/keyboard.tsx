import type {ReactNode} from 'react';
import {type ScrollViewProps, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {useAnimatedStyle} from 'react-native-reanimated';
import {KeyboardAwareScrollView, useKeyboardHeight} from '#/app/platform/keyboard';
import {MARGIN} from '#/app/theme/layout';

interface KeyboardProps {
  /** The height of what lies between it and the window's end: the tab bar's, in the tabs. */
  below?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The room above the keyboard. For a list with a text field at its foot, or for what lies in the window's middle. */
export function KeyboardRoom({below = 0, style, children}: KeyboardProps) {
  const height = useKeyboardHeight();
  const rising = useAnimatedStyle(() => ({height: Math.max(0, height.get() - below)}));
  return (
    // Not animated itself: in a browser, such a view takes touches though its style leaves them to what lies below.
    <View style={[styles.fill, style]}>
      {children}
      <Animated.View style={[styles.keyboard, rising]} />
    </View>
  );
}

interface KeyboardScrollProps extends ScrollViewProps {
  /** The height of a `KeyboardBar` over it. */
  barHeight?: number;
}

/** A page of text fields that scrolls the focused one above the keyboard. */
export const KeyboardScroll = ({barHeight = 0, ...props}: KeyboardScrollProps) => (
  <KeyboardAwareScrollView
    bottomOffset={barHeight + MARGIN}
    keyboardShouldPersistTaps="handled"
    style={styles.fill}
    {...props}
  />
);

/** A bar at the end of a page, which rises with the keyboard over what the page shows. */
export function KeyboardBar({below = 0, style, children}: KeyboardProps) {
  const height = useKeyboardHeight();
  const rising = useAnimatedStyle(() => ({
    transform: [{translateY: -Math.max(0, height.get() - below)}],
  }));
  return (
    <Animated.View {...keepingFocus} style={[styles.bar, style, rising]}>
      {children}
    </Animated.View>
  );
}
/**
 * For browsers, where a touch on the bar would leave the field, and change what the bar shows. Phones know no such
 * prop.
 */
const keepingFocus = {onMouseDown: (event: MouseEvent) => event.preventDefault()};

const styles = StyleSheet.create({
  fill: {flex: 1},
  keyboard: {pointerEvents: 'none'},
  bar: {position: 'absolute', left: 0, right: 0, bottom: 0},
});
