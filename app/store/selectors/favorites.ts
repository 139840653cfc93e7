import {createSelector} from 'reselect';
import {byFollowers, getUserMovies} from '#/sdk/movies/selectors';
import {getFavoriteShows} from '#/sdk/shows/selectors';
import type {RootState} from '..';

/** The favourite shows of the member, the most followed first. */
export const orderUserFavoritesShows = createSelector(
  [(state: RootState, memberId: number) => getFavoriteShows(state, {memberId})],
  (shows = []) => [...shows].sort(byFollowers),
);

export const orderUserFavoritesMovies = createSelector([(state: RootState) => getUserMovies(state)], movies =>
  movies
    .filter(({user}) => user?.favorited)
    .sort(byFollowers)
    .map(({id, title}) => ({id, title})),
);
