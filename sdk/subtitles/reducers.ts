import type {ById} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {Subtitle} from './types';

export const subtitlesEpisodes = slice<ById<Subtitle[]>>(EMPTY, {
  FETCH_EPISODE_SUBTITLES: (state, {episodeId, subtitles}) => ({...state, [episodeId]: subtitles}),
});

type OfShows = ById<Record<string, Subtitle[]>>;
const replace = (state: OfShows, payload: {showId: number; season?: number; subtitles: Subtitle[]}) => ({
  ...state,
  [payload.showId]: {...state[payload.showId], [payload.season || 'all']: payload.subtitles},
});

/** The subtitles of each show, by season; "all" is for the whole show. */
export const subtitlesShows = slice<OfShows>(EMPTY, {
  FETCH_SEASON_SUBTITLES: replace,
  FETCH_SHOW_SUBTITLES: replace,
});
