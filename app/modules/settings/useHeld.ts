import {useState} from 'react';

/** Follows a value until the page is about to change it: what it showed is still to be seen on the way back. */
export function useHeld<T>(value: T) {
  const [held, setHeld] = useState<{value: T}>();
  return [held ? held.value : value, () => setHeld({value})] as const;
}
