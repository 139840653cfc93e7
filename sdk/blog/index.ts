import * as actions from './actions';
import * as reducers from './reducers';
import * as selectors from './selectors';

export type {BlogPayloads} from './types';
export const blog = {actions, reducers, selectors};
