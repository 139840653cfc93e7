import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

/** How long a page takes to come in. */
const ARRIVAL = 350;

/**
 * Moves a strip to its place once the page has come in, and again when one of the inputs changes. Under another page,
 * lists don't draw what they scroll to: there it waits until the member is back.
 */
export function useMove(move: () => void, inputs: readonly (string | number | boolean | undefined)[]) {
  const navigation = useNavigation();
  const latest = useEffectEvent(move);
  const wanted = JSON.stringify(inputs);
  // biome-ignore lint/correctness/useExhaustiveDependencies: with other inputs, the place is another one
  useEffect(() => {
    let isThere = false;
    let timer = setTimeout(go, ARRIVAL);
    function go() {
      if (isThere || !navigation.isFocused()) return;
      isThere = true;
      latest();
    }
    const leave = navigation.addListener('focus', () => {
      clearTimeout(timer);
      timer = setTimeout(go, ARRIVAL);
    });
    return () => {
      clearTimeout(timer);
      leave();
    };
  }, [wanted, navigation]);
}
