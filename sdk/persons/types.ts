/*
 * Gives the shape of a person and of the two payloads that carry persons and their articles from
 * the actions to the reducers.
 */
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
  /**
   * Either title may be missing, so check both before use.
   */
  last?: {show?: Show; movie?: Movie};
}

export interface PersonsPayloads {
  /**
   * `personId` is the id asked for and serves as the key, since an empty `person` has none of its
   * own.
   */
  FETCH_PERSON: {personId: number; person: Person | Record<string, never>};
  FETCH_PERSON_ARTICLES: {personId: number; articles: Article[]};
}
