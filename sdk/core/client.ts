import {ApiError, OfflineError} from './errors';
import {keepForLater, keptIsSent, sendKept} from './outbox';
import {config, user} from './session';

type Value = string | number | boolean | null | undefined;
export type Query = Record<string, Value>;

interface Content {
  body?: unknown;
  form?: FormData;
}

/** Called with every answer, for breadcrumbs. Without the query, which may hold secrets. */
export type AnswerListener = (answer: {method: string; path: string; status: number}) => void;

let connection = 'wifi';
let extraHeaders: Record<string, string> = {};
let onAnswer: AnswerListener = () => undefined;

/** Equal simultaneous reads share a request, unless something was changed in between. */
const reads = new Map<string, Promise<unknown>>();

export const api = {
  get: <T>(path: string, query?: Query) => send<T>('GET', path, query),
  post: <T>(path: string, query?: Query, body: unknown = {}) => send<T>('POST', path, query, {body}),
  remove: <T>(path: string, query?: Query) => send<T>('DELETE', path, query),
  upload: <T>(path: string, form: FormData) => send<T>('POST', path, {}, {form}),

  setExtraHeaders(headers: Record<string, string>) {
    extraHeaders = {...extraHeaders, ...headers};
  },
  setAnswerListener(listener: AnswerListener) {
    onAnswer = listener;
  },
  getUserConnection: () => connection,
  setUserConnection(type: string) {
    const isBack = connection === 'none' && type !== 'none';
    connection = type;
    if (isBack) sendKept();
  },
};

/** Records by their ids. The service answers `show` to one id, and `shows` to several. */
export async function getMany<T>(path: string, name: string, ids: readonly number[]): Promise<T[]> {
  const answer = await api.get<Record<string, unknown>>(path, {id: ids.join(',')});
  return ids.length === 1 ? [answer[name] as T] : (answer[`${name}s`] as T[]);
}

function getUrl(path: string, query: Query = {}): string {
  const pairs = Object.entries(query)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${encode(name)}=${encode(value === null ? '' : String(value))}`);
  const address = `${config.apiHost}/${path.replace(/^\/+/, '')}`;
  return pairs.length > 0 ? `${address}?${pairs.join('&')}` : address;
}

/** As in RFC 3986. `encodeURIComponent` leaves five characters that servers may interpret. */
function encode(text: string): string {
  return encodeURIComponent(text).replace(
    /[!'()*]/g,
    sign => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`,
  );
}

function getHeaders(): Record<string, string> {
  return {
    'X-Tellvantis-Version': config.apiVersion,
    'X-Tellvantis-Key': config.apiKey,
    ...(user.token ? {'X-Tellvantis-Token': user.token} : {}),
    ...extraHeaders,
  };
}

function send<T>(method: string, path: string, query?: Query, content: Content = {}): Promise<T> {
  const url = getUrl(path, query);
  const answer = () => exchange<T>(method, path, url, content);
  if (method !== 'GET') {
    reads.clear();
    return answer().finally(() => reads.clear());
  }
  const key = `${user.token} ${url}`;
  const underWay = reads.get(key);
  if (underWay) return underWay as Promise<T>;
  const read = answer().finally(() => {
    if (reads.get(key) === read) reads.delete(key);
  });
  reads.set(key, read);
  return read;
}

async function exchange<T>(method: string, path: string, url: string, {body, form}: Content): Promise<T> {
  const answer = await fetchOnline(path, url, {
    method,
    // The platform sets the content type of a form, which contains the boundary.
    headers: form ? getHeaders() : {'Content-Type': 'application/json', ...getHeaders()},
    body: form ?? JSON.stringify(body),
  });
  onAnswer({method, path, status: answer.status});
  return (await readAnswer(answer)) as T;
}

/** Fails at once without a connection, instead of after a time-out. */
export async function fetchOnline(path: string, url: string, init: RequestInit): Promise<Response> {
  if (connection === 'none') {
    keepForLater(path, url, init);
    throw new OfflineError();
  }
  await keptIsSent();
  return overNetwork(fetch(url, init));
}

/** Platforms have different messages for this error, and the crash reports need one. */
export async function overNetwork<T>(exchange: Promise<T>): Promise<T> {
  try {
    return await exchange;
  } catch (cause) {
    throw new Error('Network request failed', {cause});
  }
}

/** Reads JSON. Plain text only confirms a change; anything else is a failure, like a hotel network's login page. */
export async function readAnswer(answer: Response): Promise<unknown> {
  const type = answer.headers.get('content-type') ?? '';
  if (answer.status === 204 || (answer.ok && type.includes('text/plain'))) return null;
  const text = await overNetwork(answer.text());
  const isJson = type.includes('application/json');
  const json = isJson ? parse(text) : undefined;
  if (answer.ok && json !== undefined) return json;

  const refusal = json as {errors?: {code?: number; text?: string}[]} | undefined;
  const first = refusal?.errors?.[0];
  const message =
    first?.text ?? (isJson && json === undefined ? 'JSON Parse error' : `HTTP ${answer.status}`);
  throw new ApiError(answer.status, first?.code, message, refusal);
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
