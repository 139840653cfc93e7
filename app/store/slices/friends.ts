/*
 * Keeps what is known of other members: records by id, friends by member, and the blocked members.
 * Answers to requests go through `withMember`, which merges fields into the held record, so fields
 * that an answer lacks survive. The two lists are replaced whole by their own actions. Blocking or
 * unblocking changes only the record; `blockedList` changes with the next
 * `GET_BLOCKED_FRIENDS_LIST`.
 */
import type {FriendChanged, MembersFound} from '#/app/services/api';
import type {Badge} from '#/sdk/badges/types';
import {type ById, uniqueById} from '#/sdk/core/records';
import type {Member} from '#/sdk/members/types';
import type {Movie} from '#/sdk/movies/types';
import {slice} from '../slice';

/** What is known of another member, merged from all answers. */
export interface FriendRecord extends Partial<Member> {
  /** When the record last came from the service or was changed, in milliseconds. */
  lastFetch?: number;
}

interface FriendsState {
  /**
   * By member id. Search results, badges and favourite movies don't set `lastFetch`, so a record
   * made from them alone has none.
   */
  members: ById<FriendRecord>;
  /** The friends of each member. */
  list: ById<Member[]>;
  /** Those whom the signed-in member has blocked. */
  blockedList: Member[];
}

/**
 * Named without the ending `_FULFILLED`, under which the slice handles their answers.
 */
export interface FriendsRequests {
  FETCH_MEMBER_INFOS: FriendChanged;
  FETCH_MEMBER_INFOS_TIMELINE: FriendChanged;
  FETCH_MEMBER_BADGES: {userId?: number; badges?: Badge[]};
  /** A search for members. */
  FETCH_FRIENDS_LIST: MembersFound;
  ADD_FRIEND: FriendChanged;
  DELETE_FRIEND: FriendChanged;
  BLOCK_FRIEND: FriendChanged;
  UNBLOCK_FRIEND: FriendChanged;
}

export interface FriendsActions {
  GET_FRIENDS_LIST: {userId: number; friends?: Member[]};
  GET_BLOCKED_FRIENDS_LIST: {friends?: Member[]};
  FETCH_USER_FAVORITE_MOVIES: {userId: number; movies?: Movie[]};
}

/**
 * A member not held yet gets a record of just these changes, since spreading `undefined` adds
 * nothing. Without an id the same state comes back.
 */
function withMember(held: FriendsState, id: number | undefined, changes: FriendRecord): FriendsState {
  if (id === undefined) return held;
  return {...held, members: {...held.members, [id]: {...held.members[id], ...changes}}};
}
const addRecord = (held: FriendsState, {member}: FriendChanged) =>
  withMember(held, member?.id, {...member, lastFetch: Date.now()});
/**
 * Takes only the id from the answer; the flags come from `relation`, whatever the answer's own
 * record says.
 */
const relate =
  (relation: Pick<Member, 'in_account' | 'is_blocked'>) =>
  (held: FriendsState, {member}: FriendChanged) =>
    withMember(held, member?.id, {...relation, lastFetch: Date.now()});

export const friends = slice<FriendsState>(
  {members: {}, list: {}, blockedList: []},
  {
    FETCH_MEMBER_INFOS_FULFILLED: addRecord,
    FETCH_MEMBER_INFOS_TIMELINE_FULFILLED: addRecord,
    ADD_FRIEND_FULFILLED: relate({in_account: true}),
    DELETE_FRIEND_FULFILLED: relate({in_account: false}),
    BLOCK_FRIEND_FULFILLED: relate({is_blocked: true, in_account: false}),
    UNBLOCK_FRIEND_FULFILLED: relate({is_blocked: false, in_account: false}),
    // An answer without badges counts as an empty list and clears those held.
    FETCH_MEMBER_BADGES_FULFILLED: (held, {userId, badges = []}) => withMember(held, userId, {badges}),
    FETCH_USER_FAVORITE_MOVIES: (held, {userId, movies = []}) =>
      withMember(held, userId, {favorite_movies: movies}),
    // Search results hold less than the records that are held already.
    FETCH_FRIENDS_LIST_FULFILLED: (held, {users = []}) => ({
      ...held,
      members: {...Object.fromEntries(users.map(member => [member.id, member])), ...held.members},
    }),
    // A missing list keeps the held one, while an empty list replaces it.
    GET_FRIENDS_LIST: (held, {userId, friends: found}) =>
      found ? {...held, list: {...held.list, [userId]: uniqueById(found)}} : held,
    GET_BLOCKED_FRIENDS_LIST: (held, {friends: found}) =>
      found ? {...held, blockedList: uniqueById(found)} : held,
  },
);
