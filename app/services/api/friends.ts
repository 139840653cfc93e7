import type {Member} from '#/sdk/members/types';
import {rest} from './rest';

export interface MembersFound {
  users?: Member[];
}
export interface FriendChanged {
  member: Pick<Member, 'id'> & Partial<Member>;
}

export const friends = {
  /** Members whose name begins with the text. */
  getFriendsSearch: (text?: string) =>
    rest.get<MembersFound>('members/search', {limit: 21, login: text ? `${text}%` : ''}),

  /** The member with exactly this name, if there is one. */
  getMemberByLogin: (login: string) => rest.get<MembersFound>('members/search', {login, limit: 1}),

  getFriendsList: (id?: number) => rest.get<MembersFound>('friends/list', {id, blocked: false}),

  getBlockedFriendsList: () => rest.get<MembersFound>('friends/list', {blocked: 1}),

  /** Finds members whom the signed-in one knows from other services. */
  getFriends: (type: 'facebook') => rest.get<MembersFound>('friends/find', {type}),

  addFriend: (id: number) => rest.post<FriendChanged>('friends/friend', {id}),
  deleteFriend: (id: number) => rest.remove<FriendChanged>('friends/friend', {id}),
  blockFriend: (id: number) => rest.post<FriendChanged>('friends/block', {}, {id}),
  unblockFriend: (id: number) => rest.remove<FriendChanged>('friends/block', {id}),
};
