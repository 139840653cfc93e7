/** Badge records are in a slice of the app. */
export * as actions from './actions';
export type {BadgesPayloads} from './types';
