import {createSelector} from 'reselect';
import type {MovieAnswer} from '#/app/services/api';
import {uniqueById} from '#/sdk/core/records';
import type {Movie} from '#/sdk/movies/types';
import {slice} from '../slice';

/** The movies to watch, page after page as the member scrolled through them. */
interface MoviesToWatchState {
  /** In the service's order. Null before the first answer. */
  movies: readonly Movie[] | null;
  /** Of those, the ones that were watched or removed since. The service doesn't count them any more. */
  gone: readonly number[];
  /** No further page exists. */
  isComplete: boolean;
}

/** What the service is asked for at a time. */
export const MOVIES_PER_PAGE = 15;

export interface MoviesToWatchActions {
  /** The first page begins the list anew. */
  MOVIES_TO_WATCH_LOADED: {isFirst: boolean; movies: readonly Movie[]};
  MOVIE_TO_WATCH_LEFT: {movieId: number};
  /** The service refused to let it go. */
  MOVIE_TO_WATCH_RETURNED: {movieId: number};
}

const leave = (held: MoviesToWatchState, movieId: number) =>
  held.gone.includes(movieId) ? held : {...held, gone: [...held.gone, movieId]};

const comeBack = (held: MoviesToWatchState, movieId: number) =>
  held.gone.includes(movieId) ? {...held, gone: held.gone.filter(id => id !== movieId)} : held;

/** The movie's own page changes it too. */
function follow(held: MoviesToWatchState, {movie}: MovieAnswer): MoviesToWatchState {
  if (!movie || !held.movies?.some(({id}) => id === movie.id)) return held;
  const isToWatch = movie.user?.in_account === true && Number(movie.user.status) === 0;
  return isToWatch ? comeBack(held, movie.id) : leave(held, movie.id);
}

export const moviesToWatch = slice<MoviesToWatchState>(
  {movies: null, gone: [], isComplete: false},
  {
    MOVIES_TO_WATCH_LOADED: (held, {isFirst, movies}) => ({
      movies: isFirst ? movies : uniqueById([...(held.movies ?? []), ...movies]),
      gone: isFirst ? [] : held.gone,
      isComplete: movies.length < MOVIES_PER_PAGE,
    }),
    MOVIE_TO_WATCH_LEFT: (held, {movieId}) => leave(held, movieId),
    MOVIE_TO_WATCH_RETURNED: (held, {movieId}) => comeBack(held, movieId),
    ADD_MOVIE_FULFILLED: follow,
    DELETE_MOVIE_FULFILLED: follow,
  },
);

export const withoutGone = (movies: readonly Movie[], gone: readonly number[]) =>
  movies.filter(({id}) => !gone.includes(id));

/** Nothing before the first answer. */
export const getMoviesToWatch = createSelector(
  [
    (state: {moviesToWatch: MoviesToWatchState}) => state.moviesToWatch.movies,
    (state: {moviesToWatch: MoviesToWatchState}) => state.moviesToWatch.gone,
  ],
  (movies, gone) => movies && withoutGone(movies, gone),
);
