import {slice} from '../core/slice';
import type {Member} from '../members/types';
import type {Movie} from '../movies/types';
import type {Show} from '../shows/types';

// The last results of each search.

interface Found {
  shows: Show[] | null;
  movies: Movie[] | null;
  users: Member[] | null;
}
const nothing: Found = {shows: null, movies: null, users: null};

export const searchsAll = slice<Found>(nothing, {
  SEARCH_ALL: (_, {shows, movies, users}) => ({shows, movies, users}),
  CLEAR_SEARCH_ALL: () => nothing,
});

export const searchsShows = slice<Show[]>([], {
  SEARCH_SHOWS: (_, payload) => payload.shows ?? [],
  CLEAR_SEARCH_SHOWS: () => [],
});

export const searchsMovies = slice<Movie[]>([], {
  SEARCH_MOVIES: (_, payload) => payload.movies ?? [],
  CLEAR_SEARCH_MOVIES: () => [],
});
