import {type ById, uniqueBy} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {Article, Genres, Tag} from '../shows/types';

// Movie records are in a slice of the app.

export const moviesArticles = slice<ById<Article[]>>(EMPTY, {
  FETCH_MOVIE_ARTICLES: (held, payload) => ({...held, [payload.movieId]: payload.articles}),
});

export const moviesGenres = slice<Genres>(EMPTY, {
  FETCH_MOVIE_GENRES: (_, payload) => payload.genres,
});

const replaceTags = (_: Tag[], payload: {tags: Tag[]}) => uniqueBy(payload.tags, ({tag}) => tag);

export const moviesTags = slice<Tag[]>([], {
  FETCH_MOVIE_TAGS_LIST: replaceTags,
  POST_MOVIE_TAG: replaceTags,
  DELETE_MOVIE_TAG: replaceTags,
});
