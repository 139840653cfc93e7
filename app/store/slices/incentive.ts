import {uniqueById} from '#/sdk/core/records';
import type {Show} from '#/sdk/shows/types';
import {slice} from '../slice';

/** For visitors, before they sign in. */
interface IncentiveState {
  /** Addresses of pictures. The second half repeats the first, so that the wall can scroll on without a gap. */
  posters: string[];
  addedShows: Show[];
}

export interface IncentiveActions {
  ADDED_NEW_SHOW: {show?: Show};
}

export const incentive = slice<IncentiveState>(
  {posters: [], addedShows: []},
  {
    FETCH_POSTERS: (state, {posters}) => ({...state, posters: [...posters, ...posters]}),
    ADDED_NEW_SHOW: (state, {show}) =>
      show ? {...state, addedShows: uniqueById([...state.addedShows, show])} : state,
  },
);
