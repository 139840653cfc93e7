/*
 * Gathers the actions, reducers and selectors of comments into one object.
 */
import * as actions from './actions';
import * as reducers from './reducers';
import * as selectors from './selectors';

export type {CommentsPayloads} from './types';
export const comments = {actions, reducers, selectors};
