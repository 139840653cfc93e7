/*
 * Fetches a person, or the articles about one, and dispatches the parsed answer together with the
 * id that was asked for. The reducers file it under that id, not under one from the answer.
 */
import {api} from '../core/client';
import type {Request} from '../core/request';
import {list} from '../core/schema';
import {article} from '../shows/schema';
import {person} from './schema';

interface OfPerson {
  personId: number;
}

export const doFetchPerson =
  ({personId}: OfPerson): Request<'FETCH_PERSON'> =>
  async dispatch => {
    const answer = await api.get('persons/person', {id: personId}, {person: person()});
    // Without a person in the answer an empty record is stored, which tells "answered, but nothing
    // found" from "not loaded yet".
    return dispatch({type: 'FETCH_PERSON', payload: {personId, person: answer.person ?? {}}});
  };

export const doFetchPersonArticles =
  ({personId}: OfPerson): Request<'FETCH_PERSON_ARTICLES'> =>
  async dispatch => {
    const answer = await api.get('persons/articles', {id: personId}, {articles: list(article())([])});
    return dispatch({type: 'FETCH_PERSON_ARTICLES', payload: {personId, ...answer}});
  };
