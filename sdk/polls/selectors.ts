import {entry, type Id} from '../core/select';
import type {SdkState} from '../registry';

export const getPoll = (state: SdkState, {pollId}: {pollId: Id}) => entry(state.polls, pollId);
