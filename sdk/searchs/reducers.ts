import {slice} from '../core/slice';
import type {SearchsState} from './types';

const nothing: SearchsState['searchsAll'] = {shows: null, movies: null, users: null};

export const all = slice<SearchsState['searchsAll']>(nothing, {
  SEARCH_ALL: (_, payload) => ({shows: payload.shows, movies: payload.movies, users: payload.users}),
  CLEAR_SEARCH_ALL: () => nothing,
});

export const shows = slice<SearchsState['searchsShows']>([], {
  SEARCH_SHOWS: (_, payload) => payload.shows ?? [],
  CLEAR_SEARCH_SHOWS: () => [],
});

export const movies = slice<SearchsState['searchsMovies']>([], {
  SEARCH_MOVIES: (_, payload) => payload.movies ?? [],
  CLEAR_SEARCH_MOVIES: () => [],
});
