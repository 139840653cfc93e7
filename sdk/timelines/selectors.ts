import {entry, type Id, recordsOf} from '../core/select';
import type {SdkState} from '../registry';

export const getEvent = (state: SdkState, {eventId}: {eventId: Id}) => entry(state.timelinesEvents, eventId);

/** The events of the feed. Nothing while it is empty. */
export const getFeedTimeline = (state: SdkState) =>
  state.timelinesFeed.length > 0 ? recordsOf(state.timelinesFeed, state.timelinesEvents, entry) : undefined;
