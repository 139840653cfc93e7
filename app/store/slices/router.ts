import {slice} from '../slice';

/** The tabs, by the name of their first page. */
export type Tab =
  'HomePage' | 'AgendaPage' | 'EpisodesListPage' | 'FeedPage' | 'ProfilePage' | 'SearchPage' | 'DiscoverPage';

interface RouterState {
  currentTab: Tab;
  isTabBarShown: boolean;
  /** How often in a row the open tab was pressed: its list scrolls to the top each time this grows. */
  scrollCounter: number;
  scrollToTop: boolean;
}

export interface RouterActions {
  /** A tab was pressed, the open one too. */
  UPDATE_CURRENT_TAB: {tab: Tab; playerProps?: {playing?: boolean}};
  TOGGLE_TAB_BAR: {toggle: boolean};
}

export const router = slice<RouterState>(
  {currentTab: 'HomePage', isTabBarShown: true, scrollCounter: 0, scrollToTop: false},
  {
    UPDATE_CURRENT_TAB: (state, {tab}) => {
      const isOpen = tab === state.currentTab;
      return {
        ...state,
        currentTab: tab,
        scrollToTop: isOpen,
        scrollCounter: isOpen ? state.scrollCounter + 1 : 0,
      };
    },
    TOGGLE_TAB_BAR: (state, {toggle}) => ({...state, isTabBarShown: toggle}),
  },
);
