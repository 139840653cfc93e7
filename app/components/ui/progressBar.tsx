import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {css} from 'react-native-reanimated';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {useSelector} from '#/app/store';
import {Colors, fade} from '#/app/theme/colors';
import {Corners, sideways} from '#/app/theme/surfaces';

interface ProgressBarProps {
  /** In percent. */
  progress: number;
  /** For screen readers: "7 episodes to watch". */
  label: string;
  /** Without an animation. */
  isStill?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A bar that fills with the progress: from 0 at first, and later from the former value. */
export function ProgressBar({progress, label, isStill = false, style}: ProgressBarProps) {
  const isCalm = useSelector(state => state.filters.profile.FILTER_PROFILE_OPTION_ANIMATIONS);
  const moves = !isStill && !isCalm && DeviceConfig.isNormalBuild();
  // In a list that scrolls, an animated view takes much longer than a plain one.
  const Filled = moves ? Animated.View : View;
  const filled = {transform: [{scaleX: Math.min(100, Math.max(0, progress)) / 100}]};
  return (
    <View
      role="progressbar"
      aria-label={label}
      aria-valuenow={Math.round(progress)}
      aria-valuemin={0}
      aria-valuemax={100}
      style={[styles.track, style]}
    >
      <Filled style={[styles.filled, gradient, filled, moves && filling]} />
    </View>
  );
}

/** Declared once for all instead of computed frame by frame, since every row of a list has a bar. */
const filling = {
  animationName: css.keyframes({from: {transform: [{scaleX: 0}]}}),
  animationDuration: 500,
  animationTimingFunction: 'ease-out',
  transitionProperty: 'transform',
  transitionDuration: 500,
  transitionTimingFunction: 'ease-out',
} as const;

const gradient = sideways(fade(Colors.navBar, 0.5), Colors.navBar);

const styles = StyleSheet.create({
  track: {height: 4, borderRadius: Corners.round, overflow: 'hidden', backgroundColor: Colors.empty},
  filled: {height: '100%', borderRadius: Corners.round, transformOrigin: 'left'},
});
