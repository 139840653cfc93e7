import {getChangedShows} from '../shows/selectors';
import {api} from './client';
import {getAddress, type Query} from './http';
import type {Doing} from './outbox';
import type {Request, SdkAction, SdkType} from './request';
import {type Parsed, parseAnswer, type Wanted} from './schema';

interface Change<W extends Wanted, A extends SdkType> {
  /** Shows at once, and over every answer until the service has the change. Names only what changes. */
  now: Doing;
  method: 'POST' | 'DELETE';
  path: string;
  query: Query;
  body?: unknown;
  /** What the service may answer with. */
  wanted?: W;
  /** What has happened, with the service's record if it has come. It changes nothing else: `now` has done so. */
  done: (answer: Partial<Parsed<W>>) => SdkAction<A>;
}

/**
 * The one way to change something that belongs to the member: it shows at once, and the service is told as soon as it
 * can be. Whoever asked gets the action if the change was sent or kept, and nothing if it was refused.
 *
 * Only for what does no harm when it is sent twice, or late. Comments, passwords and the like are sent by `api.post`.
 */
export const change =
  <W extends Wanted, A extends SdkType>({
    now,
    method,
    path,
    query,
    body = {},
    wanted = {} as W,
    done,
  }: Change<W, A>): Request<A> =>
  async (dispatch, getState) => {
    const address = getAddress(path, query);
    const shows = getChangedShows(getState(), now);
    const made = {now, shows, method, address, ...(method === 'POST' && {body})};
    void dispatch({type: 'CHANGE_MADE', payload: made});
    const outcome = await api.change(made, (change, isTaken) => {
      void dispatch({type: 'CHANGE_ENDED', payload: {change, isTaken}});
    });
    return dispatch(done(outcome.became === 'sent' ? parseAnswer(outcome.answer, wanted) : {}));
  };
