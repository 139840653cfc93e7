import {api} from '../core/client';
import type {Request} from '../core/request';
import type {Article} from '../shows/types';
import type {Person} from './types';

interface OfPerson {
  personId: number;
}

export const doFetchPerson =
  ({personId}: OfPerson): Request<'FETCH_PERSON'> =>
  async dispatch => {
    const {person = {}} = await api.get<{person?: Person}>('persons/person', {id: personId});
    return dispatch({type: 'FETCH_PERSON', payload: {personId, person}});
  };

export const doFetchPersonArticles =
  ({personId}: OfPerson): Request<'FETCH_PERSON_ARTICLES'> =>
  async dispatch => {
    const {articles = []} = await api.get<{articles?: Article[]}>('persons/articles', {id: personId});
    return dispatch({type: 'FETCH_PERSON_ARTICLES', payload: {personId, articles}});
  };
