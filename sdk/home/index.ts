/*
 * Bundles the home's actions, reducers and selectors into one object.
 */
import * as actions from './actions';
import * as reducers from './reducers';
import * as selectors from './selectors';

export type {HomePayloads} from './types';
export const home = {actions, reducers, selectors};
