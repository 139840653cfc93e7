import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {AppStorage} from '#/app/services/storage';
import {AppStore, persistor} from '#/app/store';
import {handle} from '#/app/store/handle';
import {restore} from '#/app/store/persistence';
import {rootReducer} from '#/app/store/reducers';
import {fetchMoviesToSee} from '#/app/store/reloads';
import {getMoviesToWatch} from '#/app/store/slices/moviesToWatch';
import {openScreen} from '#/app/testing';
import {getUser} from '#/sdk/members/selectors';
import {openSdk} from '#/sdk/testing';
import {MoviesToWatchList} from './MoviesToWatchList';

/** Ada's list, from a service of its own. */
async function open() {
  const service = await openSdk();
  await handle('members').doFetchUser();
  openScreen(MoviesToWatchList);
  await screen.findByLabelText(heist);
  return service;
}

const heist = 'I watched this movie: The Lemon Grove Heist';
const left = () => getUser(AppStore.getState())?.stats?.movies_to_watch;

test('a marked movie disappears at once, and returns if the service refuses', async () => {
  const {answer} = await open();
  const before = Number(left());
  await answer([{path: 'movies/movie', status: 400, body: {errors: [{code: 1, text: 'No.'}]}}]);
  fireEvent.press(screen.getByLabelText(heist));
  expect([screen.queryByLabelText(heist), left()]).toEqual([null, before - 1]);
  await screen.findByLabelText(heist);
  expect([screen.queryByText(/marked as watched/), left()]).toEqual([null, before]);
});

test('an empty list finds a movie that was added on another device', async () => {
  const {answer} = await openSdk();
  await answer([{path: 'movies/member', body: {movies: []}, times: 1}]);
  openScreen(MoviesToWatchList);
  await screen.findByText('Add movies');
  // As opening the tab does.
  await act(() => fetchMoviesToSee({state: 0, limit: 15, released: 1}));
  await screen.findByLabelText(heist);
});

test('a double tap marks one movie, not the one that moves up', async () => {
  await open();
  const touch = (pageY: number) =>
    fireEvent.press(screen.getAllByRole('checkbox')[0] as never, {nativeEvent: {pageX: 350, pageY}});
  const all = getMoviesToWatch(AppStore.getState())?.length ?? 0;
  const gone = () => all - (getMoviesToWatch(AppStore.getState())?.length ?? 0);
  touch(100);
  touch(105);
  expect(gone()).toBe(1);
  touch(230);
  expect(gone()).toBe(2);
});

test('a list requested before a mark does not remove it', async () => {
  const {answer, asked} = await open();
  const state = AppStore.getState();
  const movies = getMoviesToWatch(state)?.map(id => state.movies[id]);
  await answer([{path: 'movies/member', body: {movies}, delay: 200, times: 1}]);
  await act(async () => void AppStore.dispatch({type: 'FILTER_MOVIE_ORDER', payload: 'FILTER_MOVIE_ALPHA'}));
  fireEvent.press(screen.getByLabelText(heist));
  await waitFor(async () =>
    expect((await asked()).filter(({path}) => path === 'movies/member')).toHaveLength(3),
  );
  expect(screen.queryByLabelText(heist)).toBeNull();
});

test('the next start begins with the movies that are left', async () => {
  AppStorage.setLastVersionStored(DeviceConfig.getVersion());
  await open();
  fireEvent.press(screen.getByLabelText(heist));
  const left = getMoviesToWatch(AppStore.getState());
  persistor.flush();
  const {moviesToWatch} = restore(rootReducer(undefined, {type: ''}));
  expect(moviesToWatch).toEqual({ids: left, isComplete: false});
});
