/*
 * Drives the shared store through sign-ins, logouts, fetches and changes, then checks its state
 * and what has reached the key-value storage of the device. The store and its two subscribers live
 * for the whole run, so each test begins with a logout and a cleared storage. Saving is delayed,
 * which is why tests call writeNow() before they read the storage. restore() stands for the next
 * start: it builds a state from what was saved.
 */
import {keyValue} from '#/app/platform/keyValue';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {AppStorage, clearStorage, emptyCache, writeNow} from '#/app/services/storage';
import {pluckIds} from '#/sdk/core/records';
import {getUser} from '#/sdk/members/selectors';
import type {Member, MemberCounters} from '#/sdk/members/types';
import type {Movie} from '#/sdk/movies/types';
import type {Show} from '#/sdk/shows/types';
import {AppStore} from '.';
import {restore} from './persistence';
import {rootReducer} from './reducers';
import {AuthHeaderSubscriber} from './subscribers/authHeader';
import {StorageSyncSubscriber} from './subscribers/storageSync';

AuthHeaderSubscriber();
StorageSyncSubscriber();

const ada: Member = {id: 11, login: 'ada'};
const ben: Member = {id: 22, login: 'ben'};
const show = (id: number): Show => ({id, title: `Show ${id}`});

const movie: Movie = {id: 1, title: 'Movie', user: {in_account: true, status: 1, favorited: true}};

/**
 * The order matters: the settings are read from storage only after SIGNED_IN has been handled, so
 * they are those of the account that has just become the current one. The member's record comes
 * last, as an answer of the service would.
 */
async function signIn(user: Member, token: string) {
  await AppStore.dispatch({type: 'SIGNED_IN', payload: {token, user}});
  await AppStore.dispatch({type: 'FILTER_INIT', payload: AppStorage.filters.get()});
  await AppStore.dispatch({type: 'FETCH_USER', payload: {memberId: user.id, member: user}});
}
const leave = () => AppStore.dispatch({type: 'USER_LOGOUT'});
const chooseTab = (payload: 'FILTER_TAB_FEED' | 'FILTER_TAB_AGENDA') =>
  AppStore.dispatch({type: 'FILTER_TAB_ORDER', payload});
const launchTab = () => AppStore.getState().filters.profile.FILTER_TAB_ORDER;

// Logging out comes first, so that whatever it writes is cleared as well.
beforeEach(async () => {
  await leave();
  clearStorage();
});

test('each account has its own settings, also after a change of its token', async () => {
  await signIn(ada, 'token-of-ada');
  await chooseTab('FILTER_TAB_FEED');
  await signIn(ben, 'token-of-ben');
  expect(launchTab()).toBe('FILTER_TAB_HOME');
  await chooseTab('FILTER_TAB_AGENDA');

  // Only the id ties this sign-in to the earlier one, so settings that were looked up by token
  // would be lost here.
  await signIn(ada, 'new-token-of-ada');
  expect(launchTab()).toBe('FILTER_TAB_FEED');
  await signIn(ben, 'token-of-ben');
  expect(launchTab()).toBe('FILTER_TAB_AGENDA');

  // One entry is left for id 11: the new token has replaced the old one, and Ben's entry is
  // untouched.
  expect(AppStorage.accounts.get()).toEqual({
    'new-token-of-ada': {id: 11, login: 'ada', storageKey: ''},
    'token-of-ben': {id: 22, login: 'ben', storageKey: '_22'},
  });
  // Names are searched as well as values, because the accounts are keyed by token.
  const inTheClear = keyValue.keys().flatMap(key => [key, keyValue.get(key)]);
  expect(inTheClear.join()).not.toContain('token-of');
});

test('what the next start shows is saved when it changes, each member’s under their own name', async () => {
  const befriend = (userId: number, members: Member[]) =>
    AppStore.dispatch({type: 'FETCH_FRIENDS', payload: {memberId: userId, members}});
  const change = (memberId: number, changes: Partial<Member>) =>
    AppStore.dispatch({type: 'MEMBER_CHANGED', payload: {memberId, changes}});
  await signIn(ada, 'a');
  await befriend(11, [ben]);
  writeNow();
  await change(11, {avatar: 'new'});
  // Ben is no friend any more, so Ada's saved list has to lose him although no list was fetched
  // again.
  await change(22, {in_account: false});
  writeNow();
  expect([AppStorage.userInfos.get(), AppStorage.friendsList.get()]).toEqual([
    {...ada, avatar: 'new'},
    {userId: 11, friends: []},
  ]);

  // Nobody has waited for the last change to be written.
  await AppStore.dispatch({type: 'FETCH_MANY_MOVIES', payload: {movies: [movie]}});
  // Ada's movie is still waiting to be written when Ben signs in. It must not end up under his
  // name, so his movies are expected to be null below.
  await AppStore.dispatch({type: 'SIGNED_IN', payload: {token: 'b', user: ben}});
  writeNow();
  await AppStore.dispatch({type: 'FETCH_USER', payload: {memberId: 22, member: ben}});
  writeNow();
  expect(AppStorage.userInfos.get()).toEqual(ben);
  expect([AppStorage.friendsList.get(), AppStorage.movies.get()]).toEqual([{}, null]);
});

