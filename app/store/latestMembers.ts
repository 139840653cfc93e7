import type {ById} from '#/sdk/core/records';

/** How many members' lists are kept: enough for the way back through several profiles. */
const KEPT = 10;

type ListsOf<S> = {[K in keyof S]: S[K] extends ById<unknown[]> ? K : never}[keyof S];

/** Saves a member's list in one of a slice's maps, and drops those of members who weren't looked at lately. */
export function withMemberList<S extends {latest: number[]}, K extends ListsOf<S>>(
  state: S,
  name: K,
  memberId: number,
  list: S[K][number & keyof S[K]],
): S {
  const latest = [memberId, ...state.latest.filter(id => id !== memberId)].slice(0, KEPT);
  const lists = Object.entries({...state[name], [memberId]: list});
  return {...state, latest, [name]: Object.fromEntries(lists.filter(([id]) => latest.includes(Number(id))))};
}
