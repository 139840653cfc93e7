import type {Member} from '../members/types';
import type {Movie} from '../movies/types';
import type {Show} from '../shows/types';

type Rest = Record<string, unknown>;

export interface SearchsPayloads {
  SEARCH_ALL: Rest & {query: string; queryTrimed: string; shows: Show[]; movies: Movie[]; users: Member[]};
  SEARCH_SHOWS: Rest & {shows?: Show[]; total?: number};
  SEARCH_MOVIES: Rest & {movies?: Movie[]; total?: number};
  CLEAR_SEARCH_ALL: undefined;
  CLEAR_SEARCH_SHOWS: undefined;
  CLEAR_SEARCH_MOVIES: undefined;
}

/** The last results of each search. */
export interface SearchsState {
  searchsAll: {shows: Show[] | null; movies: Movie[] | null; users: Member[] | null};
  searchsShows: Show[];
  searchsMovies: Movie[];
}
