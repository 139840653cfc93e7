import type {ComponentProps} from 'react';
import Animated from 'react-native-reanimated';
import {useSelector} from '#/app/store';

/** Comes and goes as `entering` and `exiting` say, unless the member has switched such things off. */
export function AnimatedEntryView({entering, exiting, ...props}: ComponentProps<typeof Animated.View>) {
  const isCalm = useSelector(state => state.filters.profile.FILTER_PROFILE_OPTION_TRANSITIONS);
  const motion = isCalm ? undefined : {entering, exiting};
  return <Animated.View {...props} {...motion} />;
}
