import * as actions from './actions';

/** The app holds badge records itself, beside its member. */
export const badges = {actions};
