import type {ComponentProps} from 'react';
import Animated from 'react-native-reanimated';
import {useSelector} from '#/app/store';

/** Comes, moves and goes as it is told to, unless the member has switched such things off. */
export function AnimatedEntryView(props: ComponentProps<typeof Animated.View>) {
  const isCalm = useSelector(state => state.filters.profile.FILTER_PROFILE_OPTION_TRANSITIONS);
  return <Animated.View {...props} {...(isCalm && still)} />;
}

const still = {entering: undefined, layout: undefined, exiting: undefined};
