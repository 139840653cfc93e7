/*
 * Lets the member choose the launch tab from a fixed list, with the current choice read from the
 * store and a new one tracked and then dispatched to it.
 */
import {getString, type TranslationKey} from '#/app/i18n';
import {AnalyticsService} from '#/app/services/analytics';
import type {FilterSections} from '#/app/services/storage/filters';
import {AppStore, useSelector} from '#/app/store';
import {ChoicePage} from './ChoicePage';

type Tab = FilterSections['profile']['FILTER_TAB_ORDER'];

/**
 * The Record type makes the compiler demand a name for every tab. The order of the keys is that of
 * the choices on the page.
 */
const tabs: Record<Tab, TranslationKey> = {
  FILTER_TAB_HOME: 'Settings.tab.home',
  FILTER_TAB_AGENDA: 'Settings.tab.agenda',
  FILTER_TAB_EPISODES: 'Settings.tab.list',
  FILTER_TAB_FEED: 'Settings.tab.feed',
  FILTER_TAB_PROFILE: 'Settings.tab.profile',
};

/**
 * A value without an entry here is named like the home tab.
 */
export const nameOfLaunchTab = (tab: Tab) => getString(tabs[tab] ?? 'Settings.tab.home');

/** The tab that the app opens on. */
export const FilterTabOrderPage = () => (
  <ChoicePage
    title={getString('Settings.launchTab.title')}
    choices={(Object.keys(tabs) as Tab[]).map(tab => [tab, getString(tabs[tab])] as const)}
    chosen={useSelector(({filters}) => filters.profile.FILTER_TAB_ORDER)}
    onChoose={tab => {
      // Only the last part is tracked: FILTER_TAB_HOME becomes "HOME".
      AnalyticsService.trackEvent('launch_tab_selected', tab.split('_').at(-1) ?? '');
      void AppStore.dispatch({type: 'FILTER_TAB_ORDER', payload: tab});
    }}
  />
);
