import {NavigationContext} from '@react-navigation/native';
import {use, useEffect, useState} from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {TextHeading} from '#/app/theme/typography';

interface MarqueeTextProps {
  children: string;
  /** Moves in a circle instead of back and forth. */
  isRound?: boolean;
  /** Milliseconds per letter. */
  pace?: number;
  /** Between the text and its next round. */
  gap?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const PAUSE = 500;

/** One line, which moves if it is too long for its place. */
export function MarqueeText({
  children: text,
  isRound = false,
  pace = isRound ? 267 : 133,
  gap = 30,
  style,
  textStyle,
}: MarqueeTextProps) {
  const [place, setPlace] = useState(0);
  const [length, setLength] = useState(0);
  const offset = useSharedValue(0);
  const screen = use(NavigationContext);
  const isCalm = useReducedMotion() || !DeviceConfig.isNormalBuild();
  const excess = place && length ? length - place : 0;
  const isMoving = excess > 1 && !isCalm;

  useEffect(() => {
    if (!isMoving) return;
    const timing = {duration: text.length * pace, easing: Easing.linear};
    function start() {
      offset.set(0);
      offset.set(
        withRepeat(
          isRound
            ? withDelay(PAUSE, withTiming(-length - gap, timing))
            : withSequence(withDelay(PAUSE, withTiming(-excess - 10, timing)), withTiming(10, timing)),
          -1,
        ),
      );
    }
    const stop = () => cancelAnimation(offset);
    if (screen?.isFocused() ?? true) start();
    // Stops while its screen is covered.
    const unfollow = [screen?.addListener('focus', start), screen?.addListener('blur', stop)];
    return () => {
      stop();
      for (const end of unfollow) end?.();
    };
  }, [isMoving, text, pace, isRound, length, gap, excess, offset, screen]);

  const moving = useAnimatedStyle(() => ({transform: [{translateX: offset.get()}]}));
  const measure = (keep: (width: number) => void) => (event: LayoutChangeEvent) =>
    keep(event.nativeEvent.layout.width);
  const line = {noResize: true, numberOfLines: 1, moreStyle: textStyle};
  return (
    <View style={[styles.place, style]} onLayout={measure(setPlace)}>
      <TextHeading {...line} moreStyle={[textStyle, isMoving && styles.unseen]}>
        {text}
      </TextHeading>
      <Animated.View style={[styles.track, {gap}, moving, !isMoving && styles.unseen]} aria-hidden>
        <TextHeading {...line} onLayout={measure(setLength)}>
          {text}
        </TextHeading>
        {isMoving && isRound && <TextHeading {...line}>{text}</TextHeading>}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {overflow: 'hidden'},
  // Wide enough to measure any line.
  track: {position: 'absolute', left: 0, width: 5000, flexDirection: 'row'},
  unseen: {opacity: 0},
});
