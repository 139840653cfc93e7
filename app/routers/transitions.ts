import {type StackNavigationOptions, TransitionPresets} from '@react-navigation/stack';
import {useReducedMotion} from 'react-native-reanimated';
import {useSelector} from '#/app/store';

const ways = {
  fromSide: TransitionPresets.SlideFromRightIOS,
  fromBelow: TransitionPresets.ModalSlideFromBottomIOS,
  fading: {cardStyleInterpolator: ({current}) => ({cardStyle: {opacity: current.progress}})},
} satisfies Record<string, StackNavigationOptions>;

/**
 * How a stack's cards come in. On phones that reduce motion they fade, and where the member has turned transitions off
 * they are there at once.
 */
export function useCardMotion(way: 'fromSide' | 'fromBelow'): StackNavigationOptions {
  const isOff = useSelector(({filters}) => filters.profile.FILTER_PROFILE_OPTION_TRANSITIONS);
  const isCalm = useReducedMotion();
  return isOff ? {animation: 'none'} : {animation: 'default', ...ways[isCalm ? 'fading' : way]};
}
