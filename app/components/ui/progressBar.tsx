import {useEffect} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withSpring} from 'react-native-reanimated';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';

interface ProgressBarProps {
  /** In percent. */
  progress: number;
  /** For screen readers: "7 episodes to watch". */
  label: string;
  style?: StyleProp<ViewStyle>;
}

/** Animates from 0 at first, and later from the former value. */
export function ProgressBar({progress, label, style}: ProgressBarProps) {
  const isCalm = useSelector(state => state.filters.profile.FILTER_PROFILE_OPTION_ANIMATIONS);
  const isStill = isCalm || !DeviceConfig.isNormalBuild();
  const filled = useSharedValue(isStill ? progress : 0);
  useEffect(() => {
    filled.set(isStill ? progress : withSpring(progress, {duration: 500, dampingRatio: 0.8}));
  }, [filled, progress, isStill]);
  const filling = useAnimatedStyle(() => ({width: `${Math.min(100, Math.max(0, filled.get()))}%`}));
  return (
    <View
      role="progressbar"
      aria-label={label}
      aria-valuenow={Math.round(progress)}
      aria-valuemin={0}
      aria-valuemax={100}
      style={[styles.track, style]}
    >
      <Animated.View style={[styles.filled, gradient, filling]} />
    </View>
  );
}

/** The names of phones and browsers for it. A gradient component would measure itself in every row. */
const colors = `linear-gradient(90deg, rgba(59, 141, 208, 0.5), ${Colors.navBar})`;
const gradient = {experimental_backgroundImage: colors, backgroundImage: colors} as ViewStyle;

const styles = StyleSheet.create({
  track: {height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: 'rgba(255, 255, 255, 0.1)'},
  filled: {height: '100%', borderRadius: 2, overflow: 'hidden'},
});
