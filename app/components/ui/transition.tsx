import {useEffect} from 'react';
import {View, type ViewProps} from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  FadeIn,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import {DeviceConfig} from '#/app/services/deviceConfig';

interface TransitionViewProps extends ViewProps {
  /** Its index among views that come in one after another. */
  index?: number;
  enabled?: boolean;
  duration?: number;
  delay?: number;
}

const isNormalBuild = DeviceConfig.isNormalBuild();
/** The longest delay, however long the list. */
const LONGEST_DELAY = 1000;

/** A view whose content fades in. */
export function TransitionView({
  index = 0,
  enabled = true,
  duration = 450,
  delay,
  ...props
}: TransitionViewProps) {
  if (!enabled || !isNormalBuild) return <View {...props} />;
  const wait = Math.min(delay ?? (450 * index) / 5, LONGEST_DELAY);
  return <Animated.View entering={FadeIn.duration(duration).delay(wait)} {...props} />;
}

interface PulsingViewProps extends ViewProps {
  minOpacity?: number;
  duration?: number;
}

/** A view that pulses, in place of something that is loading. */
export function PulsingView({minOpacity = 0.5, duration = 900, style, ...props}: PulsingViewProps) {
  const opacity = useSharedValue(minOpacity);
  useEffect(() => {
    if (!isNormalBuild) return;
    opacity.set(withRepeat(withTiming(1, {duration, easing: Easing.bezier(0.25, 0.1, 0.25, 1)}), -1, true));
    return () => cancelAnimation(opacity);
  }, [opacity, duration]);
  const pulse = useAnimatedStyle(() => ({opacity: opacity.get()}));
  return <Animated.View style={[style, pulse]} {...props} />;
}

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
