import type {ById} from '#/sdk/core/records';
import {slice} from '../slice';

/** The state in which each member's list of shows or movies was left. Only the screen that saves it knows its type. */
type CachedListsState = ById<unknown>;

export interface CachedListsActions {
  SAVE_CACHED_SHOWS: {userId: number; state: unknown};
  SAVE_CACHED_MOVIES: {userId: number; state: unknown};
}

const save = (held: CachedListsState, {userId, state}: {userId: number; state: unknown}) => ({
  ...held,
  [userId]: state,
});

export const cachedShows = slice<CachedListsState>({}, {SAVE_CACHED_SHOWS: save});
export const cachedMovies = slice<CachedListsState>({}, {SAVE_CACHED_MOVIES: save});
