import {useEffectEvent, useLayoutEffect, useRef} from 'react';

/**
 * Reacts to a new value, also the first one, before it is painted. An effect alone also runs when a hidden screen shows
 * again, since phones freeze hidden screens.
 */
export function useOnChange(value: string | number | boolean, react: () => void) {
  const last = useRef<typeof value>(undefined);
  const begin = useEffectEvent(react);
  useLayoutEffect(() => {
    if (last.current === value) return;
    last.current = value;
    begin();
  }, [value]);
}
