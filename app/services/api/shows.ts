/*
 * Asks for pages of popular shows, for posters, and for single episodes, which are found by the
 * show's id or by its name in a link.
 */
import type {Episode, Show} from '#/sdk/shows/types';
import {joined, rest} from './rest';

interface EpisodeFound {
  episode?: Episode;
}

/** Lists for the onboarding, and episodes by their code ("S02E03"). */
export const shows = {
  // Pages count from 0: page 2 with a limit of 21 starts at 42. Turning `newOnly` off drops the
  // filter, but `recent` is sent all the same. No platforms, or an empty list, sends no parameter.
  getShowsList: ({
    page,
    limit,
    country,
    platforms,
    summary,
    newOnly = true,
  }: {
    page: number;
    limit: number;
    country?: string;
    platforms?: readonly number[];
    summary?: boolean | number;
    newOnly?: boolean;
  }) =>
    rest.get<{shows: Show[]}>('shows/list', {
      filter: newOnly ? 'new' : undefined,
      order: 'popularity',
      start: page * limit,
      recent: 1,
      limit,
      country,
      platforms: joined(platforms),
      summary,
    }),

  fetchIncentivePosters: () => rest.get<{posters?: string[]}>('shows/posters'),

  getEpisodesSearch: (show_id: number, number: string) =>
    rest.get<EpisodeFound>('episodes/search', {show_id, number}),

  /** By the show's name in the address of a link. */
  getEpisodeInfo: (url: string, number: string) => rest.get<EpisodeFound>('episodes/search', {url, number}),
};
