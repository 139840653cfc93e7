import {api} from '../core/client';
import type {Request} from '../core/request';
import type {Report} from './types';

const asItCame = (value: unknown) => value;

export const doAddReport =
  ({targetId, ...report}: Report): Request<'REPORT'> =>
  async dispatch => {
    const response = await api.tell('reports/report', {target_id: targetId, ...report}, {report: asItCame});
    return dispatch({type: 'REPORT', payload: {targetId, ...report, response}});
  };

/** Tells the service that a record of its catalogue is out of date. */
export const doAskUpdate =
  ({id, type}: {id: number; type: 'show' | 'movie'}): Request<'UPDATE'> =>
  async dispatch => {
    const response = await api.tell('reports/update', {id, type}, {update: asItCame});
    return dispatch({type: 'UPDATE', payload: {id, type, response}});
  };
