import type {ById} from '#/sdk/core/records';
import {slice} from '../slice';

/** All shows or movies of a member, as far as they were read. */
export interface Collection {
  /** The settings with which it was read. With others it is another list. */
  choice: string;
  /** The member has changed something since. It shows until it has been read again. */
  isOutdated?: boolean;
  /** In the order in which they are read. */
  sections: readonly CollectionSection[];
}

export interface CollectionSection {
  name: string;
  ids: readonly number[];
  /** As the service counts them. */
  total: number;
  /** How many the service has sent. */
  read: number;
  isComplete: boolean;
}

type CachedListsState = ById<Collection>;
interface Save {
  userId: number;
  state: Collection;
}

export interface CachedListsActions {
  SAVE_CACHED_SHOWS: Save;
  SAVE_CACHED_MOVIES: Save;
}

const save = (held: CachedListsState, {userId, state}: Save) => ({...held, [userId]: state});

export const cachedShows = slice<CachedListsState>({}, {SAVE_CACHED_SHOWS: save});
export const cachedMovies = slice<CachedListsState>({}, {SAVE_CACHED_MOVIES: save});
