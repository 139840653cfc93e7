import {type ById, pluckIds, withMine} from '../core/records';
import {EMPTY, slice} from '../core/slice';

/** The ids of each member's friends, by member. */
export const friends = slice<ById<readonly number[]>>(EMPTY, {
  FETCH_FRIENDS: (state, {memberId, members}) =>
    memberId === null ? state : {...state, [memberId]: [...new Set(pluckIds(members))]},
  ADD_FRIEND: (state, {memberId}, me) =>
    withMine(state, me, mine => mine && [...new Set([...mine, memberId])]),
  DELETE_FRIEND: (state, {memberId}, me) => withMine(state, me, mine => mine?.filter(id => id !== memberId)),
  BLOCK_FRIEND: (state, {memberId}, me) => withMine(state, me, mine => mine?.filter(id => id !== memberId)),
});

/** The ids of those whom the signed-in member has blocked. Nothing before the first answer. */
export const friendsBlocked = slice<{ids?: readonly number[]}>(EMPTY, {
  FETCH_BLOCKED_MEMBERS: (_, {members}) => ({ids: [...new Set(pluckIds(members))]}),
  BLOCK_FRIEND: ({ids}, {memberId}) => ({ids: ids && [...new Set([...ids, memberId])]}),
});
