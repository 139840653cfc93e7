/*
 * Gathers the persons' actions, reducers and selectors in one object, beside the payload types.
 */
import * as actions from './actions';
import * as reducers from './reducers';
import * as selectors from './selectors';

export type {PersonsPayloads} from './types';
export const persons = {actions, reducers, selectors};
