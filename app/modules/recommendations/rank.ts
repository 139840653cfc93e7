import type {Show} from '#/sdk/shows/types';

/** So few keep the service's order. */
const TOO_FEW = 3;

/** Sorts the shows first that share most genres with the wanted one. */
export function rank(wanted: Show, shows: readonly Show[]): readonly Show[] {
  if (shows.length <= TOO_FEW) return shows;
  const genres = Object.keys(wanted.genres ?? {});
  const score = (show: Show) => genres.filter(genre => genre in (show.genres ?? {})).length;
  return [...shows].sort((one, other) => score(other) - score(one));
}
