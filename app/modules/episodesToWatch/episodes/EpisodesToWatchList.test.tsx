/*
 * Runs the list against a service that each test opens with its own rules, such as a failure, a
 * delay or a fixed answer. `open` loads the member, mounts the list and waits for the first show;
 * tests that care about what happens before that call `openSdk` themselves. Rows are found by
 * their accessibility labels, and results are read from the screen, the store and the requests
 * that the service received. Store and storage are shared by the tests, so `beforeEach` empties
 * them.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Suspense, use, useState} from 'react';
import {FlatList, ScrollView} from 'react-native';
import {fakePhone} from '#/app/platform/fakePhone';
import {events} from '#/app/services/events';
import {AppStorage, clearStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {getFirstToWatch, keepEpisodesToWatch} from '#/app/store/keptEpisodes';
import {fetchEpisodesToSee, updateUserInfos} from '#/app/store/reloads';
import type {Tab} from '#/app/store/slices/router';
import {openScreen} from '#/app/testing';
import {ApiSdk} from '#/sdk';
import {getUser} from '#/sdk/members/selectors';
import {openSdk} from '#/sdk/testing';
import type {Rule} from '#/service/control';
import {EpisodesToWatchList} from './EpisodesToWatchList';

/** Ada's list, from a service of its own. */
async function open(...rules: Rule[]) {
  const {answer, asked} = await openSdk(...rules);
  // The member must be there before the screen opens, since `left` reads the count from this
  // record.
  await handle('members').doFetchUser();

  const {goBack} = openScreen(EpisodesToWatchList);
  // The prefix is optional because some tests open the list with episodes that count as new.
  await screen.findByLabelText(/^(New, )?The Tidewater Ledger/);
  // `lists` asks the service again at each call, so it also tells of requests sent after the
  // screen opened.
  return {answer, goBack, lists: async () => (await asked()).filter(({path}) => path === 'episodes/list')};
}

/**
 * `getByLabelText` throws if nothing matches, so a bare `tick('S02E06')` also checks that this
 * episode stands in the row.
 */
const tick = (code: string) => screen.getByLabelText(`I watched this episode: The Tidewater Ledger ${code}`);
const left = () => getUser(AppStore.getState())?.stats?.episodes_to_watch;

beforeEach(async () => {
  // The logout comes first, so whatever it leaves in storage is cleared as well.
  await AppStore.dispatch({type: 'USER_LOGOUT'});
  clearStorage();
  fakePhone.hasScreenReader = false;
});

test('a marked episode is replaced by the next one at once, and returns if the service refuses', async () => {
  // With a screen reader, its box stays until it is withdrawn.
  fakePhone.hasScreenReader = true;
  const {answer} = await open();
  const before = Number(left());
  fireEvent.press(tick('S02E05'));
  // There is no wait between the press and this look, so the next episode must be there before the
  // service has answered.
  tick('S02E06');
  await waitFor(() => expect(left()).toBe(before - 1));
  await screen.findByText(/marked as watched/);

  // From now on, marks are refused. The second one brings up S02E07 at first, and then S02E06 has
  // to return.
  await answer([{path: 'episodes/watched', status: 400, body: {errors: [{code: 2003, text: 'No.'}]}}]);
  fireEvent.press(tick('S02E06'));
  tick('S02E07');
  await waitFor(() => tick('S02E06'));
  // Only the first mark counts: the refused one has been taken off the count again.
  expect(left()).toBe(before - 1);
  // By their number: Jest would take half a second at each look to write out an element.
  await waitFor(() => expect(screen.queryAllByText(/marked as watched/).length).toBe(0));
});

test('a double tap marks one episode, not the next one, which takes its row', async () => {
  await open();
  // The clock is set by hand, so whether two taps belong together doesn't depend on the speed of
  // the test.
  const clock = jest.spyOn(Date, 'now');
  const touch = (now: number, pageY: number) => {
    clock.mockReturnValue(now);
    fireEvent.press(screen.getAllByRole('checkbox')[0] as never, {nativeEvent: {pageX: 350, pageY}});
  };
  const next = () => screen.getAllByRole('checkbox')[0]?.props.accessibilityLabel;
  const names = [next()];
  // The second tap comes 200 ms after the first and 5 points lower, so it must be swallowed. The
  // third comes 800 ms later and counts.
  for (const [now, pageY] of [
    [1000, 100],
    [1200, 105],
    [2000, 100],
  ] as const) {
    touch(now, pageY);
    names.push(next());
  }
  // Restored before the check, so that a failure there doesn't leave a fixed clock to the next
  // test.
  clock.mockRestore();
  // Each label is replaced by the place where it first occurs. 0, 1, 1, 3 means that the first tap
  // changed the row, the second did not, and the third changed it again.
  expect(names.map(name => names.indexOf(name))).toEqual([0, 1, 1, 3]);
});

