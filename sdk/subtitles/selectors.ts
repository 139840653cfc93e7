import {entry, type Id} from '../core/select';
import type {SdkState} from '../registry';

export const getEpisodeSubtitles = (state: SdkState, {episodeId}: {episodeId: Id}) =>
  entry(state.subtitlesEpisodes, episodeId);

export const getSeasonSubtitles = (state: SdkState, {showId, season}: {showId: Id; season?: number}) =>
  entry(state.subtitlesShows, showId)?.[season || 'all'];

export const getShowSubtitles = (state: SdkState, {showId}: {showId: Id}) =>
  getSeasonSubtitles(state, {showId});
