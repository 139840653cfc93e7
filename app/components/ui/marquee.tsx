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
import {fade} from '#/app/theme/colors';
import {sideways} from '#/app/theme/surfaces';
import {TextHeading} from '#/app/theme/typography';

interface MarqueeTextProps {
  children: string;
  /** Moves in a circle instead of back and forth. */
  isRound?: boolean;
  /** Its place may be higher with large text. That in a bar can't. */
  grows?: boolean;
  /** Between the text and its next round. */
  gap?: number;
  /** The plain colour behind it, into which the ends of a moving text fade. */
  ground?: `#${string}` | null;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const PAUSE = 500;
/** How much at either end fades. The text rests beside it. */
const EDGE = 10;

/** One line of text, which moves if it is too long for its place. */
export function MarqueeText({
  children: text,
  isRound = false,
  grows = false,
  gap = 30,
  ground,
  style,
  textStyle,
}: MarqueeTextProps) {
  /** Milliseconds per letter. */
  const pace = isRound ? 267 : 133;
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
      offset.set(EDGE);
      offset.set(
        withRepeat(
          isRound
            ? withDelay(PAUSE, withTiming(EDGE - length - gap, timing))
            : withSequence(withDelay(PAUSE, withTiming(-excess - EDGE, timing)), withTiming(EDGE, timing)),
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
  const line = {noResize: !grows, numberOfLines: 1, moreStyle: textStyle};
  return (
    <View style={[styles.place, style]} onLayout={measure(setPlace)}>
      <TextHeading {...line} moreStyle={[textStyle, isMoving && styles.unseen]}>
        {text}
      </TextHeading>
      <Animated.View style={[styles.track, {gap}, isMoving ? moving : styles.unseen]} aria-hidden>
        <TextHeading {...line} onLayout={measure(setLength)}>
          {text}
        </TextHeading>
        {isMoving && isRound && <TextHeading {...line}>{text}</TextHeading>}
      </Animated.View>
      {isMoving && ground && (
        <>
          <View style={[styles.edge, sideways(ground, fade(ground, 0))]} />
          <View style={[styles.edge, styles.farEdge, sideways(fade(ground, 0), ground)]} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: {overflow: 'hidden'},
  // Wide enough to measure any line.
  track: {position: 'absolute', left: 0, width: 5000, flexDirection: 'row'},
  unseen: {opacity: 0},
  edge: {position: 'absolute', top: 0, bottom: 0, left: 0, width: EDGE},
  farEdge: {left: 'auto', right: 0},
});
