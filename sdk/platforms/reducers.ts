import {type ById, withMine} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {Platforms, Service} from './types';

/** The platforms of each country, by its code. */
export const platforms = slice<Record<string, Platforms>>(EMPTY, {
  FETCH_PLATFORMS_LIST: (state, payload) => ({...state, [payload.country]: payload.platforms}),
});

/** The services that members subscribe to, by member. */
export const platformsServices = slice<ById<Service[]>>(EMPTY, {
  FETCH_PLATFORMS_SERVICES: (state, {id, services}, me) =>
    id ? {...state, [id]: services} : withMine(state, me, () => services),
  MEMBER_CHANGED: (state, {service}, me) =>
    service
      ? withMine(state, me, mine => mine?.map(one => (one.id === service.id ? {...one, ...service} : one)))
      : state,
});