test('a list of yesterday stays one of yesterday when a show leaves it', async () => {
  await signIn(ada, 'a');
  const shows = [show(1), show(2)];
  // A time without a zone is read as local time, and noon is far from any change of date.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2026-03-09T12:00:00'));
  await AppStore.dispatch({type: 'FETCH_DISCOVER_SHOWS_PLATFORMS', payload: {shows}});
  writeNow();
  clock.mockReturnValue(Date.parse('2026-03-10T12:00:00'));
  // The show leaves the list a day later. Saving the shorter list must not stamp it with the new
  // day, or an old list would pass for a fresh one.
  await AppStore.dispatch({type: 'SHOW_CHANGED', payload: {showId: 1, user: {archived: false}}});
  writeNow();
  // The real clock returns before the expectations, so a failure doesn't leave later tests in the
  // past.
  clock.mockRestore();
  expect(pluckIds(AppStorage.discoverShows.get() as Show[])).toEqual([2]);
  expect(AppStorage.discoverShowsOf.get()).toContain('2026-03-09');
});

test('logging out empties the store', async () => {
  await signIn(ada, 'a');
  await AppStore.dispatch({type: 'SAVE_MEMBER_FAVORITE_SHOWS', payload: {userId: 11, shows: [show(1)]}});
  await AppStore.dispatch({type: 'FETCH_MANY_SHOWS', payload: {showIds: [1], shows: [show(1)]}});
  await leave();
  const initial = rootReducer(undefined, {type: 'USER_LOGOUT'});
  // Apart from logoutEvent, the user slice is back at its initial values too, the token included.
  expect(AppStore.getState()).toEqual({...initial, user: {...initial.user, logoutEvent: true}});
});

test('who signs in finds nothing of the member before them, and what they picked as a visitor', async () => {
  await signIn(ada, 'a');
  await AppStore.dispatch({type: 'FETCH_MANY_SHOWS', payload: {showIds: [1], shows: [show(1)]}});
  await AppStore.dispatch({type: 'WELCOME_ADD_SHOW', payload: show(1)});
  await AppStore.dispatch({type: 'SIGNED_IN', payload: {token: 'b', user: ben}});
  const {welcome, ...initial} = rootReducer(undefined, {type: ''});
  const {accounts, user, filters} = AppStore.getState();
  // accounts, user and filters are compared with themselves, and me only has to be set. The rest
  // must equal a fresh state, including welcome, so Ada's pick of show 1 is gone.
  expect(AppStore.getState()).toEqual({...initial, welcome, accounts, user, filters, me: expect.anything()});

  await leave();
  // This pick is made while nobody is signed in, so the next sign-in takes it over instead of
  // dropping it.
  await AppStore.dispatch({type: 'WELCOME_ADD_SHOW', payload: show(1)});
  await AppStore.dispatch({type: 'SIGNED_IN', payload: {token: 'b', user: ben}});
  expect(pluckIds(AppStore.getState().welcome.shows)).toEqual([1]);
});

