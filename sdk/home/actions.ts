/*
 * Fetches the sections of the home, with one request and one action for each. Lists that the
 * answer lacks stay undefined here, and the reducers decide what that means: the top shows become
 * empty, while the popular ones keep what they had. Where the state is kept by id, the id comes
 * from the arguments and not from the answer.
 */
import {post} from '../blog/schema';
import {api} from '../core/client';
import type {Request} from '../core/request';
import {list, needed} from '../core/schema';
import {show, video} from '../shows/schema';
import {banner, block} from './schema';

/**
 * The second call has no fallback, so a missing list can be told from an empty one. An unreadable
 * show is dropped from the list without failing the answer.
 */
const shows = list(show())();

export const doFetchHomeBlocks =
  (params: {app: 1; locale: string}): Request<'FETCH_HOME_BLOCKS'> =>
  async dispatch => {
    const answer = await api.get('home/blocks', params, {blocks: list(block())()});
    return dispatch({type: 'FETCH_HOME_BLOCKS', payload: {...params, ...answer}});
  };

export const doFetchHomeTop = (): Request<'FETCH_HOME_TOP'> => async dispatch => {
  const answer = await api.get('home/top', {}, {shows});
  return dispatch({type: 'FETCH_HOME_TOP', payload: answer});
};

export const doFetchHomeRecommendation = (): Request<'FETCH_HOME_RECO'> => async dispatch => {
  const answer = await api.get('home/reco', {}, {shows, show: show()});
  // The payload's type demands a show or null, so a missing one is turned into null.
  return dispatch({type: 'FETCH_HOME_RECO', payload: {...answer, show: answer.show ?? null}});
};

export const doFetchHomePopular = (): Request<'FETCH_HOME_POPULAR'> => async dispatch => {
  const answer = await api.get('home/popular', {}, {shows});
  return dispatch({type: 'FETCH_HOME_POPULAR', payload: answer});
};

export const doFetchHomePopularPlatform =
  ({platformId}: {platformId: number}): Request<'FETCH_HOME_POPULAR_PLATFORM'> =>
  async dispatch => {
    const answer = await api.get('home/popular_platform', {platform_id: platformId}, {shows});
    // The reducer files the shows under `platformId`, which therefore has to travel with them.
    return dispatch({type: 'FETCH_HOME_POPULAR_PLATFORM', payload: {platformId, ...answer}});
  };

export const doFetchHomeTrailers = (): Request<'FETCH_HOME_TRAILERS'> => async dispatch => {
  const answer = await api.get('home/trailers', {}, {videos: list(video())()});
  return dispatch({type: 'FETCH_HOME_TRAILERS', payload: answer});
};

export const doFetchHomePopularArticles =
  ({limit = 10, locale}: {limit?: number; locale?: string} = {}): Request<'FETCH_HOME_POPULAR_ARTICLES'> =>
  async dispatch => {
    const answer = await api.get('home/popular_articles', {limit, locale}, {articles: list(post())()});
    // The limit is passed on but the locale isn't, and the reducer merges articles of all locales
    // into one list.
    return dispatch({type: 'FETCH_HOME_POPULAR_ARTICLES', payload: {limit, ...answer}});
  };

export const doFetchHomeBanner =
  ({bannerId}: {bannerId: number}): Request<'FETCH_HOME_BANNER'> =>
  async dispatch => {
    // The reducer stores the banner without a check, so it is needed: when it can't be read,
    // `parseAnswer` throws instead of giving an answer with a hole in it.
    const answer = await api.get('home/banner', {banner_id: bannerId}, {banner: needed(banner())});
    return dispatch({type: 'FETCH_HOME_BANNER', payload: {banner_id: bannerId, ...answer}});
  };
