import {api} from '../core/client';
import type {Request} from '../core/request';
import type {Subtitle} from './types';

interface Answer {
  subtitles: Subtitle[];
}
interface OfShow {
  showId: number;
  season?: number;
}

export const doFetchEpisodeSubtitles =
  ({episodeId}: {episodeId: number}): Request<'FETCH_EPISODE_SUBTITLES'> =>
  async dispatch => {
    const {subtitles} = await api.get<Answer>('subtitles/episode', {id: episodeId});
    return dispatch({type: 'FETCH_EPISODE_SUBTITLES', payload: {episodeId, subtitles}});
  };

/** Fetches the subtitles of a season, or of the whole show when none is named. */
export const doFetchSeasonSubtitles =
  ({showId, ...rest}: OfShow): Request<'FETCH_SEASON_SUBTITLES'> =>
  async dispatch => {
    const {subtitles} = await api.get<Answer>('subtitles/season', {id: showId, ...rest});
    return dispatch({type: 'FETCH_SEASON_SUBTITLES', payload: {showId, ...rest, subtitles}});
  };

export const doFetchShowSubtitles =
  ({showId, ...rest}: OfShow): Request<'FETCH_SHOW_SUBTITLES'> =>
  async dispatch => {
    const {subtitles} = await api.get<Answer>('subtitles/show', {id: showId, ...rest});
    return dispatch({type: 'FETCH_SHOW_SUBTITLES', payload: {showId, ...rest, subtitles}});
  };
