/*
 * Fetches the platforms of a country and the services that a member subscribes to, and changes the
 * signed-in member's subscriptions. The two reads dispatch the answer along with what was asked.
 * Both changes go through `subscribe`, which describes the request and its actions and leaves the
 * sending to `change`.
 */
import {change} from '../core/change';
import {api} from '../core/client';
import type {Request} from '../core/request';
import {list} from '../core/schema';
import {user} from '../core/session';
import {platforms, service} from './schema';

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
    // The parameters go into the query and again into the payload, where a missing `id` means the
    // signed-in member. Without services in the answer the list is empty.
    const answer = await api.get('platforms/services', params, {services: list(service())([])});
    return dispatch({type: 'FETCH_PLATFORMS_SERVICES', payload: {...params, ...answer}});
  };

/**
 * One flag decides both sides: true sends a POST and marks the service as subscribed in the
 * member's record, false sends a DELETE and unmarks it. `user.userId` is read when the action is
 * created, not when it is dispatched.
 */
const subscribe = <T extends 'SUBSCRIBE_PLATFORMS_SERVICE' | 'UNSUBSCRIBE_PLATFORMS_SERVICE'>(
  type: T,
  id: number,
  subscribed: boolean,
): Request<T> =>
  change({
    now: {type: 'MEMBER_CHANGED', payload: {memberId: user.userId, service: {id, subscribed}}},
    method: subscribed ? 'POST' : 'DELETE',
    path: 'platforms/service',
    query: {id},
    // The payload is built from the id that was passed in, and takes nothing from the answer.
    done: () => ({type, payload: {id}}),
  });

/**
 * The `id` is that of the service here, whereas in `doFetchPlatformsServices` it is a member's.
 */
export const doAddPlatformsService = ({id}: {id: number}) =>
  subscribe('SUBSCRIBE_PLATFORMS_SERVICE', id, true);
export const doRemovePlatformsService = ({id}: {id: number}) =>
  subscribe('UNSUBSCRIBE_PLATFORMS_SERVICE', id, false);
