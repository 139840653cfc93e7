/** Badge records are in a slice of the app. */
export * as actions from './actions';
export * as reducers from './reducers';
export type {BadgesPayloads} from './types';
