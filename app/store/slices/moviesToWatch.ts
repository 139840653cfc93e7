import {createSelector} from 'reselect';
import {pluckIds} from '#/sdk/core/records';
import {isSameList, recordsOf} from '#/sdk/core/select';
import {getUser} from '#/sdk/members/selectors';
import type {Movie} from '#/sdk/movies/types';
import {slice} from '../slice';
import type {RootState} from '../state';

/** The movies to watch, page after page as the member scrolled through them. */
interface MoviesToWatchState {
  /** In the service's order, also those that were watched since. Null before the first answer. */
  ids: readonly number[] | null;
  /** No further page exists. */
  isComplete: boolean;
}

/** What the service is asked for at a time. */
export const MOVIES_PER_PAGE = 15;

export interface MoviesToWatchActions {
  /** The first page begins the list anew. */
  MOVIES_TO_WATCH_LOADED: {isFirst: boolean; ids: readonly number[]};
}

export const moviesToWatch = slice<MoviesToWatchState>(
  {ids: null, isComplete: false},
  {
    MOVIES_TO_WATCH_LOADED: (held, {isFirst, ids}) => ({
      ids: isFirst ? ids : [...new Set([...(held.ids ?? []), ...ids])],
      isComplete: ids.length < MOVIES_PER_PAGE,
    }),
    // Otherwise the list would be stored as that of the account just added.
    SIGNED_IN: () => ({ids: null, isComplete: false}),
  },
);

const isToWatch = ({user}: Movie) => user?.in_account === true && user.status === 0;

/** Without those that the member has watched or removed since. Nothing before the first answer. */
export const getMoviesToWatch = createSelector(
  [({moviesToWatch}: RootState) => moviesToWatch.ids, ({movies}: RootState) => movies],
  (ids, movies) => ids && pluckIds(recordsOf(ids, movies, (held, id) => held[id]).filter(isToWatch)),
  {memoizeOptions: {resultEqualityCheck: isSameList}},
);

/** The service's count or, until it is known, that of the list. */
export const countMoviesToWatch = (state: RootState) =>
  Number(getUser(state)?.stats?.movies_to_watch ?? state.episodesList.index1Count);
