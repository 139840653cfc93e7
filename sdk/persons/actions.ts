import {api, type Query} from '../core/client';
import type {Request} from '../core/request';
import type {Article} from '../shows/types';
import type {Person} from './types';

type OfPerson = {personId: number} & Query;

export const doFetchPerson =
  ({personId, ...rest}: OfPerson): Request<'FETCH_PERSON'> =>
  async dispatch => {
    const {person = {}} = await api.get<{person?: Person}>('persons/person', {id: personId, ...rest});
    return dispatch({type: 'FETCH_PERSON', payload: {personId, ...rest, person}});
  };

export const doFetchPersonArticles =
  ({personId, ...rest}: OfPerson): Request<'FETCH_PERSON_ARTICLES'> =>
  async dispatch => {
    const {articles = []} = await api.get<{articles?: Article[]}>('persons/articles', {
      id: personId,
      ...rest,
    });
    return dispatch({type: 'FETCH_PERSON_ARTICLES', payload: {personId, ...rest, articles}});
  };
