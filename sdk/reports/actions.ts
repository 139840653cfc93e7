import {api, type Query} from '../core/client';
import type {Request} from '../core/request';
import type {ReportTarget} from './types';

export const doAddReport =
  ({
    targetId,
    type,
    reason,
    ...rest
  }: {targetId: number; type: ReportTarget; reason: string} & Query): Request<'REPORT'> =>
  async dispatch => {
    const response = await api.post<{report?: unknown}>('reports/report', {
      target_id: targetId,
      type,
      reason,
      ...rest,
    });
    return dispatch({type: 'REPORT', payload: {...rest, targetId, type, reason, response}});
  };

/** Tells the service that a record of its catalogue is out of date. */
export const doAskUpdate =
  ({id, type}: {id: number; type: 'show' | 'movie'}): Request<'UPDATE'> =>
  async dispatch => {
    const response = await api.post<{update?: unknown}>('reports/update', {id, type});
    return dispatch({type: 'UPDATE', payload: {id, type, response}});
  };
