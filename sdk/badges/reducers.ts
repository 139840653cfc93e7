import {type ById, withRecords} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {Badge} from './types';

/** The badges looked at, by id. */
export const badges = slice<ById<Badge>>(EMPTY, {
  FETCH_BADGE: (held, {badge}) => (badge?.id ? withRecords(held, [badge]) : held),
  FETCH_MANY_BADGES: (held, payload) => withRecords(held, payload.badges),
});
