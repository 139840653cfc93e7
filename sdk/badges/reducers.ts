import {type ById, withRecords} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {Badge} from './types';

/** The badges looked at, by id. */
export const badges = slice<ById<Badge>>(EMPTY, {
  FETCH_BADGE: (state, {badge}) => (badge?.id ? withRecords(state, [badge]) : state),
  FETCH_MANY_BADGES: (state, payload) => withRecords(state, payload.badges),
});
