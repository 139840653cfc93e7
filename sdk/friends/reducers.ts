import {type ById, pluckIds, withMine} from '../core/records';
import {EMPTY, slice} from '../core/slice';

function withOrWithout(ids: readonly number[], id: number, isIn: boolean) {
  if (ids.includes(id) === isIn) return ids;
  return isIn ? [...ids, id] : ids.filter(other => other !== id);
}

/** The ids of each member's friends, by member. */
export const friends = slice<ById<readonly number[]>>(EMPTY, {
  FETCH_FRIENDS: (state, {memberId, members}) =>
    memberId === null ? state : {...state, [memberId]: [...new Set(pluckIds(members))]},
  MEMBER_CHANGED: (state, {memberId: id, changes: {in_account: isFriend} = {}}, me) =>
    isFriend === undefined || id === null
      ? state
      : withMine(state, me, mine => mine && withOrWithout(mine, id, isFriend)),
});

/** The ids of those whom the signed-in member has blocked. Nothing before the first answer. */
export const friendsBlocked = slice<{ids?: readonly number[]}>(EMPTY, {
  FETCH_BLOCKED_MEMBERS: (_, {members}) => ({ids: [...new Set(pluckIds(members))]}),
  MEMBER_CHANGED: (state, {memberId: id, changes}) =>
    changes?.is_blocked && state.ids && id !== null ? {ids: withOrWithout(state.ids, id, true)} : state,
});
