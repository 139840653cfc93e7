import {createSelector} from 'reselect';
import {NO_RECORDS} from '../core/records';
import {entry, type Id, isSameList, recordsOf} from '../core/select';
import type {SdkState} from '../registry';
import type {Movie} from './types';

interface OfMovie {
  movieId: Id;
}

const NO_MOVIE: Partial<Movie> = Object.freeze({});

/** A movie's record. Pages may render before it has loaded: until then it is an empty one, always the same. */
export const getMovie = (state: SdkState, {movieId}: OfMovie): Partial<Movie> =>
  entry(state.movies, movieId) ?? NO_MOVIE;
export const getMovieCharacters = (state: SdkState, {movieId}: OfMovie) =>
  entry(state.moviesCharacters, movieId) ?? NO_RECORDS;
export const getSimilarMovies = (state: SdkState, {movieId}: OfMovie) =>
  entry(state.moviesSimilars, movieId) ?? NO_RECORDS;
export const getMovieArticles = (state: SdkState, {movieId}: OfMovie) => entry(state.moviesArticles, movieId);
export const getTagsList = (state: SdkState) => state.moviesTags;

export const getMovieGenres = createSelector([(state: SdkState) => state.moviesGenres], genres =>
  Object.entries(genres).map(([key, value]) => ({key, value})),
);

interface Followed {
  followers?: number;
}

/** Sorts the most followed first, and those without a count last. */
export const byFollowers = ({followers: one = 0}: Followed, {followers: other = 0}: Followed) => other - one;

/** A list stays the same object until one of its own movies changes. */
const steady = {memoizeOptions: {resultEqualityCheck: isSameList}};
const NOT_WANTED = 2;

/** The movies that the signed-in member watched or wants to watch, as far as they are known. */
export const getUserMovies = createSelector(
  [(state: SdkState) => state.movies],
  movies => Object.values(movies).filter(({user}) => user?.in_account && user.status !== NOT_WANTED),
  steady,
);

/** What the service has discovered, the most followed first. Nothing before the first answer. */
const discovered = (type: 'popular' | 'upcoming') =>
  createSelector(
    [(state: SdkState) => state.moviesDiscover[type], (state: SdkState) => state.movies],
    (ids, movies) => ids && [...recordsOf(ids, movies, entry)].sort(byFollowers),
    steady,
  );
export const getPopularMovies = discovered('popular');
export const getUpcomingMovies = discovered('upcoming');

/** Without what the member has already. */
const offered = (getFound: (state: SdkState) => readonly Movie[] | undefined) =>
  createSelector(
    [getFound, getUserMovies],
    (found = NO_RECORDS, mine) => {
      const known = new Set(mine);
      return found.filter(movie => !known.has(movie));
    },
    steady,
  );
export const getUserPopularMovies = offered(getPopularMovies);
export const getUserUpcomingMovies = offered(getUpcomingMovies);
