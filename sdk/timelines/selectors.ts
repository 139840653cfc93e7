import {entry, type Id, type OfMember, ofMember, recordsOf} from '../core/select';
import type {SdkState} from '../registry';

export const getEvent = (state: SdkState, {eventId}: {eventId: Id}) => entry(state.timelinesEvents, eventId);

/** The events of the feed. Nothing while it is empty. */
export const getFeedTimeline = (state: SdkState) =>
  state.timelinesFeed.length > 0 ? recordsOf(state.timelinesFeed, state.timelinesEvents, entry) : undefined;

export function getMemberTimeline(state: SdkState, props?: OfMember) {
  const ids = ofMember(state, state.timelinesMembers, props);
  return ids && recordsOf(ids, state.timelinesEvents, entry);
}
