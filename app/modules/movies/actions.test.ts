import {stage} from '#/app/platform/stage';
import {AnalyticsService} from '#/app/services/analytics';
import {AppStore} from '#/app/store';
import {openSdk} from '#/sdk/testing';
import {addMovie} from './actions';

beforeEach(() => AnalyticsService.initTrackers());

test.each([
  ['watched', 4, {state: '1', note: '4'}, 'ADD_MOVIE_WATCHED_FULFILLED', 'movieWatched', '123-1-4'],
  ['notInterested', undefined, {state: '2'}, 'NOT_WANT_TO_WATCH_MOVIE_FULFILLED', 'movieAdded', '123-2'],
  ['toWatch', 0, {state: '0'}, 'DELETE_MOVIE_WATCHED_FULFILLED', 'movieAdded', '123-0'],
] as const)(
  'a movie put among the %s ends in its own outcome',
  async (to, note, sent, outcome, name, event) => {
    const {asked} = await openSdk({path: 'movies/movie', body: {movie: {id: 123}}});
    await addMovie(123, to, note);
    expect((await asked())[0]?.query).toEqual({id: '123', ...sent});
    expect(AppStore.getState().lastAction).toBe(outcome);
    expect(stage.recorded.events).toContainEqual({tracker: 'first', name, params: {event}});
  },
);

test('a refused movie has no outcome', async () => {
  await openSdk({path: 'movies/movie', status: 400, body: {errors: [{code: 1, text: 'No.'}]}});
  stage.recorded.events.length = 0;
  expect(await addMovie(123, 'watched')).toBeUndefined();
  expect([AppStore.getState().lastAction, stage.recorded.events]).toEqual(['ADD_MOVIE_REJECTED', []]);
});
