import {user} from '../core/session';
import {slice} from '../core/slice';
import type {PlatformsState, Service} from './types';

export const platforms = slice<PlatformsState['platforms']>(
  {},
  {FETCH_PLATFORMS_LIST: (held, payload) => ({...held, [payload.country]: payload.platforms})},
);

type Services = PlatformsState['platformsServices'];
const replace = (held: Services, memberId: number | null, list: Service[]) =>
  memberId === null ? held : {...held, [memberId]: list};
const replaceMine = (held: Services, payload: {services: Service[]}) =>
  replace(held, user.userId, payload.services);

export const services = slice<Services>(
  {},
  {
    FETCH_PLATFORMS_SERVICES: (held, payload) => replace(held, payload.id ?? user.userId, payload.services),
    SUBSCRIBE_PLATFORMS_SERVICE: replaceMine,
    UNSUBSCRIBE_PLATFORMS_SERVICE: replaceMine,
  },
);
