import {ApiSdk, getAction, getSelector} from '..';
import {OfflineError} from '../core/errors';
import {openSdk} from '../testing';
import type {Episode, Show} from './types';

/** Show 5 has two seasons: 51 and 52, then 53 and 54. Show 6 has one episode, 61. */
const episode = (id: number, season: number, number: number, seen = false) =>
  ({id, season, episode: number, show: {id: Math.floor(id / 10)}, user: {seen}}) as Episode;
const unseen = [episode(51, 1, 1), episode(52, 1, 2, true), episode(53, 2, 1), episode(54, 2, 2)];
const toWatch = {total: 2, shows: [{unseen}, {unseen: [episode(61, 1, 1)]}]};

const mark = getAction('shows', 'doMarkEpisodeAsWatched');
const getEpisodes = getSelector('shows', 'getShowEpisodes');
const getToSee = getSelector('shows', 'getEpisodesToSee');

async function openWithEpisodes(...rules: Parameters<typeof openSdk>) {
  const sdk = await openSdk({path: 'episodes/list', body: toWatch}, ...rules);
  await sdk.run(getAction('shows', 'doFetchEpisodesList')());
  const seen = () =>
    getEpisodes(sdk.getState(), {showId: 5})
      .filter(({user}) => user?.seen)
      .map(({id}) => id);
  const toSee = () => getToSee(sdk.getState())?.map(({id}) => id);
  return {...sdk, seen, toSee};
}

test.each([
  ['an episode and all before it', true, [51, 52, 53], [52, 54, 61]],
  ['one episode alone', false, [52, 53], [51, 52, 54, 61]],
])('marking %s shows before the service has answered', async (_, bulk, seen, toSee) => {
  const sdk = await openWithEpisodes({path: 'episodes/watched', body: {episode: episode(53, 2, 1, true)}});
  const done = sdk.run(mark({episodeId: 53, bulk}));
  expect([sdk.seen(), sdk.toSee()]).toEqual([seen, toSee]);

  await expect(done).resolves.toMatchObject({type: 'MARK_EPISODE_AS_WATCHED', payload: {episodeId: 53}});
  const [, asked] = await sdk.asked();
  expect(asked?.query).toEqual({id: '53', bulk: String(bulk)});
});

test('a tick that the service refuses goes again, while offline it stays', async () => {
  const sdk = await openWithEpisodes(
    {path: 'episodes/watched', status: 400, body: {errors: [{code: 2003, text: 'No.'}]}},
    {path: 'shows/episodes', body: {episodes: unseen}},
  );
  await expect(sdk.run(mark({episodeId: 54}))).rejects.toThrow('No.');
  expect(sdk.seen()).toEqual([52]);

  ApiSdk.setUserConnection({netinfo: 'none'});
  await expect(sdk.run(mark({episodeId: 51}))).rejects.toBeInstanceOf(OfflineError);
  expect(sdk.seen()).toEqual([51, 52]);
});

test("a show comes with the member's part of it: followed, not followed, or not known", async () => {
  const show = (id: number, part: Partial<Show>) => ({id, title: `Show ${id}`, ...part}) as Show;
  const sdk = await openSdk(
    {
      path: 'shows/display',
      body: {
        shows: [
          show(1, {in_account: true, user: {remaining: 3} as Show['user']}),
          show(2, {in_account: false}),
          show(3, {}),
        ],
      },
    },
    {method: 'DELETE', path: 'shows/show', body: {show: show(1, {in_account: false, user: null})}},
  );
  await sdk.run(getAction('shows', 'doFetchManyShows')({showIds: [1, 2, 3]}));
  const part = (showId: number | string) => getSelector('shows', 'getShow')(sdk.getState(), {showId})?.user;
  expect([part('1')?.remaining, part(2), part(3)]).toEqual([3, null, undefined]);

  await sdk.run(getAction('shows', 'doRemoveShow')({showId: 1}));
  expect(part(1)).toBeNull();
});

test('what did not change is the same object, so that only rows that did are drawn again', async () => {
  const sdk = await openWithEpisodes();
  const read = () => [
    getEpisodes(sdk.getState(), {showId: 5}),
    getEpisodes(sdk.getState(), {showId: 6}),
    getToSee(sdk.getState()),
  ];
  const before = read();
  await sdk.dispatch({type: 'FETCH_EPISODE', payload: {episodeId: 71, episode: episode(71, 1, 1)}});
  expect(read().map((list, place) => list === before[place])).toEqual([true, true, true]);
  await sdk.dispatch({type: 'FETCH_EPISODE', payload: {episodeId: 61, episode: episode(61, 1, 1)}});
  expect(read().map((list, place) => list === before[place])).toEqual([true, false, false]);
});
