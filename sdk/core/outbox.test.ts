import {operations} from '../registry';
import {getShowEpisodes} from '../shows/selectors';
import {openSdk} from '../testing';
import {api} from './client';
import {type KeptChange, openOutbox, sendChange, sendKept} from './outbox';

const refusal = {status: 400, body: {errors: [{code: 2003, text: 'No.'}]}};
const watched = {path: 'episodes/watched', body: {}};
const mark = (id: number) => api.change({method: 'POST', address: `episodes/watched?id=${id}`});
const unmark = (id: number) => api.change({method: 'DELETE', address: `episodes/watched?id=${id}`});
const hide = (id: number) => api.change({method: 'POST', address: `episodes/hidden?id=${id}`});
const kept = {became: 'kept'};
const sent = {became: 'sent', answer: {}};

/** A phone that keeps its changes through several runs of the app. */
function openPhone() {
  let text = '[]';
  const ends: string[] = [];
  const alarms: string[] = [];
  const idOf = ({address}: KeptChange) => address.split('=')[1];
  const start = () =>
    openOutbox({
      read: () => JSON.parse(text) as KeptChange[],
      write(changes) {
        text = JSON.stringify(changes);
      },
      onEnd: (change, isTaken) => ends.push(`${idOf(change)} ${isTaken ? 'taken' : 'refused'}`),
      onRefusedToken: ({message}) => alarms.push(message),
    });
  start();
  return {start, ends, alarms, changes: () => (JSON.parse(text) as KeptChange[]).map(idOf)};
}

async function open(...rules: Parameters<typeof openSdk>) {
  const sdk = await openSdk(...rules, watched, {path: '*', body: {}});
  const log = async () => (await sdk.asked()).map(({method, query}) => `${method} ${query.id ?? ''}`);
  return {...sdk, log, ...openPhone()};
}

