import {type StackNavigationOptions, TransitionPresets} from '@react-navigation/stack';
import type {Transition} from '#/app/services/routes';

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

/** How a card comes in: as its `transition` param says, else from the side. */
export function transitionOf(params: object | undefined): StackNavigationOptions {
  const {transition = 'default'} = (params ?? {}) as {transition?: Transition};
  return {animation: 'default', ...(ways[transition] ?? {animation: 'none'})};
}
