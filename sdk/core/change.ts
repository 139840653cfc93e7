import {api} from './client';
import type {Query} from './http';
import type {Request, SdkAction, SdkType} from './request';

interface Change<T, A extends SdkType> {
  /** Shows the change at once. */
  now: SdkAction;
  method: 'POST' | 'DELETE';
  path: string;
  query: Query;
  body?: unknown;
  /** Shows it no more, if the service refuses. */
  back: SdkAction;
  /** Reads what the change was about, since a refusal tells that it was not as the app thought. */
  reread?: Request<SdkType, null>;
  /** What has happened. Without an answer, the change is kept until there is a connection. */
  done: (answer: T | undefined) => SdkAction<A>;
}

/**
 * The one way to change something that belongs to the member: it shows at once, the service is told, and a refusal takes
 * it back. Whoever asked gets the action if the change was sent or kept, and nothing if it was refused.
 *
 * Only for what does no harm when it is sent twice, or late. Comments, passwords and the like are sent by `api.post`.
 */
export const change =
  <T, A extends SdkType>({now, back, reread, done, ...request}: Change<T, A>): Request<A> =>
  async (dispatch, getState) => {
    void dispatch(now);
    const {method, path, query, body} = request;
    try {
      const outcome = await api.change<T>(method, path, query, body);
      return await dispatch(done(outcome.became === 'sent' ? outcome.answer : undefined));
    } catch (error) {
      void dispatch(back);
      await reread?.(dispatch, getState).catch(() => undefined);
      throw error;
    }
  };
