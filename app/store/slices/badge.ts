/*
 * Keeps each fetched badge by its id, beside those fetched before.
 */
import type {Badge} from '#/sdk/badges/types';
import {type ById, withRecords} from '#/sdk/core/records';
import {slice} from '../slice';

/** The badges looked at, by id. */
interface BadgeState {
  data: ById<Badge>;
}

export interface BadgeRequests {
  FETCH_BADGE: {badge?: Badge};
}

export const badge = slice<BadgeState>(
  {data: {}},
  {
    // An answer without a badge or its id returns the same state.
    FETCH_BADGE_FULFILLED: (held, answer) =>
      answer.badge?.id ? {data: withRecords(held.data, [answer.badge])} : held,
  },
);
