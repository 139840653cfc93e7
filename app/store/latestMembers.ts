import type {ById} from '#/sdk/core/records';

/** Lists are kept for the members looked at last. Ten fill the way back through the profiles opened in a row. */
const KEPT = 10;

export const withLatest = (held: readonly number[], memberId: number): number[] =>
  [memberId, ...held.filter(id => id !== memberId)].slice(0, KEPT);

export const ofLatest = <T>(lists: ById<T>, latest: readonly number[]): ById<T> =>
  Object.fromEntries(Object.entries(lists).filter(([id]) => latest.includes(Number(id))));
