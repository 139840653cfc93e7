import {type ById, toId} from './records';

/** An id as it comes, also from links, pushes and route params: text or number. */
export type Id = number | string | null | undefined;

export interface OfMember {
  /** The signed-in member when left out. */
  memberId?: Id;
}

/** One entry of a map by id, or nothing. */
export function entry<T>(records: ById<T>, id: Id): T | undefined {
  const key = toId(id);
  return key === null ? undefined : records[key];
}

export const ofMember = <T>(
  state: {me: number | null},
  records: ById<T>,
  {memberId = state.me}: OfMember = {},
) => entry(records, memberId);

const lists = new WeakMap<readonly number[], {state: unknown; records: readonly unknown[]}>();

/**
 * Records by ids, in that order. Returns the same array until one of these records changes, so that a long list isn't
 * rendered again for other records.
 */
export function recordsOf<State, T>(
  ids: readonly number[],
  state: State,
  read: (state: State, id: number) => T | undefined,
): readonly T[] {
  const last = lists.get(ids) as {state: unknown; records: readonly T[]} | undefined;
  if (last?.state === state) return last.records;
  const found = ids.map(id => read(state, id)).filter(record => record !== undefined);
  const records = last && isSameList(last.records, found) ? last.records : found;
  lists.set(ids, {state, records});
  return records;
}

export function isSameList(one: unknown, other: unknown): boolean {
  if (!Array.isArray(one) || !Array.isArray(other)) return one === other;
  return one.length === other.length && one.every((item, place) => item === other[place]);
}
