import {api} from '../core/client';
import type {Request} from '../core/request';
import {list, needed} from '../core/schema';
import {poll} from './schema';

const one = {poll: needed(poll())};

/** Sends the member's answer to a poll. Answers are counted from 1. */
export const doAnswerPoll =
  ({pollId, answer}: {pollId: number; answer: number}): Request<'ANSWER_POLL'> =>
  async dispatch => {
    const answered = await api.post('polls/answer', {id: pollId, answer}, one);
    return dispatch({type: 'ANSWER_POLL', payload: {pollId, answer, ...answered}});
  };

/** Fetches the latest poll. Gives null where the service has none. */
export const doFetchLastPoll =
  (params: {locale?: string} = {}): Request<'FETCH_LAST_POLL', null> =>
  async dispatch => {
    const latest = (await api.get('polls/last', params, {poll: poll()})).poll;
    return latest ? dispatch({type: 'FETCH_LAST_POLL', payload: {poll: latest}}) : null;
  };

export const doFetchPoll =
  ({pollId}: {pollId: number}): Request<'FETCH_POLL'> =>
  async dispatch => {
    const answer = await api.get('polls/poll', {id: pollId}, one);
    return dispatch({type: 'FETCH_POLL', payload: {pollId, ...answer}});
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
    const answer = await api.get('polls/list', {nbpp: 10, page: 1, ...params}, {polls: list(poll())([])});
    return dispatch({type: 'FETCH_POLLS', payload: {...params, ...answer}});
  };
