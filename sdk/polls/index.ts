export * as actions from './actions';
export * as reducers from './reducers';
export * as selectors from './selectors';
export type {PollsPayloads} from './types';
