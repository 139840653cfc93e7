/*
 * Reads the home's slices from the state, without copying or sorting anything.
 */
import {NO_RECORDS} from '../core/records';
import {entry, type Id} from '../core/select';
import type {SdkState} from '../registry';
import type {Show} from '../shows/types';

export const getHomeBlocks = (state: SdkState) => state.homeBlocks;
export const getHomeLastTop = (state: SdkState) => state.homeTop;
export const getHomePopular = (state: SdkState) => state.homePopular;
export const getHomeTrailers = (state: SdkState) => state.homeTrailers;

/**
 * The shared constant keeps the result identical between calls; a new `[]` each time would look
 * like a change.
 */
export const getHomeRecommendation = (state: SdkState): readonly Show[] => state.homeReco.shows ?? NO_RECORDS;

/**
 * Gives nothing until this banner has been fetched. The id may be text, as in a link, since
 * `entry` converts it.
 */
export const getHomeBanner = (state: SdkState, {bannerId}: {bannerId: Id}) =>
  entry(state.homeBanners, bannerId);

export const getHomePopularPlatform = (state: SdkState, {platformId}: {platformId: Id}) =>
  entry(state.homePopularPlatform, platformId);
