import {api} from './client';
import {getAddress, type Query} from './http';
import type {Doing} from './outbox';
import type {Request, SdkAction, SdkType} from './request';

interface Change<T, A extends SdkType> {
  /** Shows at once, and over every answer until the service has the change. Names only what changes. */
  now: Doing;
  method: 'POST' | 'DELETE';
  path: string;
  query: Query;
  body?: unknown;
  /** What has happened, with the service's record if it has come. It changes nothing else: `now` has done so. */
  done: (answer: T | undefined) => SdkAction<A>;
}

/**
 * The one way to change something that belongs to the member: it shows at once, and the service is told as soon as it can
 * be. Whoever asked gets the action if the change was sent or kept, and nothing if it was refused.
 *
 * Only for what does no harm when it is sent twice, or late. Comments, passwords and the like are sent by `api.post`.
 */
export const change =
  <T, A extends SdkType>({now, method, path, query, body = {}, done}: Change<T, A>): Request<A> =>
  async dispatch => {
    const address = getAddress(path, query);
    const made = {now, method, address, ...(method === 'POST' && {body})};
    void dispatch({type: 'CHANGE_MADE', payload: made});
    const outcome = await api.change<T>(made, (change, isTaken) => {
      void dispatch({type: 'CHANGE_ENDED', payload: {change, isTaken}});
    });
    return dispatch(done(outcome.became === 'sent' ? outcome.answer : undefined));
  };
