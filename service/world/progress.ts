import {type Account, refOf, type StoredEpisode, type StoredShow, type World} from './types';

/** A member's progress in a show. It is derived from the marks, never stored. */
export interface Progress {
  /** Out and neither watched nor hidden, in the order of the story, specials included. */
  unseen: StoredEpisode[];
  /** Specials don't count here and below. */
  remaining: number;
  seen: number;
  percent: number;
  next: StoredEpisode | undefined;
  last: StoredEpisode | undefined;
}

export function progressOf(world: World, member: Account, show: StoredShow): Progress {
  const now = world.now();
  const unseen: StoredEpisode[] = [];
  let seen = 0;
  let remaining = 0;
  let last: StoredEpisode | undefined;
  let lastWatched = 0;
  let next: StoredEpisode | undefined;
  let coming: StoredEpisode | undefined;

  for (const episode of show.episodes) {
    const watched = member.seen.get(episode.id);
    if (watched !== undefined) {
      if (!episode.special) seen += 1;
      if (watched >= lastWatched) {
        last = episode;
        lastWatched = watched;
      }
    } else if (isHidden(member, episode)) {
      // neither offered nor counted
    } else if (!isOut(episode, now)) {
      if (episode.airs && !episode.special) coming ??= episode;
    } else {
      unseen.push(episode);
      if (!episode.special) {
        remaining += 1;
        next ??= episode;
      }
    }
  }
  const percent = seen + remaining === 0 ? 0 : Math.floor((100 * seen) / (seen + remaining));
  return {unseen, remaining, seen, percent, next: next ?? coming, last};
}

export const isOut = ({airs}: StoredEpisode, now: number): boolean => airs > 0 && airs <= now;

export function isHidden(member: Account, {id, show, season}: StoredEpisode): boolean {
  if (member.hiddenEpisodes.has(id)) return true;
  return member.hiddenSeasons.size > 0 && member.hiddenSeasons.has(refOf('season', show.id, season));
}

/** A followed show is in exactly one of these states, archived or not. */
export type Standing = 'current' | 'active' | 'not_started' | 'completed';

export function standingOf(show: StoredShow, {seen, remaining}: Progress): Standing {
  if (seen === 0) return 'not_started';
  if (remaining > 0) return 'current';
  return hasEnded(show) ? 'completed' : 'active';
}

export const hasEnded = ({facts}: StoredShow): boolean =>
  facts.status === 'Ended' || facts.status === 'Canceled';

/** When a show's first episode came out, or will; 0 when nobody knows. */
export const startOf = ({episodes}: StoredShow): number => episodes.find(({special}) => !special)?.airs ?? 0;

/** The shows that a member follows and has not put away. */
export function* followedShows(world: World, member: Account): Generator<StoredShow> {
  for (const [id, {archived}] of member.shows) {
    const show = world.shows.get(id);
    if (show && !archived) yield show;
  }
}
