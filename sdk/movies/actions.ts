import {api, getMany} from '../core/client';
import type {Request} from '../core/request';
import {user} from '../core/session';
import type {Article, Character, Genres, Tag} from '../shows/types';
import type {Movie, MovieState} from './types';

interface OfMovie {
  movieId: number;
}
interface MemberMoviesParams {
  memberId?: number;
  state?: MovieState;
  start?: number;
  limit?: number;
  order?: string;
}

export const doFetchMovie =
  ({movieId}: OfMovie): Request<'FETCH_MOVIE'> =>
  async dispatch => {
    const {movie} = await api.get<{movie: Movie}>('movies/movie', {id: movieId});
    return dispatch({type: 'FETCH_MOVIE', payload: {movieId, movie}});
  };

export const doFetchManyMovies =
  ({movieIds}: {movieIds: number[]}): Request<'FETCH_MANY_MOVIES'> =>
  async dispatch => {
    const movies = await getMany<Movie>('movies/movie', 'movie', movieIds);
    return dispatch({type: 'FETCH_MANY_MOVIES', payload: {movieIds, movies}});
  };

const firstPage = {state: 0, start: 0, limit: 50, order: 'alphabetical'};

export const doFetchMemberMovies =
  ({memberId, ...rest}: MemberMoviesParams): Request<'FETCH_MEMBER_MOVIES'> =>
  async dispatch => {
    const query = {id: memberId, ...firstPage, ...rest};
    const {total, movies} = await api.get<{total: number; movies: Movie[]}>('movies/member', query);
    return dispatch({type: 'FETCH_MEMBER_MOVIES', payload: {...rest, memberId, total, movies}});
  };

export const doFetchMemberMoviesList =
  ({memberId, ...rest}: MemberMoviesParams): Request<'FETCH_MEMBER_MOVIES_LIST'> =>
  async dispatch => {
    const query = {id: memberId, ...firstPage, ...rest};
    const {movies} = await api.get<{movies: Movie[]}>('movies/member', query);
    return dispatch({type: 'FETCH_MEMBER_MOVIES_LIST', payload: {...rest, memberId, movies}});
  };

export const doFetchFavoriteMovies =
  ({memberId, ...rest}: MemberMoviesParams): Request<'FETCH_FAVORITE_MOVIES'> =>
  async dispatch => {
    const {total, movies} = await api.get<{total: number; movies: Movie[]}>('movies/favorites', {
      id: memberId,
      ...rest,
    });
    return dispatch({type: 'FETCH_FAVORITE_MOVIES', payload: {...rest, memberId, movies, total}});
  };

export const doFetchMovieArticles =
  ({movieId}: OfMovie): Request<'FETCH_MOVIE_ARTICLES'> =>
  async dispatch => {
    const {articles} = await api.get<{articles: Article[]}>('movies/articles', {id: movieId});
    return dispatch({type: 'FETCH_MOVIE_ARTICLES', payload: {movieId, articles}});
  };

export const doFetchMovieCharacters =
  ({movieId}: OfMovie): Request<'FETCH_MOVIE_CHARACTERS'> =>
  async dispatch => {
    const {characters} = await api.get<{characters: Character[]}>('movies/characters', {id: movieId});
    return dispatch({type: 'FETCH_MOVIE_CHARACTERS', payload: {movieId, characters}});
  };

export const doFetchMovieGenres = (): Request<'FETCH_MOVIE_GENRES'> => async dispatch => {
  const {genres} = await api.get<{genres: Genres}>('movies/genres');
  return dispatch({type: 'FETCH_MOVIE_GENRES', payload: {genres}});
};

// What the member makes of a movie

export const doRateMovie =
  ({movieId, note}: OfMovie & {note: number}): Request<'RATE_MOVIE'> =>
  async dispatch => {
    const {movie} = await api.post<{movie: Movie}>('movies/note', {id: movieId, note});
    return dispatch({type: 'RATE_MOVIE', payload: {movieId, note, movie}});
  };

export const doAddMovieFavorite =
  ({movieId}: OfMovie): Request<'ADD_MOVIE_FAVORITE'> =>
  async dispatch => {
    const {movie} = await api.post<{movie: Movie}>('movies/favorite', {id: movieId});
    return dispatch({type: 'ADD_MOVIE_FAVORITE', payload: {movieId, movie}});
  };

export const doRemoveMovieFavorite =
  ({movieId}: OfMovie): Request<'REMOVE_MOVIE_FAVORITE'> =>
  async dispatch => {
    const {movie} = await api.remove<{movie: Movie}>('movies/favorite', {id: movieId});
    return dispatch({type: 'REMOVE_MOVIE_FAVORITE', payload: {movieId, movie}});
  };

export const doUpdateMovieState =
  ({movieId, state}: OfMovie & {state: MovieState}): Request<'UPDATE_MOVIE_STATE'> =>
  async dispatch => {
    await api.post('movies/movie', {id: movieId, state});
    return dispatch({type: 'UPDATE_MOVIE_STATE', payload: {movieId, state}});
  };

export const doRemoveMovieMember =
  ({movieId}: OfMovie): Request<'REMOVE_MEMBER_MOVIE'> =>
  async dispatch => {
    await api.remove('movies/movie', {id: movieId});
    return dispatch({type: 'REMOVE_MEMBER_MOVIE', payload: {memberId: user.userId, movieId}});
  };

// The member's own tags. The service answers with all of them.

export const doFetchTagsList = (): Request<'FETCH_MOVIE_TAGS_LIST'> => async dispatch => {
  const {tags = []} = await api.get<{tags?: Tag[]}>('tags/list', {type: 'movie'});
  return dispatch({type: 'FETCH_MOVIE_TAGS_LIST', payload: {tags}});
};

interface TagOfMovie extends OfMovie {
  /** Or several, joined with ",". */
  tag: string;
}

export const doAddMovieTag =
  ({movieId, tag}: TagOfMovie): Request<'POST_MOVIE_TAG'> =>
  async dispatch => {
    const {tags = []} = await api.post<{tags?: Tag[]}>('tags/tag', {movie_id: movieId, tag});
    return dispatch({type: 'POST_MOVIE_TAG', payload: {movieId, tag, tags}});
  };

export const doRemoveMovieTag =
  ({movieId, tag}: TagOfMovie): Request<'DELETE_MOVIE_TAG'> =>
  async dispatch => {
    const {tags = []} = await api.remove<{tags?: Tag[]}>('tags/tag', {movie_id: movieId, tag});
    return dispatch({type: 'DELETE_MOVIE_TAG', payload: {movieId, tag, tags}});
  };
