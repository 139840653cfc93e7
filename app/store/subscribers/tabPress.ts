import {AnalyticsService} from '#/app/services/analytics';
import {AppStateTracker} from '#/app/services/appState';
import {onAction} from '../onAction';
import type {Tab} from '../slices/router';
import {SoundEffects} from './soundEffects';

const views: Record<Tab, string> = {
  HomePage: 'viewed home page',
  AgendaPage: 'viewed agenda page',
  EpisodesListPage: 'viewed episodes list page',
  FeedPage: 'viewed feed page',
  ProfilePage: 'viewed profile page',
};

/** Counts the page views at each press of a tab, including the open one, on which the elevator may play. */
export const subscribeToTabPresses = () =>
  onAction('UPDATE_CURRENT_TAB', ({tab, playerProps}, {router}) => {
    AppStateTracker.setPage(tab);
    AnalyticsService.trackView(tab, tab, {event: views[tab], params: {}});
    if (tab === router.currentTab && !playerProps?.playing) void SoundEffects.playElevator();
  });
