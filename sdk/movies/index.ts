import * as actions from './actions';
import * as reducers from './reducers';
import * as selectors from './selectors';

export type {MoviesPayloads} from './types';
export const movies = {actions, reducers, selectors};
