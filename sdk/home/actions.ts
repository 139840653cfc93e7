import type {Post} from '../blog/types';
import {api, type Query} from '../core/client';
import type {Request} from '../core/request';
import type {Show, Video} from '../shows/types';
import type {HomeBanner, HomeBlock} from './types';

interface Shows {
  shows?: Show[];
}

export const doFetchHomeBlocks =
  (params: Query = {}): Request<'FETCH_HOME_BLOCKS'> =>
  async dispatch => {
    const {blocks} = await api.get<{blocks?: HomeBlock[]}>('home/blocks', params);
    return dispatch({type: 'FETCH_HOME_BLOCKS', payload: {...params, blocks}});
  };

export const doFetchHomeTop =
  (params: Query = {}): Request<'FETCH_HOME_TOP'> =>
  async dispatch => {
    const {shows} = await api.get<Shows>('home/top', params);
    return dispatch({type: 'FETCH_HOME_TOP', payload: {...params, shows}});
  };

export const doFetchHomeRecommendation =
  (params: Query = {}): Request<'FETCH_HOME_RECO'> =>
  async dispatch => {
    const {shows, show = null} = await api.get<Shows & {show?: Show}>('home/reco', params);
    return dispatch({type: 'FETCH_HOME_RECO', payload: {...params, shows, show}});
  };

export const doFetchHomePopular =
  (params: Query = {}): Request<'FETCH_HOME_POPULAR'> =>
  async dispatch => {
    const {shows} = await api.get<Shows>('home/popular', params);
    return dispatch({type: 'FETCH_HOME_POPULAR', payload: {...params, shows}});
  };

export const doFetchHomePopularPlatform =
  ({platformId, ...rest}: {platformId: number} & Query): Request<'FETCH_HOME_POPULAR_PLATFORM'> =>
  async dispatch => {
    const {shows} = await api.get<Shows>('home/popular_platform', {platform_id: platformId, ...rest});
    return dispatch({type: 'FETCH_HOME_POPULAR_PLATFORM', payload: {...rest, platformId, shows}});
  };

export const doFetchHomeTrailers =
  (params: Query = {}): Request<'FETCH_HOME_TRAILERS'> =>
  async dispatch => {
    const {videos} = await api.get<{videos?: Video[]}>('home/trailers', params);
    return dispatch({type: 'FETCH_HOME_TRAILERS', payload: {...params, videos}});
  };

export const doFetchHomePopularArticles =
  ({limit = 10, ...rest}: {limit?: number} & Query = {}): Request<'FETCH_HOME_POPULAR_ARTICLES'> =>
  async dispatch => {
    const {articles} = await api.get<{articles?: Post[]}>('home/popular_articles', {limit, ...rest});
    return dispatch({type: 'FETCH_HOME_POPULAR_ARTICLES', payload: {limit, ...rest, articles}});
  };

/** No slice keeps the banner: take it from the action. */
export const doFetchHomeBanner =
  ({bannerId, ...rest}: {bannerId: number} & Query): Request<'FETCH_HOME_BANNER'> =>
  async dispatch => {
    const query = {banner_id: bannerId, ...rest};
    const {banner} = await api.get<{banner: HomeBanner}>('home/banner', query);
    return dispatch({type: 'FETCH_HOME_BANNER', payload: {...query, banner}});
  };
