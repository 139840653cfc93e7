import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {AppStateTracker, useEnterActive} from '#/app/services/appState';
import {useEvent} from '#/app/services/events';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useOnAction} from '#/app/store/onAction';
import {usePages} from '#/app/store/usePages';
import {getFeedTimeline} from '#/sdk/timelines/selectors';
import {isWritingTo} from '../comments/drafts';
import {fetchFeedTimeline} from './pages';

/**
 * The ids of the feed's events: at first those of the last run, and then what the service has. `toTop` shows what is
 * new there.
 */
export function useFeed(toTop: () => void) {
  const [ids, setIds] = useState(() => AppStore.getState().timelinesFeed);
  const [page, setPage] = useState(0);
  const [isComplete, setIsComplete] = useState(false);
  const pages = usePages({
    ask: isFirst => fetchFeedTimeline(isFirst ? 1 : page + 1),
    take(added, isFirst) {
      setIds(AppStore.getState().timelinesFeed);
      setPage(isFirst ? 1 : page + 1);
      setIsComplete(added.length === 0);
      if (added.length > 0) reportReach();
    },
    hasMore: () => !isComplete,
  });

  // Marks come one after another: one reload is under way, and at most one waits for its end.
  const underWay = useRef<Promise<void>>(undefined);
  const isWanted = useRef(false);
  async function reloadAll() {
    while (isWanted.current) {
      isWanted.current = false;
      await pages.refresh();
    }
    underWay.current = undefined;
  }
  async function reload() {
    isWanted.current = true;
    if (!underWay.current) underWay.current = reloadAll();
    await underWay.current;
  }
  const begin = useEffectEvent(reload);
  useEffect(() => void begin(), []);

  /** Readers and writers stay with an event, and see what is new when they touch the tab next. */
  const isLate = useRef(false);
  async function renew() {
    isLate.current = isWritingTo('event');
    if (isLate.current) return;
    toTop();
    await reload();
  }
  useEvent('refreshFeedEvent', () => {
    // Then the member has marked something on a page over the feed.
    if (AppStore.getState().router.currentTab === 'FeedPage') isLate.current = true;
    else void renew();
  });
  useOnAction('UPDATE_CURRENT_TAB', ({tab}) => {
    if (isLate.current && tab === 'FeedPage') void renew();
  });
  useEnterActive(() => {
    if (AppStateTracker.wasAwayLong()) void renew();
  });

  return {
    ids,
    /** The service has answered, if only that there is nothing. */
    isLoaded: page > 0,
    load: {state: pages.state, again: pages.again},
    onRefresh: reload,
    onEndReached: isComplete ? undefined : pages.next,
  };
}

/** The service counts how many members a show reaches. */
function reportReach() {
  const events = getFeedTimeline(AppStore.getState()) ?? [];
  const showIds = events.flatMap(({type, ref_id, data}) => {
    if (type === 'add_serie') return ref_id;
    return type === 'comment' && data.type === 'show' ? (data.id ?? []) : [];
  });
  const id = showIds.join(',');
  void handle('shows').doAddShowReach({id, source: 'timeline', source_id: id});
}
