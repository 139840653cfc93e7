import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

/** Runs when the member comes back from another tab to the page that this stands on. */
export function useTabReturn(onReturn: () => unknown) {
  const navigation = useNavigation();
  const latest = useEffectEvent(() => {
    if (navigation.isFocused()) void onReturn();
  });
  useEffect(() => navigation.getParent()?.addListener('focus', () => latest()), [navigation]);
}
