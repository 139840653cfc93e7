import {events} from '#/app/services/events';
import {AppStorage} from '#/app/services/storage';
import {isOverdue} from '#/sdk/core/outbox';
import {getCounters} from '#/sdk/members/selectors';
import {getChangedShows} from '#/sdk/shows/selectors';
import {AppStore} from '..';
import {handle} from '../handle';
import {onAction} from '../onAction';
import type {Payloads} from '../payloads';
import {reloadNotifications, updateUserInfos} from '../reloads';
import {getUnreadNotificationsCount} from '../selectors/notifications';
import {isKnownToRows, isShort} from '../slices/episodesToWatch';
import type {Tab} from '../slices/router';

/** Debounces: the reload runs once, at the latest time that was asked for, by a clock that nobody sets. */
function merging(reload: () => void) {
  let due = 0;
  let timer: ReturnType<typeof setTimeout>;
  const run = () => {
    due = 0;
    reload();
  };
  return (delay: number) => {
    due = Math.max(due, performance.now() + delay);
    clearTimeout(timer);
    timer = setTimeout(run, due - performance.now());
  };
}

const reloadMember = merging(() => void updateUserInfos());
const reloadFeed = merging(() => events.emit('refreshFeedEvent'));
const reloadToWatch = merging(() => events.emit('refreshEpisodesListEvent'));

/** Nothing to reload for visitors and during the onboarding. */
function isAtHome() {
  const {token, onboardingStarted, onboardingCompleted} = AppStore.getState().user;
  return Boolean(token) && (onboardingCompleted || !onboardingStarted);
}

/** Shows whose page was opened: nobody sees how the others are read again. */
const marked = new Set<number>();
/** Answers may have come that didn't know of a mark, though the service had it by then. */
let areMarksLost = false;
const reloadShows = merging(() => {
  const ids = [...marked].filter(showId => AppStore.getState().showsSeasons[showId]);
  marked.clear();
  for (const showId of ids) {
    void handle('shows').doFetchShow({showId});
    void handle('shows').doFetchShowSeasons({showId});
    if (areMarksLost) void handle('shows').doFetchShowEpisodes({showId});
  }
  areMarksLost = false;
});

/** What follows a change, once the service has taken or refused it: no screen reads or counts anything again. */
function reloadAfter({change: {now}, isTaken}: Payloads['CHANGE_ENDED']) {
  const kept = AppStorage.unratedEpisodes.get();
  if (kept && now && now.type !== 'MEMBER_CHANGED' && now.type !== 'MOVIE_CHANGED') {
    AppStorage.unratedEpisodes.set({...kept, day: ''});
  }
  if (!now || !isAtHome()) return;
  const {type, payload} = now;
  if (type === 'MEMBER_CHANGED' && payload.changes?.in_account !== undefined) reloadMember(2000);
  const counters = getCounters(now);
  if (!counters) return;
  reloadFeed(300);
  reloadMember(2000);
  const state = AppStore.getState();
  areMarksLost ||= isOverdue();
  for (const showId of getChangedShows(state, now)) marked.add(showId);
  reloadShows(750);
  const isMore =
    type === 'MOVIE_CHANGED'
      ? payload.user.status === 0
      : !isKnownToRows(state, now) || Number(counters.episodes_to_watch) > 0 || isShort(state);
  if (isMore || !isTaken || areMarksLost) reloadToWatch(750);
}

/** What is reloaded when a tab is opened from another. */
const arrivals: {[T in Tab]?: () => void} = {
  HomePage() {
    if (getUnreadNotificationsCount(AppStore.getState()) === 0) void reloadNotifications(50);
  },
  EpisodesListPage() {
    events.emit('refreshEpisodesListEvent');
    // With the number over the list.
    reloadMember(1000);
  },
  ProfilePage: () => reloadMember(1000),
};

/** Reloads lists and counters after changes, and when a tab is opened. */
export function RefreshSubscriber() {
  onAction('CHANGE_ENDED', reloadAfter);

  onAction('UPDATE_CURRENT_TAB', ({tab}, {router}) => {
    if (tab === router.currentTab) return;
    if (isAtHome()) arrivals[tab]?.();
  });
}
