/*
 * Fetches and searches members, and changes how the signed-in member relates to one of them. The
 * fetches share one answer shape and dispatch the members along with what was asked. The four
 * changes go through `relate`, whose MEMBER_CHANGED action is the one that the friends reducers
 * listen to; the action named after the change carries just the member's id.
 */
import {change} from '../core/change';
import {api} from '../core/client';
import type {Request} from '../core/request';
import {list} from '../core/schema';
import {user} from '../core/session';
import {member} from '../members/schema';
import type {Member} from '../members/types';

interface OfMember {
  memberId: number;
}
/**
 * A missing list reads as an empty one, so the payloads have a list of members in either case.
 */
const answer = {users: list(member())([])};

/** Fetches the friends of a member: the signed-in one when none is named. */
export const doFetchFriends =
  ({memberId = user.userId}: {memberId?: number | null} = {}): Request<'FETCH_FRIENDS'> =>
  async dispatch => {
    // With nobody named or signed in, the id is left undefined in the query but stays null in the
    // payload, and the reducer then stores nothing.
    const {users} = await api.get('friends/list', {id: memberId ?? undefined, blocked: false}, answer);
    return dispatch({type: 'FETCH_FRIENDS', payload: {memberId, members: users}});
  };

export const doFetchBlockedMembers = (): Request<'FETCH_BLOCKED_MEMBERS'> => async dispatch => {
  const {users} = await api.get('friends/list', {blocked: 1}, answer);
  return dispatch({type: 'FETCH_BLOCKED_MEMBERS', payload: {members: users}});
};

/** Finds members whose name begins with the text. */
export const doFindMembers =
  ({text = ''}: {text?: string}): Request<'FIND_MEMBERS'> =>
  async dispatch => {
    // An empty text stays empty instead of becoming a bare "%", while "ann" is sent as "ann%".
    const {users} = await api.get('members/search', {limit: 21, login: text && `${text}%`}, answer);
    return dispatch({type: 'FIND_MEMBERS', payload: {text, members: users}});
  };

/** Finds the member with exactly this name, if there is one. */
export const doFindMember =
  ({login}: {login: string}): Request<'FIND_MEMBERS'> =>
  async dispatch => {
    // Without the "%" the name has to match as a whole. The action is the same as for a search,
    // with the name as its text.
    const {users} = await api.get('members/search', {login, limit: 1}, answer);
    return dispatch({type: 'FIND_MEMBERS', payload: {text: login, members: users}});
  };

/** Finds members whom the signed-in one knows from another service. */
export const doFindFriends =
  ({type}: {type: 'facebook'}): Request<'FIND_FRIENDS'> =>
  async dispatch => {
    const {users} = await api.get('friends/find', {type}, answer);
    return dispatch({type: 'FIND_FRIENDS', payload: {type, members: users}});
  };

/**
 * These fields drive the reducers: `in_account` moves the id in or out of the friends, and
 * `is_blocked` adds it to the blocked ones when true.
 */
type Relation = Pick<Member, 'in_account' | 'is_blocked'>;
type Changed = 'ADD_FRIEND' | 'DELETE_FRIEND' | 'BLOCK_FRIEND' | 'UNBLOCK_FRIEND';

function relate<T extends Changed>(
  type: T,
  [method, path]: ['POST' | 'DELETE', string],
  {memberId}: OfMember,
  changes: Relation,
): Request<T> {
  // Blocking sends the id in the body; the other three send it in the query.
  const isBlocking = type === 'BLOCK_FRIEND';
  return change({
    now: {type: 'MEMBER_CHANGED', payload: {memberId, changes}},
    method,
    path,
    query: isBlocking ? {} : {id: memberId},
    body: isBlocking ? {id: memberId} : undefined,
    done: () => ({type, payload: {memberId}}),
  });
}

export const doAddFriend = (of: OfMember) =>
  relate('ADD_FRIEND', ['POST', 'friends/friend'], of, {in_account: true});
export const doDeleteFriend = (of: OfMember) =>
  relate('DELETE_FRIEND', ['DELETE', 'friends/friend'], of, {in_account: false});
/**
 * Blocking also ends the friendship, so `in_account` has to be false here for the id to leave the
 * friends.
 */
export const doBlockMember = (of: OfMember) =>
  relate('BLOCK_FRIEND', ['POST', 'friends/block'], of, {is_blocked: true, in_account: false});
/**
 * The blocked list keeps the id, as its reducer acts only on a true `is_blocked`; the member's own
 * record is what tells the difference.
 */
export const doUnblockMember = (of: OfMember) =>
  relate('UNBLOCK_FRIEND', ['DELETE', 'friends/block'], of, {is_blocked: false, in_account: false});
