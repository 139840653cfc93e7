import {uniqueBy} from '../core/records';
import {slice} from '../core/slice';
import type {MoviesState} from './types';

export const articles = slice<MoviesState['moviesArticles']>(
  {},
  {FETCH_MOVIE_ARTICLES: (held, payload) => ({...held, [payload.movieId]: payload.articles})},
);

export const genres = slice<MoviesState['moviesGenres']>(
  {},
  {FETCH_MOVIE_GENRES: (_, payload) => payload.genres},
);

const replaceTags = (_: MoviesState['moviesTags'], payload: {tags: MoviesState['moviesTags']}) =>
  uniqueBy(payload.tags, ({tag}) => tag);

export const tags = slice<MoviesState['moviesTags']>([], {
  FETCH_MOVIE_TAGS_LIST: replaceTags,
  POST_MOVIE_TAG: replaceTags,
  DELETE_MOVIE_TAG: replaceTags,
});
