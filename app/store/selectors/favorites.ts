/*
 * Orders the member's favourite shows and movies by followers. Both selectors sort an array made
 * for the purpose, so the order of the lists they read stays as it is.
 */
import {createSelector} from 'reselect';
import {byFollowers, getUserMovies} from '#/sdk/movies/selectors';
import {getFavoriteShows} from '#/sdk/shows/selectors';
import type {Show} from '#/sdk/shows/types';
import type {RootState} from '..';

/**
 * A count of 0 still counts as known: only a missing one gives 0 here and so sorts ahead.
 */
const isCounted = ({followers}: Show) => Number(followers !== undefined);

/** The favourite shows of the member: those without a count, and then the most followed first. */
export const orderUserFavoritesShows = createSelector(
  [(state: RootState, memberId: number) => getFavoriteShows(state, {memberId})],
  (shows = []) =>
    [...shows].sort((one, other) => isCounted(one) - isCounted(other) || byFollowers(one, other)),
);

export const orderUserFavoritesMovies = createSelector([(state: RootState) => getUserMovies(state)], movies =>
  movies
    .filter(({user}) => user?.favorited)
    .sort(byFollowers)
    .map(({id, title}) => ({id, title})),
);
