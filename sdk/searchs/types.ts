import type {Member} from '../members/types';
import type {Movie} from '../movies/types';
import type {Show} from '../shows/types';

export interface SearchsPayloads {
  SEARCH_ALL: {query: string; queryTrimed: string; shows: Show[]; movies: Movie[]; users: Member[]};
  SEARCH_SHOWS: {title?: string; titleTrimed?: string; shows?: Show[]; total?: number};
  SEARCH_MOVIES: {movies?: Movie[]; total?: number};
}
