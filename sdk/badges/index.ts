import * as actions from './actions';

export type {BadgesPayloads} from './types';
/** Badge records are in a slice of the app. */
export const badges = {actions};
