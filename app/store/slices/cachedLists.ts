import type {ById} from '#/sdk/core/records';
import {slice} from '../slice';

/**
 * Where each member's long list of shows or movies was left, so that it opens there again. Only the screen that saves
 * such a state knows what is in it.
 */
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
