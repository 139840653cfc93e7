import {change} from '../core/change';
import type {Request, SdkAction} from '../core/request';
import {withTags} from '../core/tags';
import type {Tag} from '../shows/types';
import {doFetchMovie} from './actions';
import {getMovie} from './selectors';
import type {Movie, MovieState, MovieUser} from './types';

interface OfMovie {
  movieId: number;
}
type Changed = 'ADD_MOVIE' | 'REMOVE_MOVIE' | 'RATE_MOVIE' | 'ADD_MOVIE_FAVORITE' | 'REMOVE_MOVIE_FAVORITE';

const NO_PART: MovieUser = {in_account: false, status: -1, favorited: false};

/** Changes the member's part of a movie. */
const changeOf =
  <T extends Changed>(
    type: T,
    [method, path]: ['POST' | 'DELETE', string],
    {movieId, ...rest}: OfMovie & {state?: MovieState; note?: number},
    to: Partial<MovieUser>,
  ): Request<T> =>
  (dispatch, getState) => {
    const {user = NO_PART, notes} = getMovie(getState(), {movieId});
    return change<{movie: Movie}, T>({
      now: {type: 'MOVIE_CHANGED', payload: {movieId, user: to, note: rest.note}},
      back: {type: 'MOVIE_CHANGED', payload: {movieId, user, note: notes?.user}},
      method,
      path,
      query: {id: movieId, ...rest},
      reread: doFetchMovie({movieId}),
      done: answer => ({type, payload: {...rest, movieId, movie: answer?.movie}}) as SdkAction<T>,
    })(dispatch, getState);
  };

/** Puts it among those to watch (0), watched (1) or not wanted (2). */
export const doAddMovie = (of: OfMovie & {state: MovieState; note?: number}) =>
  changeOf('ADD_MOVIE', ['POST', 'movies/movie'], of, {in_account: true, status: of.state});

export const doRemoveMovie = (of: OfMovie) =>
  changeOf('REMOVE_MOVIE', ['DELETE', 'movies/movie'], of, NO_PART);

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
const tagMovie =
  ({movieId, tag}: TagOfMovie, isAdded: boolean): Request<'MOVIE_TAGGED'> =>
  (dispatch, getState) => {
    const before = getMovie(getState(), {movieId}).user?.tags ?? '';
    return change<{tags?: Tag[]}, 'MOVIE_TAGGED'>({
      now: {type: 'MOVIE_CHANGED', payload: {movieId, user: {tags: withTags(before, tag, isAdded)}}},
      back: {type: 'MOVIE_CHANGED', payload: {movieId, user: {tags: before}}},
      method: isAdded ? 'POST' : 'DELETE',
      path: 'tags/tag',
      query: {movie_id: movieId, tag},
      done: answer => ({type: 'MOVIE_TAGGED', payload: {movieId, tags: answer && (answer.tags ?? [])}}),
    })(dispatch, getState);
  };

export const doAddMovieTag = (of: TagOfMovie) => tagMovie(of, true);
export const doRemoveMovieTag = (of: TagOfMovie) => tagMovie(of, false);
