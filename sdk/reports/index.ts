import * as actions from './actions';
import * as reducers from './reducers';

export type {ReportsPayloads} from './types';
export const reports = {actions, reducers};
