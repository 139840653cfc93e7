import {type AnswerListener, type Exchange, exchange, getAddress, network, type Query} from './http';
import {countStep, getStep, readAfterChanges, sendChange, sendKept} from './outbox';
import {list, needed, type Parser, parseAnswer, type Wanted} from './schema';

export type {AnswerListener, Query} from './http';

/** Equal simultaneous reads share a request, unless something was changed in between. */
const reads = new Map<string, Promise<unknown>>();

type Nothing = Record<never, never>;

/** Sends requests to the service. Each names what it wants of the answer. */
export const api = {
  get: async <W extends Wanted = Nothing>(path: string, query: Query = {}, wanted = {} as W) =>
    parseAnswer(await read(getAddress(path, query)), wanted),
  post: async <W extends Wanted = Nothing>(
    path: string,
    query: Query = {},
    wanted = {} as W,
    body: unknown = {},
  ) => parseAnswer(await write(postOf(path, query, body)), wanted),
  remove: async <W extends Wanted = Nothing>(path: string, query: Query = {}, wanted = {} as W) =>
    parseAnswer(await write({method: 'DELETE', address: getAddress(path, query)}), wanted),
  /** Posts what changes no answer, so that no read under way has to be made again. */
  tell: async <W extends Wanted = Nothing>(
    path: string,
    query: Query,
    wanted = {} as W,
    body: unknown = {},
  ) => parseAnswer(await exchange(postOf(path, query, body)), wanted),
  /** A read by which the service marks something. */
  mark: (path: string, query: Query) => write({method: 'GET', address: getAddress(path, query)}),
  upload: async <W extends Wanted>(path: string, form: FormData, wanted: W) =>
    parseAnswer(await write({method: 'POST', address: getAddress(path), form}), wanted),

  /**
   * A change that is kept on the device while there is no connection. Never for signing in, passwords, comments,
   * reports and whatever else must not happen twice, or unseen.
   */
  change: sendChange,

  setExtraHeaders(headers: Record<string, string>) {
    Object.assign(network.extraHeaders, headers);
  },
  setAnswerListener(listener: AnswerListener) {
    network.onAnswer = listener;
  },
  getUserConnection: () => network.connection,
  isAnswering: () => network.isAnswering,
  setUserConnection(type: string) {
    const isBack = network.connection === 'none' && type !== 'none';
    network.connection = type;
    if (isBack) void sendKept();
  },
};

/** Fetches records by their ids. The service answers `show` to one id, and `shows` to several. */
export async function getMany<T>(
  path: string,
  name: string,
  ids: readonly number[],
  one: Parser<T | undefined>,
): Promise<T[]> {
  const isOne = ids.length === 1;
  const part = isOne ? name : `${name}s`;
  const wanted: Wanted = {[part]: isOne ? needed(one) : needed(list(one)())};
  const {[part]: found} = await api.get(path, {id: ids.join(',')}, wanted);
  return (isOne ? [found] : found) as T[];
}

function read(address: string): Promise<unknown> {
  const key = `${getStep()} ${address}`;
  const underWay = reads.get(key);
  if (underWay) return underWay;
  const answer = readAfterChanges(() => exchange({method: 'GET', address})).finally(() => reads.delete(key));
  reads.set(key, answer);
  return answer;
}

/** Many servers refuse an address of 8 KB. */
const LONGEST_ADDRESS = 4000;

/** Values go into the address. One that makes it too long, such as a member's comment, goes into the body. */
function postOf(path: string, query: Query, body: unknown): Exchange {
  const address = getAddress(path, query);
  if (address.length <= LONGEST_ADDRESS) return {method: 'POST', address, body};
  const lengthOf = (name: string) => String(query[name]).length;
  const name = Object.keys(query).reduce((one, other) => (lengthOf(other) > lengthOf(one) ? other : one));
  return {
    method: 'POST',
    address: getAddress(path, {...query, [name]: undefined}),
    body: {...(body as object), [name]: query[name]},
  };
}

/** Reads under way don't know what it changes, and are made again. */
function write(request: Exchange) {
  countStep();
  return exchange(request).finally(countStep);
}
