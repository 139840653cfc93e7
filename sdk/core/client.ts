import {type AnswerListener, exchange, getAddress, network, type Query} from './http';
import {type Outcome, readAfterChanges, sendChange, sendKept} from './outbox';
import {user} from './session';

export type {AnswerListener, Query} from './http';

/** Equal simultaneous reads share a request, unless something was changed in between. */
const reads = new Map<string, Promise<unknown>>();

export const api = {
  get: <T>(path: string, query?: Query) => read<T>(getAddress(path, query)),
  post: <T>(path: string, query?: Query, body: unknown = {}) => write<T>('POST', path, query, {body}),
  remove: <T>(path: string, query?: Query) => write<T>('DELETE', path, query),
  upload: <T>(path: string, form: FormData) => write<T>('POST', path, {}, {form}),

  /**
   * A change that is kept on the device while there is no connection. Never for signing in, passwords, comments, reports
   * and whatever else must not happen twice, or unseen.
   */
  change<T>(...change: Parameters<typeof sendChange>): Promise<Outcome<T>> {
    reads.clear();
    return sendChange<T>(...change).finally(() => reads.clear());
  },

  setExtraHeaders(headers: Record<string, string>) {
    Object.assign(network.extraHeaders, headers);
  },
  setAnswerListener(listener: AnswerListener) {
    network.onAnswer = listener;
  },
  getUserConnection: () => network.connection,
  setUserConnection(type: string) {
    const isBack = network.connection === 'none' && type !== 'none';
    network.connection = type;
    if (isBack) void sendKept();
  },
};

/** Fetches records by their ids. The service answers `show` to one id, and `shows` to several. */
export async function getMany<T>(path: string, name: string, ids: readonly number[]): Promise<T[]> {
  const answer = await api.get<Record<string, unknown>>(path, {id: ids.join(',')});
  return ids.length === 1 ? [answer[name] as T] : (answer[`${name}s`] as T[]);
}

function read<T>(address: string): Promise<T> {
  const key = `${user.token} ${address}`;
  const underWay = reads.get(key);
  if (underWay) return underWay as Promise<T>;
  const answer = readAfterChanges(() => exchange<T>({method: 'GET', address})).finally(() => {
    if (reads.get(key) === answer) reads.delete(key);
  });
  reads.set(key, answer);
  return answer;
}

function write<T>(method: string, path: string, query?: Query, content?: {body?: unknown; form?: FormData}) {
  reads.clear();
  return exchange<T>({method, address: getAddress(path, query), ...content}).finally(() => reads.clear());
}
