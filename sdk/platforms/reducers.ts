import {withMine} from '../core/records';
import {slice} from '../core/slice';
import type {PlatformsState, Service} from './types';

export const platforms = slice<PlatformsState['platforms']>(
  {},
  {FETCH_PLATFORMS_LIST: (held, payload) => ({...held, [payload.country]: payload.platforms})},
);

type Services = PlatformsState['platformsServices'];
const replaceMine = (held: Services, payload: {services: Service[]}) =>
  withMine(held, () => payload.services);

export const services = slice<Services>(
  {},
  {
    FETCH_PLATFORMS_SERVICES: (held, {id, ...payload}) =>
      id ? {...held, [id]: payload.services} : replaceMine(held, payload),
    SUBSCRIBE_PLATFORMS_SERVICE: replaceMine,
    UNSUBSCRIBE_PLATFORMS_SERVICE: replaceMine,
  },
);
