import {entry, type OfMember, ofMember, recordsOf} from '../core/select';
import type {SdkState} from '../registry';

/** A member's friends. Nothing before the first answer, here and below. */
export function getFriends(state: SdkState, props?: OfMember) {
  const ids = ofMember(state, state.friends, props);
  return ids && recordsOf(ids, state.members, entry);
}

/** The blocked members, and those who were unblocked since, so that one can change one's mind. */
export function getBlockedMembers(state: SdkState) {
  const {ids} = state.friendsBlocked;
  return ids && recordsOf(ids, state.members, entry);
}