beforeEach(() => jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate']}));
const pass = (time: number) => jest.advanceTimersByTimeAsync(time);

test('changes made offline survive the end of the app, and go out in order before anything is read', async () => {
  const {log, start, changes, ends} = await open();
  api.setUserConnection('none');
  expect([await mark(1), await mark(2), await unmark(1)]).toEqual([kept, kept, kept]);
  await pass(24 * 3_600_000);
  expect(start()).toHaveLength(3);
  expect(await log()).toEqual([]);

  api.setUserConnection('cellular');
  await api.get('episodes/list');
  expect(await log()).toEqual(['POST 1', 'POST 2', 'DELETE 1', 'GET ']);
  expect([changes(), ends]).toEqual([[], ['1 taken', '2 taken', '1 taken']]);
});

test('a change is sent when the one before it is answered, and whoever made it waits for its own answer', async () => {
  const {log, changes} = await open({path: 'episodes/watched', delay: 500, body: {}});
  const answers = [mark(1), unmark(1), mark(2)];
  await pass(700);
  expect([await log(), changes()]).toEqual([['POST 1'], ['1', '2']]);
  await pass(1000);
  expect(await Promise.all(answers)).toEqual([sent, sent, sent]);
  expect(await log()).toEqual(['POST 1', 'DELETE 1', 'POST 2']);
});

test.each([
  ['a broken connection', {status: 0}],
  ['a broken service', {status: 503, body: {errors: [{code: 1, text: 'Back soon.'}]}}],
  ['a busy service', {status: 429, body: {errors: [{code: 1, text: 'Not so fast.'}]}}],
  ['a hotel’s login page', {status: 200, body: '<h1>Hotel Wi-Fi</h1>'}],
  ['a firewall’s page', {status: 403, body: '<h1>Forbidden</h1>'}],
  ['a gateway', {status: 404, body: {message: 'No route'}}],
  ['a token that is refused', {status: 400, body: {errors: [{code: 2001, text: 'Who are you?'}]}}],
])('%s loses no change, and lets go whoever waits', async (_, failure) => {
  const {log, changes, ends} = await open({path: 'episodes/watched', ...failure, times: 1});
  expect(await Promise.all([mark(1), mark(2)])).toEqual([kept, kept]);
  expect([changes(), ends]).toEqual([['1', '2'], []]);
  await pass(15_000);
  expect([changes(), ends]).toEqual([[], ['1 taken', '2 taken']]);
  expect(await log()).toEqual(['POST 1', 'POST 1', 'POST 2']);
});

test.each([
  ['a record that can’t be used', {body: {episode: {title: 'Without an id'}}}],
  ['damaged JSON', {body: '{"episode":', type: 'application/json'}],
  ['nothing in it', {body: ''}],
])('an answer of success with %s still says that the service has the change', async (_, answer) => {
  const {ends} = await open({path: 'episodes/watched', ...answer});
  expect(await mark(1)).toMatchObject({became: 'sent'});
  expect(ends).toEqual(['1 taken']);
});

test('a refusal is told to whoever asked and to the app, also beside a status of success', async () => {
  const {answer, ends, changes} = await open({path: 'episodes/watched', ...refusal});
  await expect(mark(1)).rejects.toThrow('No.');
  await answer([{path: 'episodes/watched', ...refusal, status: 200}]);
  await expect(mark(2)).rejects.toThrow('No.');
  api.setUserConnection('none');
  await mark(3);
  api.setUserConnection('wifi');
  await sendKept();
  expect([ends, changes()]).toEqual([['1 refused', '2 refused', '3 refused'], []]);
});

test('a service that broke down is left alone for a while, whatever is read', async () => {
  const {log, alarms} = await open({path: 'episodes/watched', ...refusal, status: 500, times: 1});
  await mark(1);
  await pass(14_000);
  await api.get('episodes/list');
  expect(await mark(2)).toEqual(kept);
  expect(await log()).toEqual(['POST 1', 'GET ']);
  await pass(1000);
  expect(await log()).toEqual(['POST 1', 'GET ', 'POST 1', 'POST 2']);
  expect(alarms).toEqual([]);
});

test('after a broken connection the next read may bring the change through', async () => {
  const {log} = await open({path: 'episodes/watched', status: 0, times: 1});
  await mark(1);
  await api.get('episodes/list');
  expect(await log()).toEqual(['POST 1', 'POST 1', 'GET ']);
});

const HOUR = 3_600_000;

test.each([
  ['breaks the service', {status: 500}],
  ['never gets an answer', {status: 0}],
])('a change that %s each time holds up only those about the same', async (_, failure) => {
  const {answer, log, start, ends, changes} = await open({path: 'episodes/hidden', ...failure});
  await Promise.all([hide(1), unmark(1), mark(3)]);
  await pass(30_000);
  expect([ends, changes()]).toEqual([['3 taken'], ['1', '1']]);
  start();
  expect(await mark(4)).toEqual(sent);

  await answer([{path: '*', body: {}}]);
  await pass(60_000);
  expect([ends, changes()]).toEqual([['3 taken', '4 taken', '1 taken', '1 taken'], []]);
  expect((await log()).slice(-2)).toEqual(['POST 1', 'DELETE 1']);
});

test('a season waits for its episode, and who is blocked for their own block, but no other title does', async () => {
  const {run, getState, asked} = await openSdk(
    {path: 'episodes/hidden', status: 500},
    {method: 'POST', path: 'friends/block', status: 500},
  );
  const {shows, friends, movies} = operations;
  await run(shows.doFetchShowEpisodes({showId: 1}));
  const [episode] = getShowEpisodes(getState(), {showId: 1});
  await Promise.all([
    run(shows.doMarkEpisodeAsHidden({episodeId: Number(episode?.id)})),
    run(shows.doMarkSeasonAsWatched({showId: 1, season: 1})),
    run(friends.doBlockMember({memberId: 102})),
    run(friends.doUnblockMember({memberId: 102})),
    run(movies.doRateMovie({movieId: 2, note: 4})),
  ]);
  await pass(120_000);
  const taken = (await asked()).filter(({method, status}) => method !== 'GET' && status === 200);
  expect(taken.map(({path}) => path)).toEqual(['movies/note']);
});

test.each([
  ['five hours', 5, 'taken'],
  ['a day', 24, 'refused'],
])('while the service breaks down over one change for %s, and takes all others', async (_, hours, end) => {
  const {answer, log, start, ends, changes} = await open({path: 'episodes/hidden', status: 500});
  await hide(1);
  // The member looks in four times an hour.
  for (let time = 0; time < hours * HOUR; time += HOUR / 4) {
    start();
    await mark(2);
    await pass(HOUR / 60);
    openOutbox();
    await pass(HOUR / 4 - HOUR / 60);
  }
  expect((await log()).filter(line => line === 'POST 1').length).toBeLessThan(30);
  await answer([{path: '*', body: {}}]);
  start();
  await pass(5 * HOUR);
  expect([ends.filter(line => line !== '2 taken'), changes()]).toEqual([[`1 ${end}`], []]);
});

test('an outage of a night loses nothing, though the service takes only every other change after it', async () => {
  const {answer, ends, changes} = await open({path: '*', status: 503});
  const ids = [1, 2, 3, 4, 5, 6, 7, 8, 9];
  for (const id of ids) await mark(id);
  await pass(10 * HOUR);
  expect(changes()).toHaveLength(ids.length);
  const halfWell = ids.flatMap(() => [
    {...watched, times: 1},
    {path: '*', status: 503, times: 1},
  ]);
  await answer([...halfWell, watched]);
  await pass(HOUR);
  expect([ends.sort(), changes()]).toEqual([ids.map(id => `${id} taken`), []]);
});

test('a request that hangs is sent again, and reads wait for it five seconds in all', async () => {
  const {answer, log} = await open({...watched, delay: 3_600_000, times: 1});
  const hanging = mark(1);
  await pass(3000);
  const list = api.get('episodes/list');
  await pass(1900);
  expect(await log()).toEqual([]);
  await pass(200);
  await list;
  await api.get('episodes/list');
  expect(await log()).toEqual(['GET ', 'GET ']);
  await pass(85_000);
  expect(await hanging).toEqual(kept);
  await pass(15_000);
  expect((await log()).slice(2)).toEqual(['POST 1']);

  await answer([{path: 'episodes/list', delay: 500, body: {}}, watched]);
  const overtaken = api.get('episodes/list');
  await pass(100);
  await mark(2);
  await pass(1000);
  await overtaken;
  expect((await log()).slice(3)).toEqual(['POST 2', 'GET ', 'GET ']);
});

test('a list that is full forgets its oldest change, and says so', async () => {
  const {ends, changes} = await open();
  api.setUserConnection('none');
  for (let id = 1; id <= 501; id++) void mark(id);
  expect([ends, changes().length]).toEqual([['1 refused'], 500]);
});

test('a refused token is reported each time, and nobody’s changes are sent', async () => {
  const refused = {status: 400, body: {errors: [{code: 2001, text: 'Who are you?'}]}};
  const {alarms, log, changes} = await open({path: 'episodes/watched', ...refused});
  await mark(1);
  await pass(15_000);
  expect([alarms, changes()]).toEqual([['Who are you?', 'Who are you?'], ['1']]);
  openOutbox();
  await pass(60_000);
  await sendKept();
  expect(await log()).toEqual(['POST 1', 'POST 1']);
});

test('a page view goes past the marks: nothing waits for it, and it is tried once', async () => {
  const {answer, log, changes} = await open({path: 'article/view', delay: 20_000, body: {}});
  const view = {method: 'POST', address: 'article/view?id=9', body: '', isForSite: true};
  api.setUserConnection('none');
  await sendChange(view);
  await mark(1);
  api.setUserConnection('wifi');
  void sendChange(view);
  await api.get('episodes/list');
  expect(await log()).toEqual(['POST 1', 'GET ']);
  await pass(20_000);
  expect(await log()).toEqual(['POST 1', 'GET ', 'POST 9', 'POST 9']);

  await answer([{path: 'article/view', status: 0}, watched]);
  await expect(sendChange(view)).rejects.toThrow();
  expect([await mark(2), changes()]).toEqual([sent, []]);
});
