/*
 * Ties the action types of this folder to their payloads; `memberId` is null in FETCH_FRIENDS when
 * nobody was named or signed in.
 */
import type {Member} from '../members/types';

interface Changed {
  memberId: number;
}

export interface FriendsPayloads {
  FETCH_FRIENDS: {memberId: number | null; members: Member[]};
  FETCH_BLOCKED_MEMBERS: {members: Member[]};
  FIND_MEMBERS: {text: string; members: Member[]};
  FIND_FRIENDS: {type: string; members: Member[]};
  ADD_FRIEND: Changed;
  DELETE_FRIEND: Changed;
  BLOCK_FRIEND: Changed;
  UNBLOCK_FRIEND: Changed;
}
