import * as reads from './actions';
import * as follow from './follow';
import * as marks from './marks';

export const actions = {...reads, ...follow, ...marks};
export * as reducers from './reducers';
export type {ShowsPayloads} from './types';
