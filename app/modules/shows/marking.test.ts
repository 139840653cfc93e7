/*
 * Checks the marking functions against a scripted service and the real store. Each test opens the
 * SDK with the answers it needs, calls a function, then compares its result with the requests
 * sent, the state of the store or the toasts shown. The cases centre on what a mark is worth when
 * the service refuses, the connection is gone or episodes are unknown.
 */
import {fakePhone} from '#/app/platform/fakePhone';
import {AnalyticsService} from '#/app/services/analytics';
import {events} from '#/app/services/events';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {ApiSdk} from '#/sdk';
import {sendKept} from '#/sdk/core/outbox';
import {episodeOf} from '#/sdk/shows/episodes';
import {getShow} from '#/sdk/shows/selectors';
import type {Episode} from '#/sdk/shows/types';
import {openSdk} from '#/sdk/testing';
import {
  isSeasonComing,
  isSeasonFinished,
  markAllAsWatched,
  markAsWatched,
  markManyAsWatched,
  setSeasonWatched,
} from './marking';

const episode = {id: 51, season: 1, episode: 1, show: {id: 5}, user: {seen: false}} as Episode;
/**
 * Builds the action that puts unseen episodes of show 5 into the store, one for each id.
 */
const toSee = (ids: number[]) => ({
  type: 'FETCH_EPISODES_LIST' as const,
  payload: {userId: 1, total: 1, shows: [{id: 5, title: '', unseen: ids.map(id => ({...episode, id}))}]},
});

beforeEach(() => AnalyticsService.initTrackers());

// The last column is the tracked value: id and note joined by a dash. A missing note is filtered
// out first, which leaves 51 without a dash.
test.each([
  ['with a rating', {note: 4}, '51-4'],
  ['without one', {}, '51'],
])('an episode marked %s', async (_, how, value) => {
  const {asked} = await openSdk({path: 'episodes/watched', body: {episode}}, {path: '*', body: {shows: []}});
  // Emptied after opening, so that the event found below can only come from this mark.
  fakePhone.recorded.events.length = 0;
  const isMarked = await markAsWatched({episodeId: 51, ...how});

  const requests = await asked();
  expect(requests.map(({path}) => path)).toEqual(['episodes/watched']);
  expect(requests[0]?.query.note).toBe('note' in how ? String(how.note) : undefined);
  expect(fakePhone.recorded.events).toContainEqual(expect.objectContaining({params: {event: value}}));
  expect(isMarked).toBe(true);
});

// A refused change resolves with undefined and so counts as false, while one kept for later counts
// as true.
test.each([
  ['refused', 'wifi', false],
  ['without a connection', 'none', true],
])('several marked together, %s', async (_, netinfo, holds) => {
  await openSdk({path: 'episodes/watched', status: 400});
  ApiSdk.setUserConnection({netinfo});
  // The episodes must be in the store beforehand, or there would be no seen flag to compare.
  await AppStore.dispatch(toSee([51, 52]));
  expect(await markManyAsWatched([51, 52])).toBe(holds);
  const {showsEpisodes} = AppStore.getState();
  // The store has to agree with the result: a refused mark leaves both unseen, a kept one leaves
  // both seen.
  expect([51, 52].map(id => episodeOf(showsEpisodes, id)?.user?.seen)).toEqual([holds, holds]);
});

test('without a connection a whole show is marked by its seasons, but for those still to come', async () => {
  const {asked} = await openSdk();
  // The first show has seasons that are out, the second only seasons still to come.
  const [inProgress, awaited] = [25, 20];
  for (const showId of [inProgress, awaited]) {
    await handle('shows').doFetchShowSeasons({showId});
    await handle('shows').doFetchShowEpisodes({showId});
  }
  // Cut only after seasons and episodes are loaded, since a season counts as still to come only
  // when all its episodes are known.
  ApiSdk.setUserConnection({netinfo: 'none'});
  expect(await markAllAsWatched(inProgress)).toBe(true);
  expect(await markAllAsWatched(awaited)).toBe(false);
  // The season function refuses by itself too, not just when called for the whole show.
  expect(await setSeasonWatched({showId: awaited, season: 1}, true)).toBe(false);
  ApiSdk.setUserConnection({netinfo: 'wifi'});
  // Sends the marks that were kept while there was no connection.
  await sendKept();
  const marks = (await asked()).filter(({method}) => method === 'POST');
  // The exact list also proves that nothing was sent for show 20.
  expect(marks.map(({path, query}) => [path, query.id, query.season])).toEqual([
    ['seasons/watched', '25', '1'],
    ['seasons/watched', '25', '2'],
  ]);
});

test('a show whose episodes can’t be read is marked by its seasons, or the member hears that it isn’t', async () => {
  const toasts = jest.fn();
  events.on('add_toast', toasts);
  // Without a latest episode, markAllAsWatched falls back to the seasons in the store.
  await openSdk({path: 'episodes/latest', status: 503});
  await handle('shows').doFetchShow({showId: 6});
  expect(await markAllAsWatched(6)).toBe(true);
  expect(getShow(AppStore.getState(), {showId: 6}).user).toMatchObject({remaining: 0, status: 100});
  expect(toasts).not.toHaveBeenCalled();
  // No seasons of show 17 were loaded here, so there is nothing to mark and the toast appears.
  expect(await markAllAsWatched(17)).toBe(false);
  expect(toasts).toHaveBeenCalledWith({text: 'Not saved. Please try again.'});
});

test('a season is finished or still to come only if that holds for all its episodes', () => {
  const of = {showId: 6, season: 1};
  // Says that the season has two episodes, while the store gets them one at a time below.
  const seasons = [{number: 1, episodes: 2, seen: false, hidden: false}];
  void AppStore.dispatch({type: 'FETCH_SEASONS', payload: {showId: 6, seasons}});
  // Both questions are asked after each episode is stored. With one of two known the answer is
  // false, although that one is seen and has no date. With both known, the same facts make both
  // answers true.
  const says = [61, 62].map(id => {
    const known = {...episode, id, date: '', show: {id: 6, title: ''}, user: {seen: true}};
    void AppStore.dispatch({type: 'FETCH_EPISODE', payload: {episodeId: id, episode: known}});
    return [isSeasonFinished(known), isSeasonComing(of)];
  });
  expect(says).toEqual([
    [false, false],
    [true, true],
  ]);
});
