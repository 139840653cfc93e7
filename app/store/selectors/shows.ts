import {createSelector} from 'reselect';
import {getSelector} from '#/sdk';
import type {Show} from '#/sdk/shows/types';
import type {RootState} from '..';

const NO_SHOW: Partial<Show> = Object.freeze({});

/** For pages that draw before the record has come: an unknown show is an empty record, always the same one. */
export const getShow = (state: RootState, showId: number): Partial<Show> =>
  getSelector('shows', 'getShow')(state, {showId}) ?? NO_SHOW;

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
