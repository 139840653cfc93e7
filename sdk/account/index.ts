export * as actions from './actions';
export type {AccountPayloads} from './types';
