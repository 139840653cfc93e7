import {type ById, withMine} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {Platforms, PlatformsPayloads, Service} from './types';

/** The platforms of each country, by its code. */
export const platforms = slice<Record<string, Platforms>>(EMPTY, {
  FETCH_PLATFORMS_LIST: (state, payload) => ({...state, [payload.country]: payload.platforms}),
});

type Changed = PlatformsPayloads['SUBSCRIBE_PLATFORMS_SERVICE'];

/** Its answer may come after that to a later change, which it doesn't know. */
const subscribe = (isSubscribed: boolean) => (state: ById<Service[]>, payload: Changed, me: number | null) =>
  withMine(state, me, (mine = []) =>
    mine.some(({id}) => id === payload.id)
      ? mine.map(one => (one.id === payload.id ? {...one, subscribed: isSubscribed} : one))
      : payload.services,
  );

/** The services that members subscribe to, by member. */
export const platformsServices = slice<ById<Service[]>>(EMPTY, {
  FETCH_PLATFORMS_SERVICES: (state, {id, services}, me) =>
    id ? {...state, [id]: services} : withMine(state, me, () => services),
  SUBSCRIBE_PLATFORMS_SERVICE: subscribe(true),
  UNSUBSCRIBE_PLATFORMS_SERVICE: subscribe(false),
});