test('the stored list shows before the service has answered, and its answer removes no mark', async () => {
  await open();
  await waitFor(() => expect(AppStore.getState().episodesToWatch.unrated).toBeGreaterThan(0));
  // An invitation that came now would push the rows down.
  expect(screen.queryByLabelText(/^How was it/)).toBeNull();
  const state = AppStore.getState();
  // Stored from the state taken before the logout. Storage isn't cleared afterwards, so the second
  // `open` finds the list there.
  keepEpisodesToWatch(getFirstToWatch(state) ?? [], state);
  screen.unmount();
  await AppStore.dispatch({type: 'USER_LOGOUT'});

  const {lists} = await open({path: 'episodes/list', delay: 200, times: 1});
  // `open` has already waited for the first row. As no list request is known yet, that row can
  // only come from storage.
  expect(await lists()).toEqual([]);
  screen.getByLabelText(/^How was it/);
  fireEvent.press(tick('S02E05'));
  // The first answer was sent before the mark, so there is a second request.
  await waitFor(async () => expect(await lists()).toHaveLength(2));
  tick('S02E06');
});

test('a list that was read before its tab opened invites to rate, too', async () => {
  await openSdk();
  // Sets the number of unrated episodes before the list is read; the invitation depends on it.
  AppStorage.unratedEpisodes.set({total: 5, day: ''});
  await fetchEpisodesToSee();
  openScreen(EpisodesToWatchList);
  await screen.findByLabelText(/^How was it/);
});

test('a list that failed waits for the member, and then begins with its first page', async () => {
  // Only the first request fails, so the retry gets an answer.
  await openSdk({path: 'episodes/list', status: 500, times: 1});
  openScreen(EpisodesToWatchList);
  await screen.findByText('Retry');
  // All of an empty list is in view, so its end is too.
  const list = screen.UNSAFE_getByType(ScrollView);
  // The view is 700 high and its content 300, so the list may believe that its end was reached and
  // ask for more. The retry must still begin at the start.
  fireEvent(list, 'layout', {nativeEvent: {layout: {x: 0, y: 0, width: 390, height: 700}}});
  fireEvent(list, 'contentSizeChange', 390, 300);
  fireEvent.press(screen.getByText('Retry'));
  await screen.findByLabelText(/^The Tidewater Ledger/);
});

test('a list that is shown already is read again by itself after a failure, while somebody looks', async () => {
  const {answer, goBack, lists} = await open();
  // These three stay real because promises and the service's answers depend on them. With all
  // timers faked, the requests would hang.
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask']});
  // Requests made while opening are cut off, so `statuses` tells only of those after the failure.
  const before = (await lists()).length;
  await answer([{path: 'episodes/list', status: 503, times: 1}]);
  events.emit('refreshEpisodesListEvent');
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  const statuses = async () => (await lists()).slice(before).map(({status}) => status);
  await pass(1000);
  // Opens the episode's page over the list. A minute passes there without another request, and
  // only after `goBack` does the list try again.
  fireEvent.press(screen.getByLabelText(/^(New, )?The Tidewater Ledger/));
  await pass(60_000);
  expect(await statuses()).toEqual([503]);
  goBack();
  await pass(60_000);
  jest.useRealTimers();
  expect(await statuses()).toEqual([503, 200]);
});

test('a count from before a mark is corrected', async () => {
  const {answer} = await open();
  const member = getUser(AppStore.getState());
  const before = Number(left());
  // The answer carries the member as they were before the mark and arrives 200 ms late, so its
  // count is out of date by then.
  await answer([{path: 'members/infos', delay: 200, body: {member}, times: 1}]);
  const updated = updateUserInfos();
  fireEvent.press(tick('S02E05'));
  await waitFor(() => expect(left()).toBe(before - 1));
  // Only after the late answer has come in does the last check mean something.
  await updated;
  expect(left()).toBe(before - 1);
});

