import {ApiSdk} from '..';
import {doFetchUser} from '../members/actions';
import {getUser} from '../members/selectors';
import {openSdk} from '../testing';
import {
  doFetchEpisode,
  doFetchLatestEpisode,
  doFetchManyShows,
  doFetchMemberShows,
  doFetchShow,
  doFetchShowEpisodes,
  doFetchShowSeasons,
} from './actions';
import {doAddShow, doAddShowFavorite, doRateShow, doRemoveShow} from './follow';
import {doMarkEpisodeAsWatched, doUnmarkEpisodeAsWatched} from './marks';
import {getNextEpisode, getShow, getShowEpisodes, getShowSeasons, isFollowed} from './selectors';
import type {Show} from './types';

const mark = doMarkEpisodeAsWatched;
const fetchEpisodes = doFetchShowEpisodes;
const fetchEpisode = doFetchEpisode;

/** Of show 1 the member has not seen the episodes 10011 to 10014. */
async function openWithEpisodes(...rules: Parameters<typeof openSdk>) {
  const sdk = await openSdk(...rules);
  await sdk.run(fetchEpisodes({showId: 1}));
  const episodes = () => getShowEpisodes(sdk.getState(), {showId: '1'});
  return {
    ...sdk,
    episodes,
    left: () => episodes().flatMap(({id, user}) => (user?.seen ? [] : id)),
  };
}

test.each([
  ['an episode and all before it', true, [10013, 10014]],
  ['one episode alone', false, [10011, 10013, 10014]],
])('marking %s shows at once what the service will say', async (_, bulk, expected) => {
  const sdk = await openWithEpisodes();
  const done = sdk.run(mark({episodeId: 10012, bulk}));
  expect(sdk.left()).toEqual(expected);

  await expect(done).resolves.toMatchObject({type: 'MARK_EPISODE_AS_WATCHED', payload: {episodeId: 10012}});
  await sdk.run(fetchEpisodes({showId: 1}));
  expect(sdk.left()).toEqual(expected);
});

test('before a special comes what was out by then, not only other specials', async () => {
  const sdk = await openSdk();
  const of = {showId: 12};
  await sdk.run(doFetchShowSeasons(of));
  await sdk.run(fetchEpisodes(of));
  const episodes = () => getShowEpisodes(sdk.getState(), of);
  const left = () => episodes().flatMap(({code, user}) => (user?.seen ? [] : code));
  const idOf = (code: string) => episodes().find(one => one.code === code)?.id ?? 0;
  const seasonsSeen = () => getShowSeasons(sdk.getState(), of)?.map(({seen}) => seen);
  const unmark = (code: string) => sdk.run(doUnmarkEpisodeAsWatched({episodeId: idOf(code)}));
  for (const code of ['S01E01', 'S02E08']) await unmark(code);
  await sdk.run(mark({episodeId: idOf('S01E01'), bulk: true}));
  expect(seasonsSeen()).toEqual([false, true, false]);
  await unmark('S01E01');
  expect(left()).toEqual(['S00E01', 'S00E02', 'S01E01', 'S02E08']);
  await sdk.run(mark({episodeId: idOf('S00E02'), bulk: true}));
  expect(left()).toEqual(['S02E08']);
  expect(seasonsSeen()).toEqual([true, true, false]);
  await sdk.run(fetchEpisodes(of));
  expect(left()).toEqual(['S02E08']);
});

test('how far the member is with a show shows at once as the service will say it', async () => {
  const sdk = await openSdk();
  const of = {showId: 25};
  async function read() {
    await sdk.run(doFetchShow(of));
    await sdk.run(doFetchShowSeasons(of));
    await sdk.run(fetchEpisodes(of));
  }
  function look() {
    const state = sdk.getState();
    const {remaining, status} = getShow(state, of).user ?? {};
    const seen = getShowSeasons(state, of)?.map(season => season.seen);
    return [getNextEpisode(state, of)?.code, remaining, status, seen];
  }
  const idOf = (code: string) => getShowEpisodes(sdk.getState(), of).find(one => one.code === code)?.id ?? 0;
  await read();
  expect(look()).toEqual(['S01E02', 15, 6, [false, false]]);
  const steps: [string, boolean, unknown[]][] = [
    ['S01E02', false, ['S01E03', 14, 12, [false, false]]],
    ['S02E03', true, ['S02E04', 5, 68, [true, false]]],
    ['S02E07', true, ['S02E08', 1, 93, [true, false]]],
    ['S02E08', false, [undefined, 0, 100, [true, true]]],
  ];
  for (const [code, bulk, expected] of steps) {
    const episodeId = idOf(code);
    const done = sdk.run(mark({episodeId, bulk}));
    expect(look()).toEqual(expected);
    await done;
    await read();
    expect(look()).toEqual(expected);
  }
  void sdk.run(doUnmarkEpisodeAsWatched({episodeId: idOf('S02E08')}));
  expect(getShowSeasons(sdk.getState(), of)?.map(({seen}) => seen)).toEqual([true, false]);
});

test('a mark is removed if the service refuses it, but not when the connection breaks', async () => {
  const sdk = await openWithEpisodes({
    path: 'episodes/watched',
    status: 400,
    body: {errors: [{code: 2003, text: 'No.'}]},
    times: 1,
  });
  await expect(sdk.run(mark({episodeId: 10014}))).rejects.toThrow('No.');
  expect(sdk.left()).toEqual([10011, 10012, 10013, 10014]);

  await sdk.answer([{path: 'episodes/watched', status: 0}]);
  await sdk.run(mark({episodeId: 10012}));
  expect(sdk.left()).toEqual([10013, 10014]);
});

