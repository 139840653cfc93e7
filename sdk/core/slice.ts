import type {SdkPayloads} from '../registry';

export type Reducer<S> = (held: S | undefined, action: {type: string; payload?: unknown}) => S;

/** A slice's next state, by action type. */
type Cases<S, Payloads> = {[T in keyof Payloads]?: (held: S, payload: Payloads[T]) => S};

/**
 * Makes a reducer from an initial state and a table of cases by action type. Cases never change what is held, but
 * return new records, or the held ones where nothing changes.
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
