import type {ById} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {Article} from '../shows/types';
import type {Person} from './types';

export const persons = slice<ById<Person | Record<string, never>>>(EMPTY, {
  FETCH_PERSON: (held, {personId, person}) => ({...held, [personId]: person}),
});

export const personsArticles = slice<ById<Article[]>>(EMPTY, {
  FETCH_PERSON_ARTICLES: (held, payload) => ({...held, [payload.personId]: payload.articles}),
});
