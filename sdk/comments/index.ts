import * as actions from './actions';
import * as reducers from './reducers';
import * as selectors from './selectors';

export const comments = {actions, reducers, selectors};
