import type {Episode, Season, Show} from './types';

/** The seasons of the story. The specials, as season 0, stand beside it. */
export const storyOf = ({seasons_details = []}: Partial<Show>): Season[] =>
  seasons_details.filter(({number}) => number > 0);

/** How many seasons a show has, as the service counts them or, where it doesn't, as many as it lists. */
export const countSeasons = (show: Partial<Show>): number => Number(show.seasons ?? storyOf(show).length);

/** Whether all episodes of a season are known. The feed, messages and the list to watch bring single ones. */
export const isWholeSeason = (season: Season | undefined, known: readonly Episode[]): boolean =>
  known.length > 0 && known.length >= Number(season?.episodes);
