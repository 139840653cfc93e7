/*
 * Joins the actions that read movies and those that change them into one object, beside the
 * reducers and payload types.
 */
import * as reads from './actions';
import * as changes from './changes';

export const actions = {...reads, ...changes};
export * as reducers from './reducers';
export type {MoviesPayloads} from './types';
