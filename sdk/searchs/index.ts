import * as actions from './actions';
import * as reducers from './reducers';
import * as selectors from './selectors';

export type {SearchsPayloads} from './types';
export const searchs = {actions, reducers, selectors};