describe('what the store keeps between runs', () => {
  const initial = rootReducer(undefined, {type: ''});
  // Puts an entry where the store keeps its own and reads it back. A string is stored as it is,
  // which allows broken JSON.
  const kept = (entry: unknown) => {
    keyValue.set('persist:root', typeof entry === 'string' ? entry : JSON.stringify(entry));
    return restore(initial);
  };
  // With another version stored, restore() would take the start for the first after an update and
  // bring back only the dialogs seen.
  beforeEach(() => AppStorage.lastVersionStored.set(DeviceConfig.getVersion()));

  test('the oldest format can be read', () => {
    // Each slice is a JSON text of its own inside the entry, so one that can't be used costs only
    // itself. An object instead of a list, a text cut short and a list of nothing but null fall
    // back to the initial values. Of the notifications, only {id: 5} is usable. The token isn't
    // taken from here.
    const state = kept({
      visited: '{"SocioDemo":true}',
      memberFavorites: '{"memberFavoriteShows":{"11":[{"id":1,"title":"Show 1"}]}}',
      homeTop: '{"shows":[]}',
      homeBlocks: 'half an ent',
      homePopular: '[null]',
      membersNotifications: '{"11":[null,{"id":5},"odd"],"22":"odd"}',
      user: '{"token":"stale"}',
      _persist: '{"version":-1,"rehydrated":true}',
    });
    expect(state).toEqual({
      ...initial,
      visited: {RatingEpisodes: false, SocioDemo: true},
      memberFavorites: {latest: [], memberFavoriteShows: {11: [show(1)]}, memberFavoriteMovies: {}},
      membersNotifications: {11: [{id: 5}]},
    });
    // When the entry itself can't be parsed, everything starts from the initial state.
    expect(kept('{"visited":')).toEqual(initial);
  });

  test.each(['', '_7'])(
    'from a backup of a member who had the suffix "%s", only the dialogs seen are restored',
    suffix => {
      clearStorage();
      // Clearing removed the version too. It is set again so that the stored member, and not an
      // update, is what keeps homeTop out.
      AppStorage.lastVersionStored.set(DeviceConfig.getVersion());
      AppStorage.userInfos.set({id: 7, login: 'ben'}, suffix);
      const state = kept({visited: '{"SocioDemo":true}', homeTop: '[{"id":1}]'});
      expect(state).toEqual({...initial, visited: {...initial.visited, SocioDemo: true}});
    },
  );

  test('after an update, only the dialogs seen are restored', () => {
    // homeTop is readable here, so only the differing version can be the reason that it is
    // dropped.
    AppStorage.lastVersionStored.set('0.9.0');
    const state = kept({visited: '{"SocioDemo":true}', homeTop: '[{"id":1}]'});
    expect(state).toEqual({...initial, visited: {...initial.visited, SocioDemo: true}});
  });

  test('an emptied cache stays empty, but for the dialogs seen', async () => {
    await signIn(ada, 'a');
    await AppStore.dispatch({type: 'FETCH_HOME_TOP', payload: {shows: [show(1)]}});
    await AppStore.dispatch({type: 'VISITED_MODAL', payload: {modal: 'SocioDemo'}});
    AppStorage.agenda.set({days: [1]});
    await chooseTab('FILTER_TAB_FEED');
    await emptyCache();
    // A further change makes the store save again after the emptying. That must not bring back the
    // shows fetched before it.
    await AppStore.dispatch({type: 'VISITED_MODAL', payload: {modal: 'RatingEpisodes'}});
    writeNow();

    expect(restore(initial)).toEqual({...initial, visited: {SocioDemo: true, RatingEpisodes: true}});
    expect(AppStorage.agenda.get()).toEqual({});
    // Settings are no cache: the tab chosen before the emptying is still there.
    expect(AppStorage.filters.get()?.profile?.FILTER_TAB_ORDER).toBe('FILTER_TAB_FEED');
  });

  test('a movie to watch keeps what the member makes of it', async () => {
    await signIn(ada, 'a');
    const movies = [{...movie, user: {in_account: true, status: 0 as const}}];
    const page = {memberId: 11, state: 0 as const, released: 1, limit: 15, movies};
    await AppStore.dispatch({type: 'FETCH_MEMBER_MOVIES', payload: page});
    writeNow();
    const user = {favorited: true, tags: 'boats'};
    // The list was saved before this change and its ids stay the same, so saving has to notice
    // that the movie's record is a new one.
    await AppStore.dispatch({type: 'MOVIE_CHANGED', payload: {movieId: 1, user}});
    writeNow();
    const {moviesToWatch, movies: kept} = restore(initial);
    expect([moviesToWatch.ids, kept[1]?.user]).toEqual([[1], expect.objectContaining(user)]);
  });

  test('the latest ten profiles are kept, with a row of posters each', async () => {
    const shows = Array.from({length: 40}, (_, index) => show(index + 1));
    // Thirty profiles with 40 shows each go in. Those of 21 to 30, the last ones saved, come out,
    // cut to 12 shows.
    for (let userId = 1; userId <= 30; userId++) {
      await AppStore.dispatch({type: 'SAVE_MEMBER_FAVORITE_SHOWS', payload: {userId, shows}});
    }
    writeNow();
    const kept = Object.entries(restore(initial).memberFavorites.memberFavoriteShows);
    // Object.entries gives integer keys in ascending order, so this shows which profiles are kept,
    // not the order they were saved in.
    expect(kept.map(([id]) => Number(id))).toEqual([21, 22, 23, 24, 25, 26, 27, 28, 29, 30]);
    expect(new Set(kept.map(([, {length}]) => length))).toEqual(new Set([12]));
  });
});

