import * as actions from './actions';
import * as reducers from './reducers';
import * as selectors from './selectors';

export type {TimelinesPayloads} from './types';
export const timelines = {actions, reducers, selectors};
