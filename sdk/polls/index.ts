import * as actions from './actions';
import * as reducers from './reducers';
import * as selectors from './selectors';

export type {PollsPayloads} from './types';
export const polls = {actions, reducers, selectors};
