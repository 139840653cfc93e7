import {api} from '../core/client';
import type {Request} from '../core/request';
import type {Platforms, Service} from './types';

/** The member's streaming services, each answer whole. */
interface Answer {
  services?: Service[];
}

export const doFetchPlatformsList =
  ({country}: {country: string}): Request<'FETCH_PLATFORMS_LIST'> =>
  async dispatch => {
    const {platforms = {}} = await api.get<{platforms?: Platforms}>('platforms/list', {country});
    return dispatch({type: 'FETCH_PLATFORMS_LIST', payload: {country, platforms}});
  };

/** Fetches the services that the signed-in member subscribes to, or with an `id` those of another. */
export const doFetchPlatformsServices =
  (params: {id?: number; type?: 'svod'} = {}): Request<'FETCH_PLATFORMS_SERVICES'> =>
  async dispatch => {
    const {services = []} = await api.get<Answer>('platforms/services', params);
    return dispatch({type: 'FETCH_PLATFORMS_SERVICES', payload: {...params, services}});
  };

export const doAddPlatformsService =
  ({id}: {id: number}): Request<'SUBSCRIBE_PLATFORMS_SERVICE'> =>
  async dispatch => {
    const {services = []} = await api.post<Answer>('platforms/service', {id});
    return dispatch({type: 'SUBSCRIBE_PLATFORMS_SERVICE', payload: {id, services}});
  };

export const doRemovePlatformsService =
  ({id}: {id: number}): Request<'UNSUBSCRIBE_PLATFORMS_SERVICE'> =>
  async dispatch => {
    const {services = []} = await api.remove<Answer>('platforms/service', {id});
    return dispatch({type: 'UNSUBSCRIBE_PLATFORMS_SERVICE', payload: {id, services}});
  };
