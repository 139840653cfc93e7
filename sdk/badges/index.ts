import * as actions from './actions';

export type {BadgesPayloads} from './types';
/** The app holds badge records itself, beside its member. */
export const badges = {actions};
