import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

/** Runs a callback when the member comes back to the page that this stands on, from another page or tab. */
export function useReturn(onReturn: () => unknown) {
  const navigation = useNavigation();
  const latest = useEffectEvent(onReturn);
  useEffect(() => {
    let hasLeft = false;
    const stops = [
      navigation.addListener('blur', () => {
        hasLeft = true;
      }),
      navigation.addListener('focus', () => {
        if (hasLeft) void latest();
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation]);
}
