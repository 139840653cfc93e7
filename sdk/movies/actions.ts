import {api, getMany} from '../core/client';
import type {Request} from '../core/request';
import {list, needed, number} from '../core/schema';
import {user} from '../core/session';
import {article, character, genres, tag} from '../shows/schema';
import {movie, similarMovie} from './schema';
import type {MovieState} from './types';

interface OfMovie {
  movieId: number;
}
interface MemberMoviesParams {
  memberId?: number | null;
  state?: MovieState;
  start?: number;
  limit?: number;
  /** "added" has the last added first. */
  order?: string;
  /** 1 leaves out what is still to come, 2 doesn't. */
  released?: number;
  /** 1 asks for short records. */
  summary?: 0 | 1;
  /** Joined with ",", here and below. */
  tags?: string;
  excluded_tags?: string;
}

export const doFetchMovie =
  ({movieId}: OfMovie): Request<'FETCH_MANY_MOVIES'> =>
  async dispatch => {
    const answer = await api.get('movies/movie', {id: movieId}, {movie: needed(movie())});
    return dispatch({type: 'FETCH_MANY_MOVIES', payload: {movies: [answer.movie]}});
  };

export const doFetchManyMovies =
  ({movieIds}: {movieIds: number[]}): Request<'FETCH_MANY_MOVIES'> =>
  async dispatch => {
    const movies = await getMany('movies/movie', 'movie', movieIds, movie());
    return dispatch({type: 'FETCH_MANY_MOVIES', payload: {movies}});
  };

const listed = {total: number(), movies: needed(list(movie())())};

/** Fetches the movies of a member: the signed-in one when none is named. */
export const doFetchMemberMovies =
  ({memberId, summary, ...rest}: MemberMoviesParams): Request<'FETCH_MEMBER_MOVIES'> =>
  async dispatch => {
    const query = {id: memberId ?? undefined, ...rest, summary: summary || undefined};
    const answer = await api.get('movies/member', query, listed);
    return dispatch({
      type: 'FETCH_MEMBER_MOVIES',
      payload: {...rest, memberId: memberId ?? user.userId, ...answer},
    });
  };

export const doFetchFavoriteMovies =
  ({
    memberId,
    ...rest
  }: Pick<
    MemberMoviesParams,
    'memberId' | 'limit' | 'start' | 'summary'
  >): Request<'FETCH_FAVORITE_MOVIES'> =>
  async dispatch => {
    const query = {id: memberId ?? undefined, ...rest};
    const {total = 0, movies} = await api.get('movies/favorites', query, listed);
    return dispatch({
      type: 'FETCH_FAVORITE_MOVIES',
      payload: {...rest, memberId: memberId ?? user.userId, movies, total},
    });
  };

/** Fetches a page of movies to discover. Pages are counted from 0. */
export const doFetchDiscoverMovies =
  ({
    type,
    page,
    limit,
  }: {
    type: 'popular' | 'upcoming';
    page: number;
    limit: number;
  }): Request<'FETCH_DISCOVER_MOVIES'> =>
  async dispatch => {
    const {movies} = await api.get('movies/discover', {type, offset: page * limit, limit}, listed);
    return dispatch({type: 'FETCH_DISCOVER_MOVIES', payload: {type, page, movies}});
  };

export const doFindMovies =
  ({title}: {title: string}): Request<'FIND_MOVIES'> =>
  async dispatch => {
    const {movies} = await api.get('movies/search', {title, nbpp: 21}, listed);
    return dispatch({type: 'FIND_MOVIES', payload: {title, movies}});
  };

// What a movie's page is made of

export const doFetchMovieArticles =
  ({movieId}: OfMovie): Request<'FETCH_MOVIE_ARTICLES'> =>
  async dispatch => {
    const answer = await api.get('movies/articles', {id: movieId}, {articles: needed(list(article())())});
    return dispatch({type: 'FETCH_MOVIE_ARTICLES', payload: {movieId, ...answer}});
  };

export const doFetchMovieCharacters =
  ({movieId}: OfMovie): Request<'FETCH_MOVIE_CHARACTERS'> =>
  async dispatch => {
    const wanted = {characters: needed(list(character())())};
    const answer = await api.get('movies/characters', {id: movieId}, wanted);
    return dispatch({type: 'FETCH_MOVIE_CHARACTERS', payload: {movieId, ...answer}});
  };

export const doFetchSimilarMovies =
  ({movieId}: OfMovie): Request<'FETCH_SIMILAR_MOVIES'> =>
  async dispatch => {
    const answer = await api.get('movies/similars', {id: movieId}, {similars: list(similarMovie())([])});
    return dispatch({type: 'FETCH_SIMILAR_MOVIES', payload: {movieId, ...answer}});
  };

export const doFetchMovieGenres = (): Request<'FETCH_MOVIE_GENRES'> => async dispatch => {
  const answer = await api.get('movies/genres', {}, {genres: needed(genres())});
  return dispatch({type: 'FETCH_MOVIE_GENRES', payload: answer});
};

export const doFetchTagsList = (): Request<'FETCH_MOVIE_TAGS_LIST'> => async dispatch => {
  const answer = await api.get('tags/list', {type: 'movie'}, {tags: list(tag())([])});
  return dispatch({type: 'FETCH_MOVIE_TAGS_LIST', payload: answer});
};
