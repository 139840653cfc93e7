/*
 * Keeps persons and their articles in two separate maps, both keyed by the id that was asked for,
 * so either can load first.
 */
import type {ById} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {Article} from '../shows/types';
import type {Person} from './types';

/**
 * A new answer replaces the whole record and merges nothing, so a field that it lacks is gone. The
 * empty record is a person that was not found.
 */
export const persons = slice<ById<Person | Record<string, never>>>(EMPTY, {
  FETCH_PERSON: (state, {personId, person}) => ({...state, [personId]: person}),
});

export const personsArticles = slice<ById<Article[]>>(EMPTY, {
  FETCH_PERSON_ARTICLES: (state, payload) => ({...state, [payload.personId]: payload.articles}),
});
