import {useEffect} from 'react';
import {View, type ViewProps} from 'react-native';
import Animated, {
  cancelAnimation,
  css,
  FadeIn,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import {DeviceConfig} from '#/app/services/deviceConfig';

interface TransitionViewProps extends ViewProps {
  duration?: number;
  delay?: number;
}

const isNormalBuild = DeviceConfig.isNormalBuild();
/** The longest delay, however long the list. */
const LONGEST_DELAY = 1000;

/** A view whose content fades in. */
export function TransitionView({duration = 450, delay = 0, ...props}: TransitionViewProps) {
  if (!isNormalBuild) return <View {...props} />;
  const entering = FadeIn.duration(duration).delay(Math.min(delay, LONGEST_DELAY));
  return <Animated.View entering={entering} {...props} />;
}

interface PulsingViewProps extends ViewProps {
  minOpacity?: number;
  duration?: number;
}

/**
 * A view that pulses, in place of something that is loading. Declared, not driven by a shared value: for each view with
 * such a style that has just gone, Android logs a stack trace at every icon of what takes its place.
 */
export function PulsingView({minOpacity = 0.5, duration = 900, style, ...props}: PulsingViewProps) {
  const isStill = useReducedMotion() || !isNormalBuild;
  const pulse = {...pulsing, animationDuration: 2 * duration};
  return <Animated.View style={[style, {opacity: minOpacity}, !isStill && pulse]} {...props} />;
}
const pulsing = {
  animationName: css.keyframes({'50%': {opacity: 1}}),
  animationTimingFunction: 'ease',
  animationIterationCount: 'infinite',
} as const;

interface NudgingViewProps extends ViewProps {
  isOn: boolean;
}

/** A view that moves every few seconds, so that what it tells is noticed. */
export function NudgingView({isOn, style, ...props}: NudgingViewProps) {
  const scale = useSharedValue(1);
  useEffect(() => {
    if (!isOn || !isNormalBuild) return;
    const nudge = withSequence(withTiming(0.8, {duration: 160}), withTiming(1, {duration: 160}));
    scale.set(withRepeat(withDelay(5000, nudge), -1));
    return () => {
      cancelAnimation(scale);
      scale.set(1);
    };
  }, [isOn, scale]);
  const nudging = useAnimatedStyle(() => ({transform: [{scale: scale.get()}]}));
  return <Animated.View style={[style, nudging]} {...props} />;
}
