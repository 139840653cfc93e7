/** Everything the local service knows, held in memory: the catalogue, its members, and what they did. */
export interface World {
  seed: string;
  /** The service's clock, which tests set. */
  now(): Date;
  /** Whose token this is; null for one that the service refuses. */
  memberOf(token: string): number | null;
}

export function createWorld({seed, now}: {seed: string; now: () => Date}): World {
  return {seed, now, memberOf: token => Number(/^member-(\d+)$/.exec(token)?.[1] ?? 0) || null};
}
