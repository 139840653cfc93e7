import type {World} from '../world';

/** The type of `c.var`. */
export interface Env {
  Variables: {world: World};
}
