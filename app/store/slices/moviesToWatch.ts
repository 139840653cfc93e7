import {createSelector} from 'reselect';
import {pluckIds} from '#/sdk/core/records';
import {sentLength} from '#/sdk/core/schema';
import {isSameList, recordsOf} from '#/sdk/core/select';
import {getUser} from '#/sdk/members/selectors';
import type {Movie} from '#/sdk/movies/types';
import {NO_PAGES, type PagedIds, withPage} from '../pagedIds';
import {slice} from '../slice';
import type {RootState} from '../state';

/** How many movies the service is asked for at a time. */
export const MOVIES_PER_PAGE = 15;

/** The movies to watch, page after page as the member scrolled through them. */
export const moviesToWatch = slice<PagedIds>(NO_PAGES, {
  FETCH_MEMBER_MOVIES(pages, {memberId, state, released, start, order = '', movies, ...query}, me) {
    // Profiles list them too: a few, those still to come with them, or only some by their tags.
    if (memberId !== me || state !== 0 || released !== 1 || query.limit !== MOVIES_PER_PAGE) return pages;
    if (query.tags || query.excluded_tags) return pages;
    const ids = movies.map(({id}) => Number(id));
    const page = 1 + Number(start ?? 0) / MOVIES_PER_PAGE;
    return withPage(pages, {order, page, ids, isLast: sentLength(movies) < MOVIES_PER_PAGE});
  },
});

const isToWatch = ({user}: Movie) => user?.in_account === true && user.status === 0;

/**
 * The ids of the movies to watch, without those that the member has watched or removed since. Nothing before the first
 * answer.
 */
export const getMoviesToWatch = createSelector(
  [({moviesToWatch}: RootState) => moviesToWatch.ids, ({movies}: RootState) => movies],
  (ids, movies) => ids && pluckIds(recordsOf(ids, movies, (records, id) => records[id]).filter(isToWatch)),
  {memoizeOptions: {resultEqualityCheck: isSameList}},
);

/** How many movies the member has left, by the service's count or, until it is known, that of the list. */
export const countMoviesToWatch = (state: RootState) =>
  Number(getUser(state)?.stats?.movies_to_watch ?? getMoviesToWatch(state)?.length ?? 0);
