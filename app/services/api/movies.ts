/*
 * Reads films and changes the member's own list of them through `rest`. The lists of a member take
 * a `Filter`, whose short-record flag and tags pass through `toRest` before they join the query;
 * the other requests send their arguments nearly as they come.
 */
import type {Movie, MovieState, SimilarMovie} from '#/sdk/movies/types';
import type {Character} from '#/sdk/shows/types';
import {joined, rest} from './rest';

export interface MoviesFound {
  movies: Movie[];
  total?: number;
}
export interface MovieAnswer {
  movie: Movie;
}

interface Filter {
  state?: MovieState;
  start?: number;
  limit?: number;
  released?: number;
  /** 1 asks for short records. */
  summary?: number;
  tags?: readonly string[];
  excludedTags?: readonly string[];
}

/**
 * Puts the filter's special values into the form of the query. A `summary` of 0 becomes undefined
 * and is left out; tags "a" and "b" become "a,b", and an empty list sends nothing. `state` must
 * not go this way, since 0 is a state that has to be sent.
 */
const toRest = ({summary, tags, excludedTags}: Filter) => ({
  summary: summary || undefined,
  tags: joined(tags),
  excluded_tags: joined(excludedTags),
});

export const movies = {
  getMovieDisplay: (id: number) => rest.get<MovieAnswer>('movies/movie', {id}),

  getMovieCharacters: (id: number) => rest.get<{characters: Character[]}>('movies/characters', {id}),

  getMovieSimilars: (id: number) => rest.get<{similars?: SimilarMovie[]}>('movies/similars', {id}),

  getMoviesSearch: (title: string) => rest.get<MoviesFound>('movies/search', {title, nbpp: 21}),

  // Pages count from 0: page 2 with a limit of 21 starts at offset 42.
  getUpcomingMovies: (page: number, limit: number) =>
    rest.get<MoviesFound>('movies/discover', {type: 'upcoming', offset: page * limit, limit}),

  getPopularMovies: (page: number, limit: number) =>
    rest.get<MoviesFound>('movies/discover', {type: 'popular', offset: page * limit, limit}),

  /** The signed-in member's. */
  getMemberMovies({order, ...filter}: Filter & {order?: string}) {
    // Picked one by one, so that the tag lists reach the query only in their joined form.
    const {state, limit, start, released} = filter;
    return rest.get<MoviesFound>('movies/member', {state, limit, start, order, released, ...toRest(filter)});
  },

  /** Another member's, the last added first. */
  getUserMovies(id: number, filter: Filter) {
    const {state, limit, start, released} = filter;
    // With `summary` taken out, `tags` holds both tag parameters, the wanted and the excluded
    // ones.
    const {summary, ...tags} = toRest(filter);
    const query = {id, state, limit, start, released, summary, order: 'added', ...tags};
    return rest.get<MoviesFound>('movies/member', query);
  },

  // `summary` goes on unchanged here, without the step in `toRest` that drops a 0.
  getMemberFavoritesMovies: (limit: number, start: number, id?: number, summary?: boolean | number) =>
    rest.get<MoviesFound>('movies/favorites', {limit, start, id, summary}),

  postMovie: (id: number, state: MovieState, note?: number) =>
    rest.post<MovieAnswer>('movies/movie', {id, state, note}),
  deleteMovie: (id: number) => rest.remove<MovieAnswer>('movies/movie', {id}),
  postMovieNote: (id: number, note: number) => rest.post<MovieAnswer>('movies/note', {id, note}),
  postFavoriteMovie: (id: number) => rest.post<MovieAnswer>('movies/favorite', {id}),
  deleteFavoriteMovie: (id: number) => rest.remove<MovieAnswer>('movies/favorite', {id}),
};
