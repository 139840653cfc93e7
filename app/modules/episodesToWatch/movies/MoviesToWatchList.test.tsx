/*
 * Runs the list of movies to watch against a test service and checks what a tick does to the row,
 * to the member's count and to storage. Most tests start from one opened list and follow one movie
 * in it. Those about the list moving drive a fake clock by hand, because the rows wait for a pause
 * without touches. They put the real clock back at their end, so that the next test can load its
 * list normally.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {WatchedCheckBox} from '#/app/components/ui/watchedCheckBox';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {usePush} from '#/app/services/navigation';
import {AppStorage, writeNow} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {restore} from '#/app/store/persistence';
import {rootReducer} from '#/app/store/reducers';
import {fetchMoviesToWatch} from '#/app/store/reloads';
import {getMoviesToWatch} from '#/app/store/slices/moviesToWatch';
import {openScreen} from '#/app/testing';
import {getUser} from '#/sdk/members/selectors';
import {openSdk} from '#/sdk/testing';
import {MoviesToWatchList} from './MoviesToWatchList';

/** Ada's list, from a service of its own. */
async function open() {
  // The service comes first, since both the member and the list are read from it. The member is
  // needed for the count in `left`.
  const service = await openSdk();
  await handle('members').doFetchUser();
  openScreen(MoviesToWatchList);
  await screen.findByLabelText(heist);
  return service;
}

const heist = 'I watched this movie: The Lemon Grove Heist';
const left = () => getUser(AppStore.getState())?.stats?.movies_to_watch;

const tick = (name = heist) => screen.getByLabelText(name);
/**
 * Reads whichever of the two props the rendered box carries.
 */
const isTicked = () => tick().props['aria-checked'] ?? tick().props.accessibilityState?.checked;

test('a movie whose mark is refused is there to be marked again', async () => {
  const {answer} = await open();
  const before = Number(left());
  // Refuses one request and has to be set before the press that sends it.
  await answer([{path: 'movies/movie', status: 400, body: {errors: [{code: 1, text: 'No.'}]}, times: 1}]);
  fireEvent.press(tick());
  // Checked without waiting: the tick and the count change before the service has answered.
  expect([isTicked(), left()]).toEqual([true, before - 1]);
  // The refusal arrives later and must undo the tick and the announcement together.
  await waitFor(() =>
    expect([isTicked(), screen.queryAllByText(/marked as watched/).length]).toEqual([false, 0]),
  );
  expect(left()).toBe(before);
});

test('a marked movie stays, ticked, until nobody touches the list', async () => {
  await open();
  // Faked after the list has loaded. The three exceptions stay real, so that promises and the
  // service's answers still get through while the clock stands.
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask']});
  const before = Number(left());
  fireEvent.press(tick());
  expect([isTicked(), left()]).toEqual([true, before - 1]);
  // The list moves after a pause without touches.
  while (screen.queryByLabelText(heist)) await act(() => jest.advanceTimersByTimeAsync(100));

  // Nobody can have aimed at what has just moved there.
  const [next] = screen.getAllByRole('checkbox');
  // If the count was 5, the press 250 ms after the move is ignored and leaves 4. The one at 500 ms
  // counts and leaves 3.
  for (const count of [before - 1, before - 2]) {
    act(() => jest.advanceTimersByTime(250));
    fireEvent(next as never, 'pressIn');
    fireEvent.press(next as never);
    expect(left()).toBe(count);
  }
  jest.useRealTimers();
});

/**
 * Set while List renders, because `push` comes from a hook and the test needs it outside.
 */
let openMovie: () => void;
const tickElsewhere = jest.fn();
/** With something else to tick, which may just as well stand on the page above. */
function List() {
  const push = usePush();
  openMovie = () => push('MoviePagePage', {movieId: 1});
  return (
    <>
      <MoviesToWatchList />
      <WatchedCheckBox label="Elsewhere" of={1} onPress={tickElsewhere} />
    </>
  );
}

test('a tick on another page counts, also when the list behind it has just moved', async () => {
  await openSdk();
  await handle('members').doFetchUser();
  openScreen(List);
  await screen.findByLabelText(heist);
  // Long after the rows of the tests before, whose clocks ran ahead.
  const now = Date.now() + 60_000;
  jest.useFakeTimers({now, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask']});
  fireEvent.press(tick());
  act(openMovie);
  // The list lies behind the pushed page, where queries skip hidden elements unless told
  // otherwise.
  const find = (name: string) => screen.queryByLabelText(name, {includeHiddenElements: true});
  while (find(heist)) await act(() => jest.advanceTimersByTimeAsync(100));
  // Pressed as soon as the row is gone, which is when a press within the list itself would be
  // ignored.
  fireEvent(find('Elsewhere') as never, 'pressIn');
  fireEvent.press(find('Elsewhere') as never);
  expect(tickElsewhere).toHaveBeenCalled();
  jest.useRealTimers();
});

test('an empty list finds a movie that was added on another device', async () => {
  const {answer} = await openSdk();
  // The empty answer serves one request, so the later fetch gets the usual movies. For the same
  // reason `open` can't be used here: it waits for a movie.
  await answer([{path: 'movies/member', body: {movies: []}, times: 1}]);
  openScreen(MoviesToWatchList);
  await screen.findByText('Add movies');
  // As opening the tab does.
  await act(() => fetchMoviesToWatch());
  await screen.findByLabelText(heist);
});

test('the next start begins with the movies that are left', async () => {
  AppStorage.lastVersionStored.set(DeviceConfig.getVersion());
  await open();
  fireEvent.press(screen.getByLabelText(heist));
  // Here `left` holds the ids of the movies and hides the helper of that name, which gives a
  // count.
  const left = getMoviesToWatch(AppStore.getState());
  writeNow();
  // The reducer's initial state goes in, so the ids can't come from the running store, just from
  // what was written.
  const {moviesToWatch} = restore(rootReducer(undefined, {type: ''}));
  expect(moviesToWatch).toMatchObject({ids: left, isComplete: false});
});
