import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';
import {useEnterActive, useEnterBackground} from '#/app/services/appState';
import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useOnAction} from '#/app/store/onAction';
import {fetchEpisodesToSee, getEpisodesOrder, recallUnratedEpisodes} from '#/app/store/reloads';
import {getPicked, orderOf} from '#/app/store/slices/episodesToWatch';
import type {ShowToWatch} from '#/sdk/shows/types';
import {useIsQuiet} from '../../questions/useIsQuiet';
import {ratings} from '../../ratings';
import {markManyAsWatched} from '../../shows/marking';
import {type ToWatch, useToWatchPages} from '../useToWatchPages';

/** After marks, in milliseconds, the list has come to rest again. */
const REST = 1750;

const getList = () => AppStore.getState().episodesToWatch;

export const episodes: ToWatch = {
  getList: state => state.episodesToWatch,
  getOrder: state => orderOf(getEpisodesOrder(state)).order,
  read: fetchEpisodesToSee,
  underWay: new Set(),
};

/** Loads the list of episodes to watch while its screen is mounted. The list itself is in the store. */
export function useEpisodesToWatch() {
  const navigation = useNavigation();
  const isQuiet = useIsQuiet();
  /** Some episodes are marked as new, until the member leaves the tab. */
  const hasNews = useRef(false);
  const pages = useToWatchPages(episodes);

  /** What came out while the app was away is new. */
  function recallTime() {
    const date = AppStorage.episodesListLastDateCheck.get();
    if (date) void AppStore.dispatch({type: 'LAST_EPISODES_REFRESH_DATE', payload: {date}});
  }
  const begin = useEffectEvent(recallTime);
  useEffect(() => begin(), []);
  useEnterActive(() => {
    recallTime();
    void pages.refresh();
  });
  useEnterBackground(() => {
    // An earlier time is kept until the list was read for it.
    if (!AppStorage.episodesListLastDateCheck.get()) {
      AppStorage.episodesListLastDateCheck.set(Math.floor(Date.now() / 1000));
    }
  });
  useOnAction('UPDATE_CURRENT_TAB', ({tab}, {router}) => {
    if (!hasNews.current || router.currentTab !== 'EpisodesListPage' || tab === router.currentTab) return;
    hasNews.current = false;
    void AppStore.dispatch({type: 'NEW_EPISODES_SEEN', payload: undefined});
    void pages.refresh();
  });

  useOnAction('FETCH_EPISODES_LIST', ({since, page, shows}) => {
    if (since) {
      hasNews.current = true;
      AppStorage.episodesListLastDateCheck.remove();
    }
    if (page === 1) void recallUnratedEpisodes();
    if (navigation.isFocused()) reportShown(shows);
  });

  /** Marks the picked episodes. */
  async function markPicked() {
    if (!(await markManyAsWatched(getPicked(AppStore.getState())))) return;
    setTimeout(() => ratings.askAboutJustMarked(isQuiet), REST);
  }

  return {...pages, markPicked};
}

/** Tells the service which shows were displayed. */
function reportShown(shows: readonly ShowToWatch[]) {
  const isSingle = getList().perShow === 1;
  const shown = shows.flatMap(({unseen}) => (isSingle ? unseen.slice(-1) : unseen));
  if (shown.length === 0) return;
  void handle('shows').doAddShowReach({
    id: shown.map(({show}) => show.id).join(','),
    source: 'list',
    source_id: shown.map(({id}) => id).join(','),
  });
}
