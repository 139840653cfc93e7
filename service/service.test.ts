/*
 * Tests the service through its own `fetch`, without a port: refusals, control requests,
 * cross-origin headers and the clock. Nearly all tests share one service, so rules, log and data
 * carry over from one test to the next, and a test that depends on them sets them first. The last
 * tests call the time functions directly.
 */
import {createService} from '.';
import {ask} from './testing';
import {atHour, dateTimeOf} from './world/time';

const host = 'http://service';
const headers = {'X-Tellvantis-Key': 'a key', 'X-Tellvantis-Version': '3.0'};
const {fetch} = createService({seed: 'small'});

/**
 * Without a body nothing is sent, while an empty list is still sent as "[]".
 */
const control = (method: string, path: string, body?: unknown) =>
  fetch(`${host}/__control/${path}`, {method, body: body === undefined ? undefined : JSON.stringify(body)});

// The last column pairs the HTTP status with the code of the first error in the body.
test.each([
  ['without a key', 'shows/display?id=1', {'X-Tellvantis-Version': '3.0'}, [400, 1001]],
  ['with a refused token', 'shows/display?id=1', {...headers, 'X-Tellvantis-Token': 'x'}, [400, 2001]],
  ['that nobody answers', 'shows/nothing', headers, [404, 404]],
])('a request %s fails in the form of the service', async (_, path, sent, expected) => {
  const answer = await fetch(`${host}/${path}`, {headers: sent});
  const {errors} = (await answer.json()) as {errors: {code: number}[]};
  expect([answer.status, errors[0]?.code]).toEqual(expected);
});

test('one id is answered with a record, several with a list', async () => {
  const ask = async (ids: string) => (await fetch(`${host}/shows/display?id=${ids}`, {headers})).json();
  expect(await ask('2')).toMatchObject({show: {id: 2}});
  // `%2C` is an encoded comma. The list keeps the order asked for, 2 before 1.
  expect(await ask('2%2C1')).toMatchObject({shows: [{id: 2}, {id: 1}]});
});

test('rules replace answers as often as they say, and requests are recorded', async () => {
  // Empties the log, because the comparison below also checks how many entries it has. The control
  // request that posts the rules does not appear there.
  await control('DELETE', 'requests');
  // Both rules fit the request. The first is used up after one call, so the second call reaches
  // the 502. Status 0 makes `fetch` itself fail, as a lost connection would.
  await control('POST', 'rules', [
    {path: 'shows/*', status: 0, times: 1},
    {method: 'POST', path: 'shows/show', status: 502, body: '<h1>Bad gateway</h1>'},
  ]);
  const follow = () => fetch(`${host}/shows/show?id=7`, {method: 'POST', headers, body: '{"source":"list"}'});

  await expect(follow()).rejects.toThrow('Failed to fetch');
  const answer = await follow();
  expect([answer.status, await answer.text()]).toEqual([502, '<h1>Bad gateway</h1>']);

  const log = await (await control('GET', 'requests')).json();
  expect(log).toMatchObject([
    {status: 0},
    {method: 'POST', path: 'shows/show', query: {id: '7'}, body: {source: 'list'}, status: 502},
  ]);
});

test('an answer under way does not know what happens meanwhile', async () => {
  const asAda = ask('ada', {fetch});
  await control('POST', 'rules', [{path: 'movies/movie', method: 'GET', delay: 20}]);
  // Not awaited, so that the POST overtakes it. The delay applies to GET alone, and the early
  // answer must still show the movie as it was before the change.
  const early = asAda('GET', 'movies/movie?id=1');
  const late = await asAda('POST', 'movies/movie?id=1&state=1');
  expect(await early).not.toEqual(late);
  await control('POST', 'rules', []);
});

test('a web page may ask the service, but neither control it nor read its log', async () => {
  const from = {Origin: 'https://elsewhere.example', 'Access-Control-Request-Method': 'DELETE'};
  const allowed = async (method: string, path: string) =>
    (await fetch(`${host}/${path}`, {method, headers: {...headers, ...from}})).headers.get(
      'Access-Control-Allow-Origin',
    );
  // The header is read from the answer, since this `fetch` does not enforce it as a browser would.
  expect(await allowed('GET', 'shows/display?id=1')).toBe('*');
  expect(await allowed('GET', '__control/requests')).toBeNull();
  expect(await allowed('OPTIONS', '__control/requests')).toBeNull();
});

test('the clock and the data can be reset', async () => {
  // The catalogue is dated from the clock, so a new year must show in the episodes of the first
  // show.
  await control('POST', 'reset', {seed: 'small', now: '2031-05-04T10:00:00'});
  const days = async () => {
    const answer = await fetch(`${host}/shows/episodes?id=1`, {headers});
    const {episodes} = (await answer.json()) as {episodes: {date: string}[]};
    return episodes.map(({date}) => date.slice(0, 4));
  };
  expect(await days()).toContain('2031');
});

// Paris is one hour ahead of UTC in winter and two in summer, so 23:30Z on 31 January is already 1
// February there. In the last case the next evening at 21:00 is only 23 hours away, and adding 24
// would give 22:00.
test.each([
  ['winter', '2026-01-31T23:30:00Z', '2026-02-01 00:30:00', '2026-02-02 21:00:00'],
  ['summer', '2026-07-14T21:59:00Z', '2026-07-14 23:59:00', '2026-07-15 21:00:00'],
  ['the night that lacks an hour', '2026-03-28T20:00:00Z', '2026-03-28 21:00:00', '2026-03-29 21:00:00'],
])('it lives by the clocks of Paris wherever it runs: %s', (_, moment, now, nextEvening) => {
  expect(dateTimeOf(Date.parse(moment))).toBe(now);
  expect(dateTimeOf(atHour(Date.parse(moment), 1, 21))).toBe(nextEvening);
});
