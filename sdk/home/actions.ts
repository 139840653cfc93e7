import type {Post} from '../blog/types';
import {api} from '../core/client';
import type {Request} from '../core/request';
import type {Show, Video} from '../shows/types';
import type {HomeBanner, HomeBlock} from './types';

interface Shows {
  shows?: Show[];
}

export const doFetchHomeBlocks =
  (params: {app: 1; locale: string}): Request<'FETCH_HOME_BLOCKS'> =>
  async dispatch => {
    const {blocks} = await api.get<{blocks?: HomeBlock[]}>('home/blocks', params);
    return dispatch({type: 'FETCH_HOME_BLOCKS', payload: {...params, blocks}});
  };

export const doFetchHomeTop = (): Request<'FETCH_HOME_TOP'> => async dispatch => {
  const {shows} = await api.get<Shows>('home/top');
  return dispatch({type: 'FETCH_HOME_TOP', payload: {shows}});
};

export const doFetchHomeRecommendation = (): Request<'FETCH_HOME_RECO'> => async dispatch => {
  const {shows, show = null} = await api.get<Shows & {show?: Show}>('home/reco');
  return dispatch({type: 'FETCH_HOME_RECO', payload: {shows, show}});
};

export const doFetchHomePopular = (): Request<'FETCH_HOME_POPULAR'> => async dispatch => {
  const {shows} = await api.get<Shows>('home/popular');
  return dispatch({type: 'FETCH_HOME_POPULAR', payload: {shows}});
};

export const doFetchHomePopularPlatform =
  ({platformId}: {platformId: number}): Request<'FETCH_HOME_POPULAR_PLATFORM'> =>
  async dispatch => {
    const {shows} = await api.get<Shows>('home/popular_platform', {platform_id: platformId});
    return dispatch({type: 'FETCH_HOME_POPULAR_PLATFORM', payload: {platformId, shows}});
  };

export const doFetchHomeTrailers = (): Request<'FETCH_HOME_TRAILERS'> => async dispatch => {
  const {videos} = await api.get<{videos?: Video[]}>('home/trailers');
  return dispatch({type: 'FETCH_HOME_TRAILERS', payload: {videos}});
};

export const doFetchHomePopularArticles =
  ({limit = 10, locale}: {limit?: number; locale?: string} = {}): Request<'FETCH_HOME_POPULAR_ARTICLES'> =>
  async dispatch => {
    const {articles} = await api.get<{articles?: Post[]}>('home/popular_articles', {limit, locale});
    return dispatch({type: 'FETCH_HOME_POPULAR_ARTICLES', payload: {limit, articles}});
  };

export const doFetchHomeBanner =
  ({bannerId}: {bannerId: number}): Request<'FETCH_HOME_BANNER'> =>
  async dispatch => {
    const {banner} = await api.get<{banner: HomeBanner}>('home/banner', {banner_id: bannerId});
    return dispatch({type: 'FETCH_HOME_BANNER', payload: {banner_id: bannerId, banner}});
  };
