import {ApiError, OfflineError} from './errors';
import {inTime} from './inTime';
import {number} from './schema';
import {config, user} from './session';

type Value = string | number | boolean | null | undefined;
export type Query = Record<string, Value>;

export interface Exchange {
  method: string;
  /** With its query, without the host. */
  address: string;
  body?: unknown;
  form?: FormData;
  /**
   * Goes to the web site, which takes no member's token, and a form's text as its body. No answer of the service
   * depends on it, so nothing waits for it, and it is tried once.
   */
  isForSite?: boolean;
}

/** Called with every answer, for breadcrumbs. Without the query, which may hold secrets. */
export type AnswerListener = (answer: {method: string; path: string; status: number}) => void;

/** What every request has in common. */
export const network = {
  connection: 'wifi',
  /** Whether the service answered the latest request, whatever it said. */
  isAnswering: true,
  extraHeaders: {} as Record<string, string>,
  onAnswer: (() => undefined) as AnswerListener,
};

export const isOffline = () => network.connection === 'none';

export function getAddress(path: string, query: Query = {}): string {
  const pairs = Object.entries(query)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${encode(name)}=${encode(value === null ? '' : String(value))}`);
  const plain = path.replace(/^\/+/, '');
  return pairs.length > 0 ? `${plain}?${pairs.join('&')}` : plain;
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
    ...network.extraHeaders,
  };
}

/** Asks the service, as whoever is signed in now. */
export const exchange = async (request: Exchange): Promise<unknown> => readAnswer(await ask(request));

/** Some phones would wait for an answer for ever, so each request has a limit. */
const LIMIT = 30_000;
const LIMIT_OF_UPLOADS = 300_000;
/** Kept changes are sent behind the member's back, and one that was taken is better not sent again. */
const LIMIT_OF_CHANGES = 90_000;

async function ask({method, address, body, form}: Exchange, signal?: AbortSignal): Promise<Response> {
  const limit = signal ? LIMIT_OF_CHANGES : form ? LIMIT_OF_UPLOADS : LIMIT;
  const init = {
    method,
    // The platform sets the content type of a form, which contains the boundary.
    headers: form ? getHeaders() : {'Content-Type': 'application/json', ...getHeaders()},
    body: form ?? JSON.stringify(body),
    signal,
  };
  const answer = await fetchOnline(`${config.apiHost}/${address}`, init, limit).catch(error => {
    network.isAnswering = false;
    throw error;
  });
  network.isAnswering = true;
  network.onAnswer({method, path: address.split('?')[0] ?? '', status: answer.status});
  return answer;
}

/** Tells the service of a change, whose answer says little. One that can't be read says nothing. */
export async function deliver(change: Exchange): Promise<unknown> {
  if (change.isForSite) return sendToSite(change);
  const limit = new AbortController();
  const result = await inTime(deliverOnce(change, limit.signal), LIMIT_OF_CHANGES);
  if (result) return result.answer;
  limit.abort();
  throw new Error('Request timed out');
}

async function deliverOnce(change: Exchange, signal: AbortSignal): Promise<{answer?: unknown}> {
  const answer = await ask(change, signal);
  try {
    return {answer: await readAnswer(answer, true)};
  } catch (error) {
    const isDone = answer.ok && isJson(answer) && !(error instanceof ApiError && error.json?.errors);
    if (isDone) return {};
    throw error;
  }
}

/** What it answers says nothing. */
async function sendToSite({method, address, body}: Exchange): Promise<null> {
  const headers = {'Content-Type': 'application/x-www-form-urlencoded'};
  const {ok, status} = await fetchOnline(`${config.siteUrl}/${address}`, {
    method,
    headers,
    body: String(body),
  });
  if (!ok) throw new ApiError(status, undefined, `HTTP ${status}`);
  return null;
}

/** Does as `fetch`, but fails at once without a connection, instead of after a time-out. */
export async function fetchOnline(url: string, init?: RequestInit, limit = LIMIT): Promise<Response> {
  await config.beginning;
  if (isOffline()) throw new OfflineError();
  const request = new AbortController();
  try {
    return await overNetwork(fetch(url, {...init, signal: init?.signal ?? request.signal}), limit);
  } catch (error) {
    request.abort();
    throw error;
  }
}

/** Platforms have different messages for this error, and the crash reports need one. */
async function overNetwork<T>(work: Promise<T>, limit = LIMIT): Promise<T> {
  try {
    const done = await inTime(
      work.then(result => ({result})),
      limit,
    );
    if (done) return done.result;
  } catch (cause) {
    throw new Error('Network request failed', {cause});
  }
  throw new Error('Network request failed');
}

const isJson = ({headers}: Response) => (headers.get('content-type') ?? '').includes('application/json');

/**
 * Reads JSON. Plain text only confirms a change, as an empty answer may; anything else is a failure, like a hotel
 * network's login page. So is JSON with reasons for a refusal, whatever the status.
 */
export async function readAnswer(answer: Response, mayBeEmpty = false): Promise<unknown> {
  const type = answer.headers.get('content-type') ?? '';
  if (answer.status === 204 || (answer.ok && type.includes('text/plain'))) return null;
  const text = await overNetwork(answer.text());
  if (mayBeEmpty && answer.ok && text === '') return null;
  const json = isJson(answer) ? parse(text) : undefined;
  const refusal = json as {errors?: {code?: unknown; text?: string}[]} | null | undefined;
  const first = refusal?.errors?.[0];
  if (answer.ok && json !== undefined && !first) return json;

  const message =
    first?.text ?? (isJson(answer) && json === undefined ? 'JSON Parse error' : `HTTP ${answer.status}`);
  throw new ApiError(answer.status, number()(first?.code), message, refusal ?? undefined);
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
