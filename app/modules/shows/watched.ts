import {twoDigits} from '#/app/services/format';
import {storyOf} from '#/sdk/shows/seasons';
import type {Show, ShowUser} from '#/sdk/shows/types';

/**
 * How far a member is with a show: the last season, counted from 1, and the last of its episodes that they have
 * watched. Episode 0 means that they have yet to begin the season, and have watched all before it.
 */
export interface Progress {
  season: number;
  episode: number;
}

/** Whether anything of a followed show has come out: the member has watched some of it, or has some left. */
export const isOut = ({status, remaining}: ShowUser): boolean => Boolean(status) || remaining !== 0;

export const seasonsOf = (show: Show): number => storyOf(show).length || 1;

/** How many of a season's episodes can have been watched. The show's newest season may still be under way. */
export function episodesOf(show: Show, season: number): number {
  const seasons = storyOf(show);
  const before = seasons.slice(0, season - 1).reduce((sum, {episodes}) => sum + Number(episodes), 0);
  const count = Number(seasons[season - 1]?.episodes ?? 1);
  return Math.max(0, Math.min(count, Number(show.episodes ?? Number.POSITIVE_INFINITY) - before));
}

/** Where somebody is who has watched all of a show. */
export function endOf(show: Show): Progress {
  const season = seasonsOf(show);
  return {season, episode: episodesOf(show, season)};
}

/** The code of an episode: "S03E07". Some shows number their seasons otherwise, as by the year. */
export const codeOf = (show: Show, {season, episode}: Progress): string =>
  `S${twoDigits(storyOf(show)[season - 1]?.number ?? season)}E${twoDigits(episode)}`;

/** The code of the last episode watched, if there is any. */
export function lastWatched(show: Show & Progress): string | undefined {
  if (show.episode > 0) return codeOf(show, show);
  const before = storyOf(show)[show.season - 2];
  return before && codeOf(show, {season: show.season - 1, episode: Number(before.episodes)});
}

/** Whether the signed-in member has watched any of a show, as far as its record tells. */
export const isBegun = ({user}: Pick<Show, 'user'>) => !user || Boolean(user.last || user.status);

/**
 * What a member has watched of a list with the last seen first, which ends with shows that they haven't begun. Only the
 * records of the own one tell which.
 */
export const onlyBegun = (shows: readonly Show[], isOwn: boolean): Show[] =>
  shows.filter(show => !isOwn || isBegun(show));
