import {api, getMany} from '../core/client';
import type {Request} from '../core/request';
import {user} from '../core/session';
import type {Article, Character, Genres, Tag} from '../shows/types';
import type {Movie, MovieState, SimilarMovie} from './types';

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
    const {movie} = await api.get<{movie: Movie}>('movies/movie', {id: movieId});
    return dispatch({type: 'FETCH_MANY_MOVIES', payload: {movies: [movie]}});
  };

export const doFetchManyMovies =
  ({movieIds}: {movieIds: number[]}): Request<'FETCH_MANY_MOVIES'> =>
  async dispatch => {
    const movies = await getMany<Movie>('movies/movie', 'movie', movieIds);
    return dispatch({type: 'FETCH_MANY_MOVIES', payload: {movies}});
  };

interface MoviesAnswer {
  total?: number;
  movies: Movie[];
}

/** Fetches the movies of a member: the signed-in one when none is named. */
export const doFetchMemberMovies =
  ({memberId, summary, ...rest}: MemberMoviesParams): Request<'FETCH_MEMBER_MOVIES'> =>
  async dispatch => {
    const query = {id: memberId ?? undefined, ...rest, summary: summary || undefined};
    const {total, movies} = await api.get<MoviesAnswer>('movies/member', query);
    return dispatch({
      type: 'FETCH_MEMBER_MOVIES',
      payload: {...rest, memberId: memberId ?? user.userId, total, movies},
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
    const {total = 0, movies} = await api.get<MoviesAnswer>('movies/favorites', {
      id: memberId ?? undefined,
      ...rest,
    });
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
    const {movies} = await api.get<MoviesAnswer>('movies/discover', {type, offset: page * limit, limit});
    return dispatch({type: 'FETCH_DISCOVER_MOVIES', payload: {type, page, movies}});
  };

export const doFindMovies =
  ({title}: {title: string}): Request<'FIND_MOVIES'> =>
  async dispatch => {
    const {movies} = await api.get<MoviesAnswer>('movies/search', {title, nbpp: 21});
    return dispatch({type: 'FIND_MOVIES', payload: {title, movies}});
  };

// What a movie's page is made of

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

export const doFetchSimilarMovies =
  ({movieId}: OfMovie): Request<'FETCH_SIMILAR_MOVIES'> =>
  async dispatch => {
    const {similars = []} = await api.get<{similars?: SimilarMovie[]}>('movies/similars', {id: movieId});
    return dispatch({type: 'FETCH_SIMILAR_MOVIES', payload: {movieId, similars}});
  };

export const doFetchMovieGenres = (): Request<'FETCH_MOVIE_GENRES'> => async dispatch => {
  const {genres} = await api.get<{genres: Genres}>('movies/genres');
  return dispatch({type: 'FETCH_MOVIE_GENRES', payload: {genres}});
};

export const doFetchTagsList = (): Request<'FETCH_MOVIE_TAGS_LIST'> => async dispatch => {
  const {tags = []} = await api.get<{tags?: Tag[]}>('tags/list', {type: 'movie'});
  return dispatch({type: 'FETCH_MOVIE_TAGS_LIST', payload: {tags}});
};
