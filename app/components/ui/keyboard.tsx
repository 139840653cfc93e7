import {createContext, type ReactNode, use, useState} from 'react';
import {
  type LayoutChangeEvent,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, {useAnimatedStyle} from 'react-native-reanimated';
import {KeyboardAwareScrollView, useKeyboardHeight} from '#/app/platform/keyboard';
import {MARGIN, useEdges} from '#/app/theme/layout';

interface KeyboardRoomProps {
  /** The height of what lies between it and the window's end: the tab bar's, in the tabs. */
  below?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The room above the keyboard. For a list with a text field at its foot, or for what lies in the window's middle. */
export function KeyboardRoom({below = 0, style, children}: KeyboardRoomProps) {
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

const heightOf = ({nativeEvent}: LayoutChangeEvent) => nativeEvent.layout.height;

const FootContext = createContext<(height: number) => void>(() => undefined);

/** What stands below a text field while it is in use, and stays in sight with it. */
export function FieldFoot({children}: {children: ReactNode}) {
  const measure = use(FootContext);
  return <View onLayout={event => measure(heightOf(event))}>{children}</View>;
}

interface KeyboardScrollProps extends ScrollViewProps {
  /** Lies over the end of the page, down to the window's edge, and rises with the keyboard. */
  bar?: ReactNode;
}

/** A page of text fields that scrolls the focused one above the keyboard, and above the bar over that. */
export function KeyboardScroll({bar, children, ...props}: KeyboardScrollProps) {
  const {bottom} = useEdges();
  const [measured, setMeasured] = useState(0);
  const [foot, setFoot] = useState(0);
  const barHeight = bar ? measured : 0;
  return (
    <FootContext value={setFoot}>
      <KeyboardAwareScrollView
        bottomOffset={Math.max(0, barHeight - bottom) + foot + MARGIN}
        keyboardShouldPersistTaps="handled"
        style={styles.fill}
        {...props}
      >
        {children}
        {bar && <View style={{height: barHeight}} />}
      </KeyboardAwareScrollView>
      {bar && <KeyboardBar onLayout={event => setMeasured(heightOf(event))}>{bar}</KeyboardBar>}
    </FootContext>
  );
}

interface KeyboardBarProps {
  onLayout: (event: LayoutChangeEvent) => void;
  children: ReactNode;
}

function KeyboardBar({onLayout, children}: KeyboardBarProps) {
  const height = useKeyboardHeight();
  // What the bar leaves free for the system's area lies behind the keyboard.
  const {bottom} = useEdges();
  const rising = useAnimatedStyle(() => ({
    transform: [{translateY: -Math.max(0, height.get() - bottom)}],
  }));
  return (
    <Animated.View {...keepingFocus} onLayout={onLayout} style={[styles.bar, rising]}>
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
  bar: {position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none'},
});
