import {slice} from '../core/slice';
import type {PersonsState} from './types';

export const persons = slice<PersonsState['persons']>(
  {},
  {FETCH_PERSON: (held, {personId, person}) => ({...held, [personId]: person})},
);

export const articles = slice<PersonsState['personsArticles']>(
  {},
  {FETCH_PERSON_ARTICLES: (held, payload) => ({...held, [payload.personId]: payload.articles})},
);