test('marks survive a look at the movies', async () => {
  await open();
  fireEvent.press(tick('S02E05'));
  screen.unmount();
  // The list's answer is held back, so S02E06 must come from what the store kept of the mark.
  await open({path: 'episodes/list', delay: 200});
  tick('S02E06');
});

test('the options of an episode that was watched elsewhere do not become those of the next one', async () => {
  await open();
  const sheet = () => screen.queryAllByLabelText('Options');
  fireEvent.press(screen.getByLabelText('Options: The Tidewater Ledger S02E05'));
  expect(sheet()).not.toEqual([]);
  const [episodeId = 0] = AppStore.getState().episodesToWatch.shows[1]?.episodeIds ?? [];
  // Marks the episode without touching the row, as another screen would, while the options sheet
  // is open for it.
  await act(() => handle('shows').doMarkEpisodeAsWatched({episodeId, bulk: false}));
  tick('S02E06');
  expect(sheet()).toEqual([]);
});

test('an episode set not to watch makes room for the next one, also without a connection', async () => {
  await open();
  // The connection belongs to the shared `ApiSdk`, so it is set back at the end for the tests that
  // follow.
  ApiSdk.setUserConnection({netinfo: 'none'});
  fireEvent.press(screen.getByLabelText('Options: The Tidewater Ledger S02E05'));
  fireEvent.press(screen.getByText('Don’t watch this episode'));
  await waitFor(() => tick('S02E06'));
  ApiSdk.setUserConnection({netinfo: 'wifi'});
});

test('episodes that came out meanwhile are marked as new until the member leaves the tab', async () => {
  // The time of the last check is sent as `since` with the first request, which makes newer
  // episodes count as new.
  AppStorage.episodesListLastDateCheck.set(1_000_000_000);
  const {lists} = await open();
  const press = (tab: Tab) => act(() => AppStore.dispatch({type: 'UPDATE_CURRENT_TAB', payload: {tab}}));
  await press('FeedPage');
  await press('EpisodesListPage');
  // As other screens do.
  await act(() => fetchEpisodesToSee());
  screen.getByLabelText(/^New, The Tidewater Ledger/);
  // The second request goes without `since`, and its answer must not take the marks away. They go
  // when the tab changes below.
  expect((await lists()).map(({query}) => query.since)).toEqual(['1000000000', undefined]);
  await press('HomePage');
  await screen.findByLabelText(/^The Tidewater Ledger/);
});

test('an empty list fills as soon as any screen hears of episodes', async () => {
  // Only the first answer is empty. The next one, fetched outside the screen, has shows again.
  await openSdk({path: 'episodes/list', body: {total: 0, shows: []}, times: 1});
  openScreen(EpisodesToWatchList);
  await screen.findByText(/You don’t have any episodes/);
  await act(() => fetchEpisodesToSee());
  await screen.findByLabelText(/^The Tidewater Ledger/);
});

/**
 * A promise that never settles keeps `Frozen` suspended for as long as it is rendered.
 */
const never = new Promise(() => {});
const Frozen = () => use(never) as null;
/**
 * Gets replaced by the state setter of `HiddenTab` when that renders, so tests can hide and show
 * the list from outside.
 */
let freeze = (_isHidden: boolean) => {};

/** Phones freeze hidden tabs, which a browser doesn't. */
function HiddenTab() {
  const [isHidden, setIsHidden] = useState(false);
  freeze = setIsHidden;
  return (
    <Suspense>
      {isHidden && <Frozen />}
      <EpisodesToWatchList />
    </Suspense>
  );
}

test('the list stands where it was left when its tab returns', async () => {
  await openSdk();
  openScreen(HiddenTab);
  await screen.findByLabelText(/^The Tidewater Ledger/);
  // A position far down the list, which the list has to keep while it is hidden.
  const scrolled = {
    contentOffset: {x: 0, y: 2000},
    layoutMeasurement: {width: 390, height: 700},
    contentSize: {width: 390, height: 5000},
  };
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {nativeEvent: scrolled});

  // Watched only from here on, so that just the return of the tab is judged. A call would mean
  // that the list was moved.
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset');
  await act(async () => freeze(true));
  await act(async () => freeze(false));
  expect(scroll).not.toHaveBeenCalled();
});
