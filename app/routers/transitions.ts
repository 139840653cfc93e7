import {type StackNavigationOptions, TransitionPresets} from '@react-navigation/stack';
import {useReducedMotion} from 'react-native-reanimated';
import type {Transition} from '#/app/services/routes';
import {useSelector} from '#/app/store';

const rising = TransitionPresets.ModalSlideFromBottomIOS;

const ways: Record<Transition, StackNavigationOptions> = {
  default: TransitionPresets.SlideFromRightIOS,
  vertical: rising,
  fade: {cardStyleInterpolator: ({current}) => ({cardStyle: {opacity: current.progress}})},
  /** Grows from a line to full height while it fades in. */
  collapseExpand: {
    cardStyleInterpolator: ({current}) => ({
      cardStyle: {opacity: current.progress, transform: [{scaleY: current.progress}]},
    }),
  },
  midVertical: rising,
};

/**
 * Gives how a card comes in: as its `transition` param says, else from the side. On phones that reduce motion it fades,
 * and where the member has turned transitions off it is there at once.
 */
export function useTransitions() {
  const isOff = useSelector(({filters}) => filters.profile.FILTER_PROFILE_OPTION_TRANSITIONS);
  const isCalm = useReducedMotion();
  return (params?: object): StackNavigationOptions => {
    const {transition = 'default'} = (params ?? {}) as {transition?: Transition};
    const way = ways[isCalm ? 'fade' : transition];
    return way && !isOff ? {animation: 'default', ...way} : {animation: 'none'};
  };
}
