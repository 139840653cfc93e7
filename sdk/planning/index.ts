import * as actions from './actions';
import * as reducers from './reducers';
import * as selectors from './selectors';

export const planning = {actions, reducers, selectors};
