import {entry, type Id} from '../core/select';
import type {SdkState} from '../registry';

export const getPoll = (state: SdkState, {pollId}: {pollId: Id}) => entry(state.polls, pollId);

/** The latest poll or, of several that came as such, the oldest. */
export const getLastPoll = (state: SdkState) => Object.values(state.polls).find(({last}) => last === true);

export const getLastPollUnAnswer = (state: SdkState) =>
  Object.values(state.polls).find(poll => poll.user_answer === null) ?? getLastPoll(state);
