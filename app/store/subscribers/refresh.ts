import {events} from '#/app/services/events';
import type {MovieState} from '#/sdk/movies/types';
import {AppStore} from '..';
import {onAction} from '../onAction';
import {reloadNotifications, updateUserInfos} from '../reloads';
import {getUnreadNotificationsCount} from '../selectors/notifications';
import type {Tab} from '../slices/router';

/** Debounces: the reload runs once, at the latest time that was asked for. */
function merging(reload: () => void) {
  let due = 0;
  let timer: ReturnType<typeof setTimeout>;
  const run = () => {
    due = 0;
    reload();
  };
  return (delay: number) => {
    due = Math.max(due, Date.now() + delay);
    clearTimeout(timer);
    timer = setTimeout(run, due - Date.now());
  };
}

const reloadMember = merging(() => void updateUserInfos());
const reloadToWatch = merging(() => events.emit('refreshEpisodesListEvent'));

/** Nothing to reload for visitors and during the onboarding. */
function isAtHome() {
  const {token, onboardingStarted, onboardingCompleted} = AppStore.getState().user;
  return Boolean(token) && (onboardingCompleted || !onboardingStarted);
}

function followShow(type: 'add' | 'remove' | 'archive' | 'unarchive') {
  return ({showId}: {showId: number}) => {
    if (!isAtHome()) return;
    events.emit('updateShowsListEvent', {type, showId});
    reloadToWatch(1000);
    reloadMember(2000);
  };
}

function followMovie({movieId, state}: {movieId: number; state?: MovieState}) {
  if (!isAtHome()) return;
  // Also when it is to be watched again.
  const isListed = state === 0 || state === 1;
  events.emit('updateMoviesListEvent', {type: isListed ? 'add' : 'remove', movieId});
  reloadMember(2000);
}

function followFriend() {
  if (isAtHome()) reloadMember(2000);
}

/** What is reloaded when a tab is opened from another. */
const arrivals: {[T in Tab]?: () => void} = {
  HomePage() {
    if (getUnreadNotificationsCount(AppStore.getState()) === 0) void reloadNotifications(50);
  },
  EpisodesListPage: () => events.emit('refreshEpisodesListEvent'),
  ProfilePage: () => reloadMember(1000),
};

/** Reloads lists and counters after changes, and when a tab is opened. */
export function RefreshSubscriber() {
  onAction('ADD_SHOW', followShow('add'));
  onAction('REMOVE_SHOW', followShow('remove'));
  onAction('ADD_SHOW_ARCHIVE', followShow('archive'));
  onAction('REMOVE_SHOW_ARCHIVE', followShow('unarchive'));

  onAction('ADD_MOVIE', followMovie);
  onAction('REMOVE_MOVIE', followMovie);

  onAction('ADD_FRIEND', followFriend);
  onAction('DELETE_FRIEND', followFriend);
  onAction('BLOCK_FRIEND', followFriend);
  onAction('UNBLOCK_FRIEND', followFriend);

  onAction('UPDATE_CURRENT_TAB', ({tab}, {router}) => {
    if (tab === router.currentTab) return;
    if (tab === 'HomePage' && AppStore.getState().blogPosts.length === 0) events.emit('refreshHomeEvent');
    if (isAtHome()) arrivals[tab]?.();
  });
}
