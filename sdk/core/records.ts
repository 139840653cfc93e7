/** Records of the service by their id. */
export type ById<T> = Record<number, T>;

/** One shared empty list, so that a screen without data doesn't render at every action. */
export const NO_RECORDS: readonly never[] = Object.freeze([]);

/** Reads an id, which links, pushes and route params have as text or number. Anything else is none. */
export function toId(value: unknown): number | null {
  const id = typeof value === 'number' ? value : Number.parseInt(String(value), 10);
  return Number.isSafeInteger(id) ? id : null;
}

/** Adds records, or lays them over those with the same id: lists carry short ones. */
export function withRecords<T extends {id: number}>(state: ById<T>, records: readonly T[]): ById<T> {
  if (records.length === 0) return state;
  const next = {...state};
  for (const record of records) next[record.id] = {...state[record.id], ...record};
  return next;
}

/** Changes the signed-in member's entry. Nothing changes if `next` returns nothing, or nobody is signed in. */
export function withMine<T>(
  state: ById<T>,
  me: number | null,
  next: (mine: T | undefined) => T | undefined,
): ById<T> {
  if (me === null) return state;
  const mine = next(state[me]);
  return mine === undefined || mine === state[me] ? state : {...state, [me]: mine};
}

export function pluckIds(records: readonly {id: number}[] = []): number[] {
  return records.map(record => record.id);
}

/** Keeps the first record of each key, in order. */
export function uniqueBy<T>(records: readonly T[], keyOf: (record: T) => unknown): T[] {
  const seen = new Set<unknown>();
  return records.filter(record => {
    const key = keyOf(record);
    if (seen.has(key)) return false;
    seen.add(key);
    return true;
  });
}

export const uniqueById = <T extends {id: number}>(records: readonly T[]): T[] =>
  uniqueBy(records, record => record.id);

interface Rated {
  notes?: {mean: number; total: number; user: number};
}
/** A record of another member's list with the rating of the signed-in one, as far as it is known. */
export const withOwnRating = <T extends Rated>(record: T, known: Rated | undefined): T =>
  record.notes ? {...record, notes: {...record.notes, user: known?.notes?.user ?? 0}} : record;
