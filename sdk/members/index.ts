import * as reads from './actions';
import * as settings from './settings';

export const actions = {...reads, ...settings};
export * as reducers from './reducers';
export type {MembersPayloads} from './types';
