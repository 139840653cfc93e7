import type {Episode} from '#/sdk/shows/types';

const groupOf = ({show, season}: Episode) => `${show.id} ${season}`;

/** Episodes of one season that were watched together are rated together, from so many on. */
const LEAST = {all: 2, latest: 3};

/** Puts episodes on cards: one for each, or for several of a season. They keep their order. */
export function groupEpisodes(episodes: readonly Episode[], of: keyof typeof LEAST): Episode[][] {
  const groups = new Map<string, Episode[]>();
  for (const episode of episodes) {
    const group = groups.get(groupOf(episode)) ?? [];
    groups.set(groupOf(episode), [...group, episode]);
  }
  /** Those of each show, the first season first. */
  const waiting = new Map<number, Episode[][]>();
  for (const group of [...groups.values()].filter(({length}) => length >= LEAST[of])) {
    const [{show, season} = {} as Episode] = group;
    const ordered = group.sort((one, other) => one.episode - other.episode);
    const others = waiting.get(show.id) ?? [];
    const at = others.findIndex(([other]) => (other?.season ?? 0) > season);
    waiting.set(show.id, others.toSpliced(at < 0 ? others.length : at, 0, ordered));
  }
  const placed = new Set<string>();
  return episodes.flatMap(episode => {
    const key = groupOf(episode);
    if ((groups.get(key)?.length ?? 0) < LEAST[of]) return [[episode]];
    if (placed.has(key)) return [];
    placed.add(key);
    const next = waiting.get(episode.show.id)?.shift();
    return next ? [next] : [];
  });
}
