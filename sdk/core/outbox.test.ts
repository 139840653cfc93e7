import {openSdk} from '../testing';
import {api} from './client';
import {type KeptChange, openOutbox, sendChange, sendKept} from './outbox';

const refusal = {status: 400, body: {errors: [{code: 2003, text: 'No.'}]}};
const watched = {path: 'episodes/watched', body: {}};
const mark = (id: number) => api.change('POST', 'episodes/watched', {id});
const unmark = (id: number) => api.change('DELETE', 'episodes/watched', {id});
const kept = {became: 'kept'};

/** A phone that keeps its changes through several runs of the app. */
function openPhone() {
  let text = '[]';
  const refused: string[] = [];
  const start = () =>
    openOutbox(
      {
        read: () => JSON.parse(text) as KeptChange[],
        write(changes) {
          text = JSON.stringify(changes);
        },
      },
      ({address}) => refused.push(address),
    );
  start();
  return {start, refused, changes: () => (JSON.parse(text) as KeptChange[]).map(({address}) => address)};
}

async function open(...rules: Parameters<typeof openSdk>) {
  const sdk = await openSdk(...rules, watched, {path: '*', body: {}});
  const log = async () => (await sdk.asked()).map(({method, query}) => `${method} ${query.id ?? ''}`);
  return {...sdk, log, ...openPhone()};
}

beforeEach(() => jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate']}));
const pass = (time: number) => jest.advanceTimersByTimeAsync(time);

test('changes made offline survive the end of the app, and go out in order before anything is read', async () => {
  const {log, start, changes} = await open();
  api.setUserConnection('none');
  expect([await mark(1), await mark(2), await unmark(1)]).toEqual([kept, kept, kept]);
  await pass(24 * 3_600_000);
  start();
  expect(await log()).toEqual([]);

  api.setUserConnection('cellular');
  await api.get('episodes/list');
  expect(await log()).toEqual(['POST 1', 'POST 2', 'DELETE 1', 'GET ']);
  expect(changes()).toEqual([]);
});

test('whoever asks while kept changes are sent waits for them too', async () => {
  const {changes} = await open({path: 'episodes/watched', delay: 500, body: {}});
  api.setUserConnection('none');
  await mark(1);
  api.setUserConnection('wifi');
  const all = sendKept().then(changes);
  await pass(1000);
  expect(await all).toEqual([]);
});

test('a change whose connection breaks on the way is sent again, until the service has it', async () => {
  const {log, changes} = await open({path: 'episodes/watched', status: 0, times: 3});
  expect(await mark(1)).toEqual(kept);
  expect(await mark(2)).toEqual(kept);
  await pass(60_000);
  expect(await log()).toEqual(['POST 1', 'POST 1', 'POST 1', 'POST 1', 'POST 2']);
  expect(changes()).toEqual([]);
});

test('a list doesn’t undo a change whose connection broke', async () => {
  const {log} = await open({path: 'episodes/watched', status: 0, times: 1});
  expect(await mark(1)).toEqual(kept);
  await api.get('episodes/list');
  expect(await log()).toEqual(['POST 1', 'POST 1', 'GET ']);
});

test('a refusal is told to whoever asked, or to the app if it comes late', async () => {
  const {answer, refused, changes} = await open({path: 'episodes/watched', ...refusal});
  await expect(mark(1)).rejects.toThrow('No.');
  api.setUserConnection('none');
  await mark(2);
  api.setUserConnection('wifi');
  await pass(100);
  expect([refused, changes()]).toEqual([['episodes/watched?id=2'], []]);

  // A service that breaks down each time doesn't hold up the others for ever.
  api.setUserConnection('none');
  await mark(3);
  await mark(4);
  await answer([{path: 'episodes/watched', status: 500, times: 5}, watched]);
  api.setUserConnection('wifi');
  await pass(200_000);
  expect([refused.at(-1), changes()]).toEqual(['episodes/watched?id=3', []]);
});

test('a list waits for a change, but not for one that hangs, and is read again after one made meanwhile', async () => {
  const {answer, log} = await open({...watched, delay: 60_000, times: 1});
  void mark(1);
  const list = api.get('episodes/list');
  await pass(3000);
  expect(await log()).toEqual([]);
  await pass(3000);
  await list;
  expect(await log()).toEqual(['GET ']);

  await pass(60_000);
  await answer([{path: 'episodes/list', delay: 500, body: {}, times: 2}, watched]);
  const overtaken = api.get('episodes/list');
  await pass(100);
  await mark(2);
  await pass(500);
  await mark(3);
  await pass(1000);
  await overtaken;
  expect((await log()).slice(-5)).toEqual(['POST 2', 'GET ', 'POST 3', 'GET ', 'GET ']);
});

test('nothing waits for a page view, or is read again after it', async () => {
  const {log} = await open(
    {path: 'article/view', delay: 60_000, body: {}},
    {path: 'episodes/list', delay: 500, body: {}},
  );
  const view = (id: number) =>
    sendChange({method: 'POST', address: `article/view?id=${id}`, body: '', isForSite: true});
  const views = [view(1)];
  const list = api.get('episodes/list');
  await pass(100);
  views.push(view(2));
  await pass(1000);
  await list;
  expect(await log()).toEqual(['GET ']);
  await pass(120_000);
  await Promise.all(views);
});

test('a web site that is slow or down holds up no mark', async () => {
  const {answer, log, changes} = await open({path: 'article/view', delay: 60_000, body: {}});
  const view = {method: 'POST', address: 'article/view?id=9', body: '', isForSite: true};
  api.setUserConnection('none');
  await sendChange(view);
  await mark(1);
  api.setUserConnection('wifi');
  await api.get('episodes/list');
  expect(await log()).toEqual(['POST 1', 'GET ']);

  await answer([{path: 'article/view', status: 0}, watched]);
  await expect(sendChange(view)).rejects.toThrow();
  expect([await mark(2), changes()]).toEqual([{became: 'sent', answer: {}}, []]);
});

test('of two opposite changes the last one counts, whatever their answers say', async () => {
  await open({path: 'shows/favorite', method: 'POST', delay: 300, body: {show: {id: 1}}});
  const first = api.change('POST', 'shows/favorite', {id: 1});
  const second = api.change('DELETE', 'shows/favorite', {id: 1});
  await pass(1000);
  expect([await first, await second]).toEqual([
    {became: 'sent', answer: undefined},
    {became: 'sent', answer: {}},
  ]);
});
