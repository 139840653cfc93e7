import type {SdkPayloads} from '../registry';

export type Reducer<S> = (held: S | undefined, action: {type: string; payload?: unknown}) => S;

/** What each action makes of a slice, by the action's type. */
type Cases<S, Payloads> = {[T in keyof Payloads]?: (held: S, payload: Payloads[T]) => S};

/**
 * A slice reads as a table: what it starts as, then what it becomes after each action that concerns it.
 * Held records are replaced, never changed, and any other action gives the held slice itself.
 */
export function slicesOf<Payloads>() {
  return <S>(initial: S, cases: Cases<S, Payloads>): Reducer<S> => {
    const byType = new Map(Object.entries(cases)) as Map<string, (held: S, payload: unknown) => S>;
    return (held = initial, {type, payload}) => byType.get(type)?.(held, payload) ?? held;
  };
}

export const slice = slicesOf<SdkPayloads>();

/** What a record of records starts as. */
export const EMPTY = {};