test.each([
  ['follows', 2, -1],
  ['has archived', 17, 0],
  ['does not follow', 26, 0],
])(
  'a mark on a show that the member %s counts among those to watch accordingly',
  async (_, showId, expected) => {
    const sdk = await openSdk();
    await sdk.run(doFetchUser());
    await sdk.run(doFetchShow({showId}));
    await sdk.run(fetchEpisodes({showId}));
    const count = () => {
      const {episodes = 0, episodes_to_watch = 0} = getUser(sdk.getState())?.stats ?? {};
      return [episodes, episodes_to_watch];
    };
    const [episodes = 0, toWatch = 0] = count();
    const next = getShowEpisodes(sdk.getState(), {showId}).find(one => !one.special && !one.user?.seen);
    void sdk.run(mark({episodeId: next?.id ?? 0, bulk: false}));
    expect(count()).toEqual([episodes + 1, toWatch + expected]);
  },
);

test('a mark up to an episode leaves all that come after it, also those that nobody has read', async () => {
  const sdk = await openSdk();
  const of = {showId: 6};
  const user = () => getShow(sdk.getState(), of).user;
  await sdk.run(doFetchShow(of));
  const episodeId = user()?.next?.id ?? 0;
  await sdk.run(doFetchEpisode({episodeId}));
  const {remaining = 0} = user() ?? {};
  void sdk.run(mark({episodeId}));
  expect(user()?.remaining).toBe(remaining - 1);
});

test('a show that is added has all its episodes left, also those that nobody has read', async () => {
  const sdk = await openSdk();
  const of = {showId: 25};
  const left = () => getShow(sdk.getState(), of).user?.remaining;
  await ApiSdk.api.remove('shows/show', {id: of.showId});
  await sdk.run(doFetchShow(of));
  await sdk.run(fetchEpisodes({...of, season: 1}));
  const done = sdk.run(doAddShow(of));
  const shown = left();
  await done;
  expect(left()).toBe(shown);
  await sdk.run(doFetchLatestEpisode(of));
  const latest = Math.max(...getShowEpisodes(sdk.getState(), of).map(({id}) => id));
  void sdk.run(mark({episodeId: latest}));
  expect([shown, left()]).toEqual([16, 0]);
});

test("a show has the member's data: followed, not followed, or unknown", async () => {
  const sdk = await openSdk();
  const part = (showId: number | string) => getShow(sdk.getState(), {showId})?.user;
  const fetchShows = doFetchManyShows;
  await sdk.run(fetchShows({showIds: [1]})); // one alone comes in another form
  await sdk.run(fetchShows({showIds: [1, 2, 4]}));
  expect([part('1')?.remaining, part(2)?.remaining]).toEqual([3, 1]);
  await sdk.run(doRemoveShow({showId: 1}));
  await sdk.run(doRateShow({showId: 1, note: 4})); // which doesn't follow it again
  await ApiSdk.api.remove('shows/show', {id: 2}); // as from the member's other device
  await sdk.run(doFetchShow({showId: 2}));
  expect([part(1), part(2)]).toEqual([null, null]);

  const short = {id: 3, title: 'From a list that says no more'} as Show;
  await sdk.dispatch({type: 'FETCH_MANY_SHOWS', payload: {showIds: [3], shows: [short]}});
  expect(part(3)).toBeUndefined();
  await sdk.run(fetchShows({showIds: [3]}));
  expect(part(3)).toBeDefined();
  await sdk.answer([{path: 'shows/show', body: {show: {...short, in_account: true, user: {remaining: 1}}}}]);
  await sdk.run(doRemoveShow({showId: 3})); // whatever the answer still says
  expect([part(3), isFollowed(sdk.getState(), short)]).toEqual([null, false]);
});

test('unchanged records stay the same object', async () => {
  const sdk = await openWithEpisodes();
  const before = sdk.episodes();
  await sdk.run(fetchEpisode({episodeId: 20001}));
  expect(sdk.episodes()).toBe(before);
  await sdk.run(fetchEpisode({episodeId: 10011}));
  expect(sdk.episodes()).not.toBe(before);
});

test('a short record leaves the rest of what is known of the member, and a rating of 0 gives way', async () => {
  const sdk = await openSdk();
  const part = () => getShow(sdk.getState(), {showId: 3})?.user;
  await sdk.run(doFetchShow({showId: 3}));
  expect(part()).toMatchObject({remaining: 1, note: 4});

  await sdk.answer([
    {path: 'shows/member', body: {shows: [{id: 3, notes: {user: 5}, user: {status: 96, note: 0}}]}},
  ]);
  await sdk.run(doFetchMemberShows());
  expect(part()).toMatchObject({remaining: 1, status: 96, note: 5});

  await sdk.answer([{path: 'shows/favorite', body: {show: {id: 3, title: 'Without a part'}}}]);
  await sdk.run(doAddShowFavorite({showId: 3}));
  expect(part()).toMatchObject({remaining: 1, status: 96, favorited: true});
});

test('an episode keeps its makers and cast when the list of its season comes without them', async () => {
  const sdk = await openSdk();
  const episode = {id: 10011, title: 'One', show: {id: 1}, user: {seen: false}};
  const whole = {...episode, director: 'Ann', writers: ['Bea'], characters: [{id: 1, name: 'Cay'}]};
  await sdk.answer([
    {path: 'episodes/display', body: {episode: whole}},
    {
      path: 'shows/episodes',
      body: {episodes: [{...episode, writers: [], characters: [], user: {seen: true}}]},
    },
  ]);
  await sdk.run(fetchEpisode({episodeId: 10011}));
  await sdk.run(fetchEpisodes({showId: 1}));
  const [known] = getShowEpisodes(sdk.getState(), {showId: 1});
  expect(known).toMatchObject({...whole, user: {seen: true}});
});
