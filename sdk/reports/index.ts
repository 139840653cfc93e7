import * as actions from './actions';
import * as reducers from './reducers';

export const reports = {actions, reducers};
