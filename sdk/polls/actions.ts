import {api} from '../core/client';
import type {Request} from '../core/request';
import type {Poll} from './types';

/** Sends the member's answer to a poll. Answers are counted from 1. */
export const doAnswerPoll =
  ({pollId, answer}: {pollId: number; answer: number}): Request<'ANSWER_POLL'> =>
  async dispatch => {
    const {poll} = await api.post<{poll: Poll}>('polls/answer', {id: pollId, answer});
    return dispatch({type: 'ANSWER_POLL', payload: {pollId, answer, poll}});
  };

/** Fetches the latest poll. Gives null where the service has none. */
export const doFetchLastPoll =
  (params: {locale?: string} = {}): Request<'FETCH_LAST_POLL', null> =>
  async dispatch => {
    const {poll} = await api.get<{poll?: Poll | null}>('polls/last', params);
    if (!poll) return null;
    return dispatch({type: 'FETCH_LAST_POLL', payload: {poll: {...poll, last: true}}});
  };

export const doFetchPoll =
  ({pollId}: {pollId: number}): Request<'FETCH_POLL'> =>
  async dispatch => {
    const {poll} = await api.get<{poll: Poll}>('polls/poll', {id: pollId});
    return dispatch({type: 'FETCH_POLL', payload: {pollId, poll}});
  };

interface PollParams {
  nbpp?: number;
  page?: number;
  /** 1 for the polls that are over. */
  inactive?: 0 | 1;
  locale?: string;
}

export const doFetchPolls =
  (params: PollParams = {}): Request<'FETCH_POLLS'> =>
  async dispatch => {
    const {polls = []} = await api.get<{polls?: Poll[]}>('polls/list', {nbpp: 10, page: 1, ...params});
    return dispatch({type: 'FETCH_POLLS', payload: {...params, polls}});
  };
