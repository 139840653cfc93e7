import type {ComponentProps} from 'react';
import Animated from 'react-native-reanimated';
import {useSelector} from '#/app/store';

/** An animated view that doesn't animate if the member has turned transitions off. */
export function AnimatedEntryView(props: ComponentProps<typeof Animated.View>) {
  const isCalm = useSelector(state => state.filters.profile.FILTER_PROFILE_OPTION_TRANSITIONS);
  return <Animated.View {...props} {...(isCalm && {...still, style: [props.style, unmoved]})} />;
}

const still = {entering: undefined, layout: undefined, exiting: undefined};
const unmoved = {animationName: 'none'} as const;
