import * as actions from './actions';
import * as reducers from './reducers';
import * as selectors from './selectors';

export type {ShowsPayloads} from './types';
export const shows = {actions, reducers, selectors};
