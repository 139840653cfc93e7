export * as actions from './actions';
export * as reducers from './reducers';
export type {SyncPayloads} from './types';
