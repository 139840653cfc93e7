import type {ById} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {Subtitle} from './types';

export const subtitlesEpisodes = slice<ById<Subtitle[]>>(EMPTY, {
  FETCH_EPISODE_SUBTITLES: (state, {episodeId, subtitles}) => ({...state, [episodeId]: subtitles}),
});
