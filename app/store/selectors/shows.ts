import {createSelector} from 'reselect';
import {getSelector} from '#/sdk';
import type {Show} from '#/sdk/shows/types';
import type {RootState} from '..';

const NO_SHOW: Partial<Show> = Object.freeze({});

/**
 * Pages may render before the record has loaded: an unknown show is an empty record, always the same one. The store
 * doesn't keep the short records of members' lists. Rows pass theirs as `brought`, which counts until the store has the
 * show.
 */
export const getShow = (state: RootState, showId: number, brought: Partial<Show> = NO_SHOW): Partial<Show> =>
  getSelector('shows', 'getShow')(state, {showId}) ?? brought;

/** In the order of their numbers. */
export const getShowEpisodesForSeason = createSelector(
  [
    (state: RootState, showId: number, season: number) =>
      getSelector('shows', 'getShowEpisodesForSeason')(state, {showId, season}),
  ],
  episodes => [...episodes].sort((one, other) => one.episode - other.episode),
);

export const getOnboardingShows = (state: RootState) => state.welcome.onboardingShows;

export const getDiscoverPlatformsShows = (state: RootState) => state.showsDiscoverPlatforms;
