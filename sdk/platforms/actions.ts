import {api} from '../core/client';
import type {Request} from '../core/request';
import {list} from '../core/schema';
import {platforms, service} from './schema';

/** All of the member's streaming services. */
const all = {services: list(service())([])};

export const doFetchPlatformsList =
  ({country}: {country: string}): Request<'FETCH_PLATFORMS_LIST'> =>
  async dispatch => {
    const answer = await api.get('platforms/list', {country}, {platforms: platforms({})});
    return dispatch({type: 'FETCH_PLATFORMS_LIST', payload: {country, ...answer}});
  };

/** Fetches the services that the signed-in member subscribes to, or with an `id` those of another. */
export const doFetchPlatformsServices =
  (params: {id?: number; type?: 'svod'} = {}): Request<'FETCH_PLATFORMS_SERVICES'> =>
  async dispatch => {
    const answer = await api.get('platforms/services', params, all);
    return dispatch({type: 'FETCH_PLATFORMS_SERVICES', payload: {...params, ...answer}});
  };

export const doAddPlatformsService =
  ({id}: {id: number}): Request<'SUBSCRIBE_PLATFORMS_SERVICE'> =>
  async dispatch => {
    const answer = await api.post('platforms/service', {id}, all);
    return dispatch({type: 'SUBSCRIBE_PLATFORMS_SERVICE', payload: {id, ...answer}});
  };

export const doRemovePlatformsService =
  ({id}: {id: number}): Request<'UNSUBSCRIBE_PLATFORMS_SERVICE'> =>
  async dispatch => {
    const answer = await api.remove('platforms/service', {id}, all);
    return dispatch({type: 'UNSUBSCRIBE_PLATFORMS_SERVICE', payload: {id, ...answer}});
  };
