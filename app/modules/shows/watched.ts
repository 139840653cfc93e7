import {twoDigits} from '#/app/services/format';
import type {Show} from '#/sdk/shows/types';

/**
 * How far a member is with a show: the last season, counted from 1, and the last of its episodes that they have watched.
 * Episode 0 means that they have yet to begin the season, and have watched all before it.
 */
export interface Progress {
  season: number;
  episode: number;
}

export const seasonsOf = ({seasons_details = []}: Show): number => seasons_details.length || 1;

/** How many of a season's episodes can have been watched. The show's newest season may still be under way. */
export function episodesOf({seasons_details = [], episodes}: Show, season: number): number {
  const before = seasons_details.slice(0, season - 1).reduce((sum, {episodes}) => sum + Number(episodes), 0);
  const count = Number(seasons_details[season - 1]?.episodes ?? 1);
  return Math.max(0, Math.min(count, Number(episodes ?? Number.POSITIVE_INFINITY) - before));
}

/** Where somebody is who has watched all of a show. */
export function endOf(show: Show): Progress {
  const season = seasonsOf(show);
  return {season, episode: episodesOf(show, season)};
}

/** The code of an episode: "S03E07". Some shows number their seasons otherwise, as by the year. */
export const codeOf = ({seasons_details = []}: Show, {season, episode}: Progress): string =>
  `S${twoDigits(seasons_details[season - 1]?.number ?? season)}E${twoDigits(episode)}`;

/** The code of the last episode watched, if there is any. */
export function lastWatched(show: Show & Progress): string | undefined {
  if (show.episode > 0) return codeOf(show, show);
  const before = show.seasons_details?.[show.season - 2];
  return before && codeOf(show, {season: show.season - 1, episode: Number(before.episodes)});
}
