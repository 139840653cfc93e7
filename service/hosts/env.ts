import type {World} from '../world';

/** What the handlers of the other hosts find in `c.var`. */
export interface Env {
  Variables: {world: World};
}
