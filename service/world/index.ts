/*
 * Creates a world of empty maps, adds the platforms and lets the function of the chosen seed fill
 * in the rest.
 */
import {addPlatforms} from './catalogue/platforms';
import {SEEDS} from './seeds';
import type {World} from './types';

export * from './types';

interface Start {
  /** The name of one of the `SEEDS`. */
  seed: string;
  /**
   * A function, so that the time is read anew whenever it is needed.
   */
  now: () => number;
  host?: string;
}

export function createWorld({seed, now, host = 'http://localhost:4010'}: Start): World {
  const fill = SEEDS[seed];
  // An unknown seed fails before anything is built.
  if (!fill) throw new Error(`There is no seed "${seed}", only ${Object.keys(SEEDS).join(', ')}.`);
  const world: World = {
    seed,
    now,
    host,
    shows: new Map(),
    episodes: new Map(),
    movies: new Map(),
    persons: new Map(),
    troupes: new Map(),
    platforms: new Map(),
    members: new Map(),
    tokens: new Map(),
    events: new Map(),
    comments: new Map(),
    lastCommentId: 0,
    threads: new Map(),
    polls: new Map(),
    posts: new Map(),
    reports: [],
  };
  addPlatforms(world);
  fill(world);
  return world;
}
