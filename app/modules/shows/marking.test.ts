import {fakePhone} from '#/app/platform/fakePhone';
import {AnalyticsService} from '#/app/services/analytics';
import {AppStore} from '#/app/store';
import {ApiSdk} from '#/sdk';
import {episodeOf} from '#/sdk/shows/episodes';
import type {Episode} from '#/sdk/shows/types';
import {openSdk} from '#/sdk/testing';
import {markAsWatched, markManyAsWatched} from './marking';

const episode = {id: 51, season: 1, episode: 1, show: {id: 5}, user: {seen: false}} as Episode;
const toSee = (ids: number[]) => ({
  type: 'FETCH_EPISODES_LIST' as const,
  payload: {userId: 1, total: 1, shows: [{id: 5, title: '', unseen: ids.map(id => ({...episode, id}))}]},
});

beforeEach(() => AnalyticsService.initTrackers());

test.each([
  ['with a rating', {note: 4}, '51-4'],
  ['without one', {}, '51'],
])('an episode marked %s', async (_, how, value) => {
  const {asked} = await openSdk({path: 'episodes/watched', body: {episode}}, {path: '*', body: {shows: []}});
  fakePhone.recorded.events.length = 0;
  const isMarked = await markAsWatched({episodeId: 51, ...how});

  const requests = await asked();
  expect(requests.map(({path}) => path)).toEqual(['episodes/watched']);
  expect(requests[0]?.query.note).toBe('note' in how ? String(how.note) : undefined);
  expect(fakePhone.recorded.events).toContainEqual(expect.objectContaining({params: {event: value}}));
  expect(isMarked).toBe(true);
});

test.each([
  ['refused', 'wifi', false],
  ['without a connection', 'none', true],
])('several marked together, %s', async (_, netinfo, holds) => {
  await openSdk({path: 'episodes/watched', status: 400});
  ApiSdk.setUserConnection({netinfo});
  await AppStore.dispatch(toSee([51, 52]));
  expect(await markManyAsWatched([51, 52])).toBe(holds);
  const {showsEpisodes} = AppStore.getState();
  expect([51, 52].map(id => episodeOf(showsEpisodes, id)?.user?.seen)).toEqual([holds, holds]);
});
