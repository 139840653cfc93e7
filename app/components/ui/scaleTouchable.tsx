import {type ReactNode, useState} from 'react';
import {Pressable, type StyleProp, type ViewStyle} from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import {unlessSecond} from '#/app/services/secondTap';

interface ScaleTouchableProps {
  label: string;
  onPress?: () => void;
  onLongPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The scale while pressed. */
const PRESSED = 0.95;
const calm = {duration: 300, dampingRatio: 0.7};

/** A control that shrinks while it is pressed, also during a short tap. */
export function ScaleTouchable({label, onPress, onLongPress, style, children}: ScaleTouchableProps) {
  const scale = useSharedValue(1);
  const scaling = useAnimatedStyle(() => ({transform: [{scale: scale.get()}]}));
  // Most are never touched. `PulsingView` says what a style that may move costs Android.
  const [isUsed, setIsUsed] = useState(false);
  function move(to: number) {
    setIsUsed(true);
    scale.set(to);
  }
  function press() {
    move(withSequence(withTiming(PRESSED, {duration: 100}), withSpring(1, calm)));
    onPress?.();
  }
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={unlessSecond(press)}
      onLongPress={onLongPress}
      // Delayed, so that scrolling doesn't trigger it.
      onPressIn={() => move(withDelay(50, withSpring(PRESSED, calm)))}
      onPressOut={() => scale.set(withSpring(1, calm))}
    >
      <Animated.View style={[style, isUsed && scaling]}>{children}</Animated.View>
    </Pressable>
  );
}
