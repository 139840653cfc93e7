import {useDeferredValue, useEffect, useState} from 'react';
import {createSelector} from 'reselect';
import {readDate} from '#/app/i18n/dates';
import {AppStorage} from '#/app/services/storage';
import {useSelector} from '#/app/store';
import {getUnreadNotificationsCount} from '#/app/store/selectors/notifications';
import {getBlogPosts} from '#/sdk/blog/selectors';
import {getUser} from '#/sdk/members/selectors';
import {getFeedTimeline} from '#/sdk/timelines/selectors';
import type {TabName} from '../screens';

/** What is new since the member last opened a tab: a number or a dot. */
export interface News {
  count?: number;
  hasDot?: boolean;
}

const getNewestPost = createSelector([getBlogPosts], posts =>
  posts.reduce((newest, {date}) => Math.max(newest, Date.parse(date) || 0), 0),
);
const getNewestEvent = createSelector([getFeedTimeline], events => {
  const date = events?.[0]?.date;
  return (date && readDate(date).valueOf()) || 0;
});

/** Whether something has come since the tab was last open. The first answer after a start doesn't count. */
function useDot(newest: number, isOpen: boolean): boolean {
  const [known, setKnown] = useState(newest);
  if (newest !== known && (isOpen || known === 0)) setKnown(newest);
  return !isOpen && known > 0 && newest - known > 1000;
}

/** The episodes that came since the last visit. The device remembers how many there were. */
function useNewEpisodes(isOpen: boolean): number {
  // After a tick, the row comes first.
  const count = useDeferredValue(useSelector(state => Number(getUser(state)?.stats?.episodes_to_watch ?? 0)));
  const [known, setKnown] = useState(() => AppStorage.newEpisodesCount.get());
  if (isOpen && known !== count) setKnown(count);
  useEffect(() => {
    if (isOpen) AppStorage.newEpisodesCount.set(count);
  }, [isOpen, count]);
  const added = count - known;
  return !isOpen && known > 0 && added > 0 && added < 100 ? added : 0;
}

/** What is new in each tab, for whoever is signed in. */
export function useNews(open: TabName): Partial<Record<TabName, News>> {
  const unread = useSelector(getUnreadNotificationsCount);
  const hasNewPost = useDot(useSelector(getNewestPost), open === 'home');
  const hasNewEvent = useDot(useSelector(getNewestEvent), open === 'feed');
  const newEpisodes = useNewEpisodes(open === 'toWatch');
  return {
    home: {count: unread, hasDot: hasNewPost},
    toWatch: {count: newEpisodes},
    feed: {hasDot: hasNewEvent},
  };
}
