import * as actions from './actions';
import * as reducers from './reducers';
import * as selectors from './selectors';

export const blog = {actions, reducers, selectors};
