/** Everything the local service knows, held in memory: the catalogue, its members, and what they did. */
export interface World {
  seed: string;
  /** The service's clock, which tests set. */
  now(): Date;
}

export function createWorld({seed, now}: {seed: string; now: () => Date}): World {
  return {seed, now};
}
