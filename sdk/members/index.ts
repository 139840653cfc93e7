import * as actions from './actions';
import * as reducers from './reducers';
import * as selectors from './selectors';

export type {MembersPayloads} from './types';
export const members = {actions, reducers, selectors};
