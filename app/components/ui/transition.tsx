import {View, type ViewProps} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';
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

/** Its content fades in. */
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
