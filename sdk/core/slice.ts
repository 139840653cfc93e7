import type {SdkPayloads} from '../registry';
import {user} from './session';

interface Action {
  type: string;
  payload?: unknown;
  /** Who was signed in when it happened. */
  me?: number | null;
}

export type Reducer<S> = (state: S | undefined, action: Action) => S;

/** A slice's next state, by action type. */
type Cases<S, Payloads> = {[T in keyof Payloads]?: (state: S, payload: Payloads[T], me: number | null) => S};

type Branch = Record<string, unknown>;

const isBranch = (value: unknown): value is Branch =>
  typeof value === 'object' &&
  value !== null &&
  (Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype);

const idOf = (value: unknown) => (isBranch(value) ? value.id : undefined);

/**
 * Gives the new value, with the known objects wherever it says the same as they do. An answer without news then changes
 * nothing, and nobody draws or writes it again.
 */
function keepKnown<T>(known: unknown, next: T): T {
  if (known === next || !isBranch(known) || !isBranch(next)) return next;
  if (Array.isArray(known) !== Array.isArray(next)) return next;
  let isSame = true;
  let merged: Branch | undefined;
  /** Of a list, by their ids. */
  let records: Map<unknown, unknown> | undefined;
  // Thousands of records may be looked through for one touch, so nothing is made that isn't needed.
  for (const name in next) {
    const before = known[name];
    const one = next[name];
    let same = before;
    if (one !== before && Array.isArray(known) && idOf(one) !== idOf(before)) {
      // A new record moves those behind it.
      records ??= new Map(known.map(record => [idOf(record), record]));
      same = records.get(idOf(one));
    }
    const kept = keepKnown(same, one);
    if (kept !== before || (kept === undefined && !Object.hasOwn(known, name))) isSame = false;
    if (kept === one) continue;
    merged ??= (Array.isArray(next) ? [...next] : {...next}) as Branch;
    merged[name] = kept;
  }
  if (isSame && Object.keys(known).length === Object.keys(next).length) return known as T;
  return (merged as T | undefined) ?? next;
}

/**
 * Makes a reducer from an initial state and a table of cases by action type. Cases never change the state, but return a
 * new one, or the same where nothing changes.
 */
export function slicesOf<Payloads>() {
  return <S>(initial: S, cases: Cases<S, Payloads>): Reducer<S> => {
    type Case = (state: S, payload: unknown, me: number | null) => S;
    const byType = new Map(Object.entries(cases)) as Map<string, Case>;
    return (state = initial, {type, payload, me = null}) =>
      keepKnown(state, byType.get(type)?.(state, payload, me) ?? state);
  };
}

export const slice = slicesOf<SdkPayloads>();

/** Adds to an action who is signed in. The store does so with each. */
export const signed = <A extends object>(action: A): A & {me: number | null} => ({
  me: user.userId,
  ...action,
});

/** What a record of records starts as. */
export const EMPTY = {};
