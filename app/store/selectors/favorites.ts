import {createSelector} from 'reselect';
import {getFavoriteShows} from '#/sdk/shows/selectors';
import type {Count} from '#/sdk/shows/types';
import type {RootState} from '..';

type Followed = {followers?: Count} | undefined;

/** The most followed first. Unknown counts come before all others. */
export const byFollowers = (one: Followed, other: Followed) => countOf(other) - countOf(one);
function countOf(record: Followed): number {
  const count = Number.parseInt(String(record?.followers), 10);
  return Number.isNaN(count) ? Number.MAX_SAFE_INTEGER : count;
}

export const orderUserFavoritesShows = createSelector(
  [(state: RootState, memberId: number) => getFavoriteShows(state, {memberId})],
  (shows = []) => [...shows].sort(byFollowers),
);

export const orderUserFavoritesMovies = createSelector([(state: RootState) => state.movies.data], movies =>
  Object.values(movies)
    .filter(({user}) => user?.favorited)
    .sort(byFollowers)
    .map(({id, title}) => ({id, title})),
);
