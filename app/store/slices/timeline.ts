import {type ById, withRecords} from '#/sdk/core/records';
import type {Member} from '#/sdk/members/types';
import {slice} from '../slice';

interface TimelineState {
  /** Members found among the new member's Facebook friends. Null until they are loaded. */
  facebookFriendsData: ById<Member> | null;
}

export interface TimelineRequests {
  FETCH_FACEBOOK_FRIENDS: {users?: Member[]};
}

export const timeline = slice<TimelineState>(
  {facebookFriendsData: null},
  {
    FETCH_FACEBOOK_FRIENDS_FULFILLED: (held, {users}) =>
      users ? {facebookFriendsData: withRecords(held.facebookFriendsData ?? {}, users)} : held,
  },
);
