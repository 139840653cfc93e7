/*
 * Gathers the planning actions, reducers and selectors in one object, beside the payload types.
 */
import * as actions from './actions';
import * as reducers from './reducers';
import * as selectors from './selectors';

export type {PlanningPayloads} from './types';
export const planning = {actions, reducers, selectors};
