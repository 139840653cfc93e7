import {entry, type Id} from '../core/select';
import type {SdkState} from '../registry';

export const getEpisodeSubtitles = (state: SdkState, {episodeId}: {episodeId: Id}) =>
  entry(state.subtitlesEpisodes, episodeId);
