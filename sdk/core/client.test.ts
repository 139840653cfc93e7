/*
 * Checks what requests look like on the wire, which answers count as failures, and when a read is
 * shared, made again or refused. `openSdk` sets the answers by path, and `asked` tells which
 * requests arrived. Connection and signed-in member are shared module state, and tests about time
 * swap in fake timers, which they must put back at the end.
 */
import {ApiSdk} from '..';
import {doPostElevatorBadge} from '../badges/actions';
import {ada, openSdk} from '../testing';
import {api} from './client';
import {ApiError, OfflineError} from './errors';

afterEach(() => jest.restoreAllMocks());

test("a request has the app's and the member's headers, and its query keeps its order", async () => {
  const {asked} = await openSdk({path: '*', body: {}});
  const spy = jest.spyOn(globalThis, 'fetch');
  await api.post('/shows/note', {
    id: 12,
    title: "it's (50%) & more*",
    left: undefined,
    empty: null,
    on: true,
  });

  // The leading slash of the path is gone, an undefined value is left out and null becomes an
  // empty one. The apostrophe, brackets and asterisk are encoded too, which `encodeURIComponent`
  // alone would not do.
  expect(spy.mock.calls[0]?.[0]).toBe(
    'http://service/shows/note?id=12&title=it%27s%20%2850%25%29%20%26%20more%2A&empty=&on=true',
  );
  expect(await asked()).toMatchObject([
    {
      method: 'POST',
      headers: {
        'content-type': 'application/json',
        'x-tellvantis-version': '3.0',
        'x-tellvantis-key': 'the key',
        'x-tellvantis-token': ada.token,
      },
      body: {},
    },
  ]);
});

// Expected are the HTTP status, the service's own code and the message. Status 200 doesn't make an
// answer good: a page or broken JSON fails as well.
test.each([
  ['a refusal', {status: 400, body: {errors: [{code: 4003, text: 'No.'}]}}, [400, 4003, 'No.']],
  ['a refusal that gives no reason', {status: 400, body: {errors: []}}, [400, undefined, 'HTTP 400']],
  ['a broken service', {status: 502, body: '<h1>Bad gateway</h1>'}, [502, undefined, 'HTTP 502']],
  ["somebody else's page", {body: '<h1>Hotel Wi-Fi</h1>'}, [200, undefined, 'HTTP 200']],
  ['damaged JSON', {body: '{"show":', type: 'application/json'}, [200, undefined, 'JSON Parse error']],
])('%s is a failure', async (_, answer, expected) => {
  await openSdk({path: '*', ...answer});
  // Turns a rejection into a value. If the request succeeded, its answer would land here and fail
  // the next check.
  const error = (await api.get('shows/display').catch(reason => reason)) as ApiError;
  expect(error).toBeInstanceOf(ApiError);
  expect([error.statusCode, error.errorCode, error.message]).toEqual(expected);
});

test.each([
  ['nothing', {status: 204}],
  ['plain words', {body: 'OK', type: 'text/plain; charset=utf-8'}],
])('a change that is answered with %s is done', async (_, answer) => {
  await openSdk({path: '*', ...answer});
  await expect(api.post('members/delete')).resolves.toEqual({});
});

test('equal simultaneous reads share a request, unless something was changed in between', async () => {
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate']});
  const {answer, asked} = await openSdk({path: '*', body: {}});
  const read = () => api.get('shows/display', {id: 1});
  await Promise.all([read(), read()]);
  expect(await asked()).toHaveLength(1);
  // The first read gets the answer that takes 60 seconds, and nobody advances the clock. The post
  // moves the step that is part of a read's key, so the last read makes its own request; if it
  // shared the first, it would never end.
  await answer([
    {path: '*', delay: 60_000, times: 1},
    {path: '*', body: {}},
  ]);
  void read();
  await api.post('shows/show', {id: 1});
  await read();
  jest.useRealTimers();
});

function signInAndMark() {
  // The change takes 60 seconds to be answered, but the test advances the clock by only 6. So the
  // new member's read must not wait for it.
  ApiSdk.setUser({token: 'ben'});
  void api.change({method: 'POST', address: 'episodes/watched?id=1'});
}

const touchTab = ({run}: Awaited<ReturnType<typeof openSdk>>) =>
  run(doPostElevatorBadge({value: 1, userId: ada.userId}));

// The tokens are those of each `shows/display` request, in order. Two mean that the read was made
// again after the change, with the token of whoever was signed in by then; one means that the
// first answer was good enough.
test.each([
  ['a comment is corrected', () => api.post('comments/comment', {id: 1}), [ada.token, ada.token]],
  ['all messages are marked', () => api.mark('members/notifications', {}), [ada.token, ada.token]],
  ['somebody else signs in', () => ApiSdk.setUser({token: 'ben'}), [ada.token, 'ben']],
  ['somebody else signs in to a slow service', signInAndMark, [ada.token, 'ben']],
  ['the app tells its language', () => api.tell('members/locale', {locale: 'en'}), [ada.token]],
  ['the open tab is touched', touchTab, [ada.token]],
])('no answer is that of before: %s', async (_, change, tokens) => {
  // Only the first read is slow, so the change happens while it is under way. A repeated one falls
  // through to the last entry and is answered at once.
  const sdk = await openSdk(
    {path: 'shows/display', delay: 6000, times: 1},
    {path: 'episodes/watched', delay: 60_000},
    {path: '*', body: {}},
  );
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate']});
  const answer = api.get('shows/display', {id: 1});
  await change(sdk);
  await jest.advanceTimersByTimeAsync(6000);
  await answer;
  jest.useRealTimers();
  const reads = (await sdk.asked()).filter(({path}) => path === 'shows/display');
  expect(reads.map(({headers}) => headers['x-tellvantis-token'])).toEqual(tokens);
});

test('offline, requests fail at once', async () => {
  const {asked} = await openSdk({path: '*', body: {}});
  api.setUserConnection('none');
  const refused = (request: Promise<unknown>) => expect(request).rejects.toBeInstanceOf(OfflineError);
  await refused(api.post('comments/comment', {text: 'Hello'}));
  await refused(api.get('episodes/list'));
  // Later tests share the connection, so it has to be put back. Going online also calls
  // `sendKept`, so a comment that had been kept could show up in the list below.
  api.setUserConnection('wifi');
  expect(await asked()).toEqual([]);
});

test('an answer that never comes is a broken connection', async () => {
  await openSdk();
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => undefined));
  // The expectation is attached before the clock moves, as the rejection comes while it advances
  // and would otherwise have no handler. 30 seconds is the limit of an ordinary request.
  const failed = expect(api.get('episodes/list')).rejects.toThrow('Network request failed');
  await jest.advanceTimersByTimeAsync(30_000);
  await failed;
  jest.useRealTimers();
});
