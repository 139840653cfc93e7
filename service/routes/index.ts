import type {Routes} from '../route';

/** Everything the remote API answers: one file per resource, named as in `sdk/`. */
export const routes: Routes = {};