test('what was a favourite leaves the row, and a profile’s few movies leave the list to watch alone', async () => {
  await signIn(ada, 'a');
  const save = (ids: number[]) =>
    AppStore.dispatch({type: 'SAVE_MEMBER_FAVORITE_SHOWS', payload: {userId: 11, shows: ids.map(show)}});
  await save([1, 2, 3]);
  // The new answer replaces the row instead of being merged into it: 2 is gone, and 4 comes first
  // as in the answer.
  await save([4, 1, 3]);
  expect(pluckIds(AppStore.getState().memberFavorites.memberFavoriteShows[11])).toEqual([4, 1, 3]);

  // The two requests differ only in their limit: 15 for a page of the list to watch, 4 for the few
  // movies on a profile.
  const fetched = (limit: number) => ({
    type: 'FETCH_MEMBER_MOVIES' as const,
    payload: {
      memberId: 11,
      state: 0 as const,
      released: 1,
      limit,
      total: 20,
      movies: Array.from({length: limit}, (_, id) => ({id: id + 1, title: ''})),
    },
  });
  await AppStore.dispatch(fetched(15));
  await AppStore.dispatch(fetched(4));
  expect(AppStore.getState().moviesToWatch.ids).toHaveLength(15);
});

test('the counters of what was watched and what is left follow each change, and never fall below zero', async () => {
  const stats = {episodes: 9, episodes_to_watch: 3, movies: 4, movies_to_watch: 1};
  await signIn({...ada, stats}, 'a');
  // The values come in the order of the keys in stats: episodes, episodes to watch, movies, movies
  // to watch.
  const counted = () => Object.values(getUser(AppStore.getState())?.stats ?? {});
  const change = (counters: MemberCounters) =>
    AppStore.dispatch({type: 'MOVIE_CHANGED', payload: {movieId: 1, user: {}, counters}});
  // 9 + 1 = 10 and 3 - 1 = 2. The record has no count of friends, so that change adds no fifth
  // value.
  await change({episodes: 1, episodes_to_watch: -1, friends: 1});
  expect(counted()).toEqual([10, 2, 4, 1]);
  // 2 - 3 would be -1 and is held at 0, while the movies go from 4 to 5 and from 1 to 0.
  await change({episodes_to_watch: -3, movies: 1, movies_to_watch: -1});
  expect(counted()).toEqual([10, 0, 5, 0]);
});

test('stored settings override the defaults, under their old names', async () => {
  await AppStore.dispatch({type: 'SIGNED_IN', payload: {token: 'a', user: ada}});
  // Two settings have their old short names, and FILTER_SHOW_GONE is one that the app doesn't
  // know.
  keyValue.set(
    '@TL_FILTER',
    '{"profile":{"spoiler":false,"notifications_ID":7},"shows":{"FILTER_SHOW_GONE":1}}',
  );
  await emptyCache(); // as the first start after an update does
  // The selected tab is moved away from 0 to show that FILTER_INIT puts it back.
  await AppStore.dispatch({type: 'FILTER_SEARCH_SELECTED_TAB', payload: {selectedTab: 2}});
  await AppStore.dispatch({type: 'FILTER_INIT', payload: AppStorage.filters.get()});
  const {profile, shows, initialized, selectedTab} = AppStore.getState().filters;
  expect([initialized, selectedTab, shows.FILTER_SHOW_CURRENT]).toEqual([true, 0, true]);
  expect(profile).toMatchObject({
    FILTER_PROFILE_OPTION_SPOILER: false,
    FILTER_PROFILE_OPTION_PUSH_NOTIF_ID: 7,
    FILTER_PROFILE_OPTION_PUSH: true,
  });

  // Turning off notifications turns off pushes. The badge has its own setting.
  const end = (type: string) =>
    AppStore.dispatch({
      type: 'PUSH_ENDED',
      payload: {subscription: {type}},
    });
  await end('unread');
  expect(AppStore.getState().filters.profile.FILTER_PROFILE_OPTION_PUSH).toBe(true);
  await end('notifications');
  // Saving uses the old names again where a setting has one, drops the id of the ended
  // subscription and keeps the unknown setting.
  expect(JSON.parse(keyValue.get('@TL_FILTER') ?? '')).toMatchObject({
    profile: {
      spoiler: false,
      notifications: false,
      notifications_ID: null,
      FILTER_PROFILE_OPTION_PUSH: false,
    },
    shows: {FILTER_SHOW_GONE: 1},
  });
});
