import {type ById, withMine} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {Platforms, Service} from './types';

/** The platforms of each country, by its code. */
export const platforms = slice<Record<string, Platforms>>(EMPTY, {
  FETCH_PLATFORMS_LIST: (state, payload) => ({...state, [payload.country]: payload.platforms}),
});

const replaceMine = (state: ById<Service[]>, payload: {services: Service[]}, me: number | null) =>
  withMine(state, me, () => payload.services);

/** The services that members subscribe to, by member. */
export const platformsServices = slice<ById<Service[]>>(EMPTY, {
  FETCH_PLATFORMS_SERVICES: (state, {id, ...payload}, me) =>
    id ? {...state, [id]: payload.services} : replaceMine(state, payload, me),
  SUBSCRIBE_PLATFORMS_SERVICE: replaceMine,
  UNSUBSCRIBE_PLATFORMS_SERVICE: replaceMine,
});
