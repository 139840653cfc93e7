import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';
import {showToast} from '#/app/components/ui/toast';
import {useEnterActive, useEnterBackground} from '#/app/services/appState';
import {ConnectivityMonitor} from '#/app/services/connectivity';
import {useEvent} from '#/app/services/events';
import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useOnAction} from '#/app/store/onAction';
import {fetchEpisodesToSee} from '#/app/store/reloads';
import {getPicked, getShowLeft, type PerShow} from '#/app/store/slices/episodesToWatch';
import {usePages} from '#/app/store/usePages';
import {ratings} from '../../ratings';
import {countEpisodesDown, markManyAsWatched} from '../../shows/marking';
import {keepList} from './kept';

type Answer = NonNullable<Awaited<ReturnType<typeof fetchEpisodesToSee>>>['payload'];

/** How long after a mark, in milliseconds. */
const RESTS_FOR = 750;

const getList = () => AppStore.getState().episodesToWatch;

/** Loads the list of episodes to watch while its screen is mounted. The list itself is in the store. */
export function useEpisodesToWatch({onBegin}: {onBegin: () => void}) {
  /** Some episodes are marked as new, until the member leaves the tab. */
  const hasNews = useRef(false);
  const closeSpinner = useRef(() => {});
  const navigation = useNavigation();

  const pages = usePages<Answer>({
    async ask(isFirst) {
      if (isFirst) {
        onBegin();
        void AppStore.dispatch({type: 'PICKS_TO_WATCH_DROPPED'});
      }
      const page = isFirst ? 1 : getList().page + 1;
      const answer = await fetchEpisodesToSee({page});
      if (isFirst) closeSpinner.current();
      return answer?.payload;
    },
    take(answer, isFirst) {
      takeIn(answer);
      if (!isFirst || !AppStore.getState().episodesList.lastRefreshDate) return;
      hasNews.current = true;
      AppStorage.removeEpisodesListLastDateCheck();
      void AppStore.dispatch({type: 'LAST_EPISODES_REFRESH_DATE', payload: {date: null}});
    },
    hasMore: () => !getList().isComplete,
  });

  /** What came out while the app was away is new. */
  function comeBack() {
    const date = AppStorage.getEpisodesListLastDateCheck();
    if (date) void AppStore.dispatch({type: 'LAST_EPISODES_REFRESH_DATE', payload: {date}});
    void pages.refresh();
  }
  useEnterActive(comeBack);
  useEnterBackground(() => {
    keepList();
    // An earlier time is kept until a list was loaded for it.
    if (!AppStorage.getEpisodesListLastDateCheck()) {
      AppStorage.setEpisodesListLastDateCheck(Math.floor(Date.now() / 1000));
    }
  });

  const begin = useEffectEvent(comeBack);
  useEffect(() => {
    // Only a slow answer lets it be seen.
    closeSpinner.current = showToast({type: 'spinner', delay: 500, duration: 2000});
    begin();
    return () => closeSpinner.current();
  }, []);

  useEvent('refreshEpisodesListEvent', () => pages.refreshSoon());
  /** The spinner goes when the list has come. */
  function reloadVisibly(wait?: number) {
    closeSpinner.current = showToast({type: 'spinner'});
    pages.refreshSoon(wait);
  }
  /** Reloads after a pause, since rows that move under the finger would get the wrong tick. */
  function reloadAfterMark() {
    if (!ConnectivityMonitor.isOffline()) reloadVisibly(RESTS_FOR);
  }
  function seeWhatFollows() {
    // Other screens trigger the reload themselves.
    if (!navigation.isFocused()) return;
    const state = AppStore.getState();
    if (getList().showIds?.some(id => getShowLeft(state, id)?.isWatched)) reloadAfterMark();
  }
  useOnAction('EPISODES_CHANGED', seeWhatFollows);
  function reloadInOrder() {
    pages.outdate();
    reloadVisibly();
  }
  useOnAction('FILTER_EPISODES_ORDER', reloadInOrder);
  useOnAction('FILTER_EPISODES_LIMIT', reloadInOrder);
  // Other screens ask for the list too, and may find what this one has missed.
  useOnAction('FETCH_EPISODES_LIST', ({shows}) => {
    if (shows.length > 0 && !getList().showIds?.length && pages.getState() !== 'loading') pages.refreshSoon();
  });
  useOnAction('UPDATE_CURRENT_TAB', ({tab}, {router}) => {
    if (router.currentTab !== 'EpisodesListPage' || tab === router.currentTab) return;
    if (hasNews.current) void pages.refresh();
    hasNews.current = false;
  });

  /** Marks the picked episodes. */
  async function markPicked() {
    const picked = getPicked(AppStore.getState());
    const isMarked = await markManyAsWatched(picked);
    if (!isMarked) return;
    void countEpisodesDown(picked.length);
    reloadAfterMark();
    setTimeout(() => ratings?.loadJustMarkedEpisodes(), RESTS_FOR + 1000);
  }

  return {...pages, markPicked};
}

const perShowOf = (limit: unknown): PerShow => (limit === 3 || limit === 5 ? limit : 1);

function takeIn({shows, total, limit, page = 1}: Answer) {
  const perShow = perShowOf(limit);
  void AppStore.dispatch({type: 'EPISODES_TO_WATCH_LOADED', payload: {page, perShow, shows}});
  void AppStore.dispatch({type: 'UPDATE_TAB_COUNT', payload: {index: 0, count: total}});
  if (page === 1) keepList();
  if (ratings) void countUnrated();

  // Reports to the service which shows were displayed.
  const shown = shows.flatMap(({unseen}) => (perShow === 1 ? unseen.slice(-1) : unseen));
  if (shown.length === 0) return;
  void handle('shows').doAddShowReach({
    id: shown.map(({show}) => show.id).join(','),
    source: 'list',
    source_id: shown.map(({id}) => id).join(','),
  });
}

async function countUnrated() {
  const answer = await handle('shows').doFetchUnratedEpisodes({date: 'all', nbpp: 100, page: 1});
  if (!answer) return;
  const {episodes, total} = answer.payload;
  void AppStore.dispatch({
    type: 'UNRATED_EPISODES_COUNTED',
    payload: {total: episodes.length > 0 ? total : 0},
  });
}
