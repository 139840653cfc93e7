import {api} from '../core/client';
import type {Request} from '../core/request';
import type {Report} from './types';

export const doAddReport =
  ({targetId, ...report}: Report): Request<'REPORT'> =>
  async dispatch => {
    const response = await api.post<{report?: unknown}>('reports/report', {target_id: targetId, ...report});
    return dispatch({type: 'REPORT', payload: {targetId, ...report, response}});
  };

/** Tells the service that a record of its catalogue is out of date. */
export const doAskUpdate =
  ({id, type}: {id: number; type: 'show' | 'movie'}): Request<'UPDATE'> =>
  async dispatch => {
    const response = await api.post<{update?: unknown}>('reports/update', {id, type});
    return dispatch({type: 'UPDATE', payload: {id, type, response}});
  };
