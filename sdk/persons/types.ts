import type {ById} from '../core/records';
import type {Movie} from '../movies/types';
import type {Article, Show} from '../shows/types';

export interface Person {
  id: number;
  name: string;
  birthday?: string;
  deathday?: string;
  description?: string;
  picture?: string | null;
  showrunner_shows?: Show[];
  /** `name` is the character's. */
  shows?: {name: string; show: Show}[];
  movies?: {name: string; movie: Movie}[];
  last?: {show?: Show; movie?: Movie};
}

type Rest = Record<string, unknown>;

export interface PersonsPayloads {
  FETCH_PERSON: Rest & {personId: number; person: Person | Record<string, never>};
  FETCH_PERSON_ARTICLES: Rest & {personId: number; articles: Article[]};
}

export interface PersonsState {
  persons: ById<Person | Record<string, never>>;
  personsArticles: ById<Article[]>;
}
