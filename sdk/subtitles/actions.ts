import {api} from '../core/client';
import type {Request} from '../core/request';
import {list, needed} from '../core/schema';
import {subtitle} from './schema';

const wanted = {subtitles: needed(list(subtitle())())};
interface OfShow {
  showId: number;
  season?: number;
}

export const doFetchEpisodeSubtitles =
  ({episodeId}: {episodeId: number}): Request<'FETCH_EPISODE_SUBTITLES'> =>
  async dispatch => {
    const answer = await api.get('subtitles/episode', {id: episodeId}, wanted);
    return dispatch({type: 'FETCH_EPISODE_SUBTITLES', payload: {episodeId, ...answer}});
  };

/** Fetches the subtitles of a season, or of the whole show when none is named. */
export const doFetchSeasonSubtitles =
  ({showId, ...rest}: OfShow): Request<'FETCH_SEASON_SUBTITLES'> =>
  async dispatch => {
    const answer = await api.get('subtitles/season', {id: showId, ...rest}, wanted);
    return dispatch({type: 'FETCH_SEASON_SUBTITLES', payload: {showId, ...rest, ...answer}});
  };

/** For screens to come: none asks for it yet. */
export const doFetchShowSubtitles =
  ({showId, ...rest}: OfShow): Request<'FETCH_SHOW_SUBTITLES'> =>
  async dispatch => {
    const answer = await api.get('subtitles/show', {id: showId, ...rest}, wanted);
    return dispatch({type: 'FETCH_SHOW_SUBTITLES', payload: {showId, ...rest, ...answer}});
  };
