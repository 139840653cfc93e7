import {change} from '../core/change';
import {isOutAt} from '../core/dates';
import type {ById} from '../core/records';
import type {Request, SdkAction} from '../core/request';
import {list} from '../core/schema';
import {tag as tagRecord} from '../shows/schema';
import {movies} from './reducers';
import {movie} from './schema';
import type {Movie, MovieState, MoviesPayloads, MovieUser} from './types';

interface OfMovie {
  movieId: number;
}
type Changed = 'ADD_MOVIE' | 'REMOVE_MOVIE' | 'RATE_MOVIE' | 'ADD_MOVIE_FAVORITE' | 'REMOVE_MOVIE_FAVORITE';
type Doing = Omit<MoviesPayloads['MOVIE_CHANGED'], 'counters'>;

function isToWatch({user, ...movie}: Partial<Movie> = {}): boolean {
  const isOut = isOutAt(Date.now(), movie.original_release_date || movie.release_date);
  return user?.in_account === true && user.status === 0 && isOut;
}

const isWatched = ({user}: Partial<Movie> = {}) => user?.status === 1;

/** What a change does, with how many movies to watch, and watched ones, it adds. */
function counted(state: ById<Movie>, payload: Doing) {
  const now = {type: 'MOVIE_CHANGED', payload} as const;
  const {movieId} = payload;
  const after = movies(state, now)[movieId];
  const added = (isCounted: typeof isWatched) => Number(isCounted(after)) - Number(isCounted(state[movieId]));
  const counters = {movies_to_watch: added(isToWatch), movies: added(isWatched)};
  return {...now, payload: {...payload, counters}};
}

/** Changes the member's part of a movie. */
const changeOf =
  <T extends Changed>(
    type: T,
    [method, path]: ['POST' | 'DELETE', string],
    {movieId, ...rest}: OfMovie & {state?: MovieState; note?: number},
    user: Partial<MovieUser>,
  ): Request<T> =>
  (dispatch, getState) =>
    change({
      now: counted(getState().movies, {movieId, user, note: rest.note}),
      method,
      path,
      query: {id: movieId, ...rest},
      wanted: {movie: movie()},
      done: answer => ({type, payload: {...rest, movieId, ...answer}}) as SdkAction<T>,
    })(dispatch, getState);

/** Puts it among those to watch (0), watched (1) or not wanted (2). */
export const doAddMovie = (of: OfMovie & {state: MovieState; note?: number}) =>
  changeOf('ADD_MOVIE', ['POST', 'movies/movie'], of, {in_account: true, status: of.state});

export const doRemoveMovie = (of: OfMovie) =>
  changeOf('REMOVE_MOVIE', ['DELETE', 'movies/movie'], of, {in_account: false, status: -1, favorited: false});

export const doRateMovie = (of: OfMovie & {note: number}) =>
  changeOf('RATE_MOVIE', ['POST', 'movies/note'], of, {});

export const doAddMovieFavorite = (of: OfMovie) =>
  changeOf('ADD_MOVIE_FAVORITE', ['POST', 'movies/favorite'], of, {favorited: true});
export const doRemoveMovieFavorite = (of: OfMovie) =>
  changeOf('REMOVE_MOVIE_FAVORITE', ['DELETE', 'movies/favorite'], of, {favorited: false});

// The member's own tags

interface TagOfMovie extends OfMovie {
  /** Or several, joined with ",". */
  tag: string;
}
const tagMovie = ({movieId, tag}: TagOfMovie, isAdded: boolean) =>
  change({
    now: {type: 'MOVIE_CHANGED', payload: {movieId, user: {}, tags: {names: tag, isAdded}}},
    method: isAdded ? 'POST' : 'DELETE',
    path: 'tags/tag',
    query: {movie_id: movieId, tag},
    wanted: {tags: list(tagRecord())([])},
    done: answer => ({type: 'MOVIE_TAGGED', payload: {movieId, ...answer}}),
  });

export const doAddMovieTag = (of: TagOfMovie) => tagMovie(of, true);
export const doRemoveMovieTag = (of: TagOfMovie) => tagMovie(of, false);
