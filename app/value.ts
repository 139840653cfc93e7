import {useSyncExternalStore} from 'react';

/** A variable outside of components that they can show. */
interface Value<T> {
  get: () => T;
  /** A change needs another object: `set({...get(), isOpen: true})`. */
  set: (next: T) => void;
  /** For `useValue`. Returns the unsubscribe function. */
  subscribe: (listener: () => void) => () => void;
}

/**
 * Creates a variable for what several components show or what outlives them, when it is no record of the service and
 * isn't kept on the phone:
 *
 *     const question = createValue<Question | undefined>(undefined);
 *     question.set({kind: 'platforms'});
 *     const kind = useValue(question, question => question?.kind);
 */
export function createValue<T>(initial: T): Value<T> {
  let value = initial;
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    set(next) {
      value = next;
      // A copy, since listeners may unsubscribe while they are called.
      for (const listener of [...listeners]) listener();
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/** Renders the component again when the value changes, or what `select` picks from it. */
export function useValue<T>(value: Value<T>): T;
export function useValue<T, Part>(value: Value<T>, select: (value: T) => Part): Part;
export function useValue<T>({get, subscribe}: Value<T>, select?: (value: T) => unknown) {
  const read = select ? () => select(get()) : get;
  return useSyncExternalStore(subscribe, read, read);
}
