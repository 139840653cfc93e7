import {type HapticKind, knock} from '#/app/platform/haptics';
import {platformKind} from '#/app/platform/kind';

/** Android gives haptic feedback by itself. */
const knockOnIos = (kind: HapticKind) => () => {
  if (platformKind === 'ios') knock(kind);
};

export const HapticsHelper = {
  /** For taps that change something. */
  runHapticImpact: knockOnIos('impact'),
  /** For news. */
  runHapticNotification: knockOnIos('notification'),
  /** For each value that a finger passes. */
  runHapticSelection: knockOnIos('selection'),
};
