import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {onBack} from '#/app/platform/back';

/**
 * What Android's back does while the screen is in front, instead of leaving it:
 *
 *     useBack(step > 1 ? goOneStepBack : undefined);
 */
export function useBack(goBack?: () => void) {
  const isOn = useIsFocused() && Boolean(goBack);
  const press = useEffectEvent(() => goBack?.());
  useEffect(() => (isOn ? onBack(() => press()) : undefined), [isOn]);
}
