import {fakePhone} from '#/app/platform/fakePhone';
import {AnalyticsService} from '#/app/services/analytics';
import {openSdk} from '#/sdk/testing';
import {addMovie} from './actions';

beforeEach(() => AnalyticsService.initTrackers());

test.each([
  ['watched', 4, {state: '1', note: '4'}, 'movieWatched', '123-1-4'],
  ['notInterested', undefined, {state: '2'}, 'movieAdded', '123-2'],
  ['toWatch', 0, {state: '0'}, 'movieAdded', '123-0'],
] as const)(
  'a movie put among the %s is told to the service and the analytics',
  async (to, note, sent, name, event) => {
    const {asked} = await openSdk({path: 'movies/movie', body: {movie: {id: 123}}});
    await addMovie(123, to, note);
    expect((await asked())[0]?.query).toEqual({id: '123', ...sent});
    expect(fakePhone.recorded.events).toContainEqual({tracker: 'first', name, params: {event}});
  },
);

test('a refused movie is not counted', async () => {
  await openSdk({path: 'movies/movie', status: 400, body: {errors: [{code: 1, text: 'No.'}]}});
  fakePhone.recorded.events.length = 0;
  expect(await addMovie(123, 'watched')).toBeUndefined();
  expect(fakePhone.recorded.events).toEqual([]);
});
