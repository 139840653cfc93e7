import type {PickedShow} from '#/app/store/slices/welcome';
import type {Show} from '#/sdk/shows/types';

// How far a member is with a show: the last season and episode that they have watched. Episode 0 means that they have
// yet to begin the season, and have watched all before it.

export const seasonsOf = ({seasons_details = []}: Show): number => seasons_details.length || 1;

/** How many of a season's episodes can have been watched. The show's newest season may still be under way. */
export function episodesOf({seasons_details = [], episodes}: Show, season: number): number {
  const before = seasons_details.slice(0, season - 1).reduce((sum, {episodes}) => sum + Number(episodes), 0);
  const count = Number(seasons_details[season - 1]?.episodes ?? 1);
  return Math.max(0, Math.min(count, Number(episodes ?? Number.POSITIVE_INFINITY) - before));
}

export const codeOf = (season: number, episode: number): string =>
  `S${twoDigits(season)}E${twoDigits(episode)}`;
const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The code of the last episode watched, if there is any. */
export function lastWatched({season, episode, seasons_details = []}: PickedShow): string | undefined {
  if (episode > 0) return codeOf(season, episode);
  const before = seasons_details[season - 2];
  return before && codeOf(season - 1, Number(before.episodes));
}
