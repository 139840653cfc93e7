export * as actions from './actions';
export type {SearchsPayloads} from './types';
