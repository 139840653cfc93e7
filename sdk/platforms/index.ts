import * as actions from './actions';
import * as reducers from './reducers';
import * as selectors from './selectors';

export type {PlatformsPayloads} from './types';
export const platforms = {actions, reducers, selectors};
