export * as actions from './actions';
export type {ReportsPayloads} from './types';
