import {type ById, withMine} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {Platforms, Service} from './types';

/** By country code. */
export const platforms = slice<Record<string, Platforms>>(EMPTY, {
  FETCH_PLATFORMS_LIST: (held, payload) => ({...held, [payload.country]: payload.platforms}),
});

const replaceMine = (held: ById<Service[]>, payload: {services: Service[]}, me: number | null) =>
  withMine(held, me, () => payload.services);

/** By member. */
export const platformsServices = slice<ById<Service[]>>(EMPTY, {
  FETCH_PLATFORMS_SERVICES: (held, {id, ...payload}, me) =>
    id ? {...held, [id]: payload.services} : replaceMine(held, payload, me),
  SUBSCRIBE_PLATFORMS_SERVICE: replaceMine,
  UNSUBSCRIBE_PLATFORMS_SERVICE: replaceMine,
});
