import {slice} from '../slice';

/** What the tab "To watch" shows. */
interface ToWatchTabState {
  /** 0 episodes, 1 movies. */
  selectedTab: number;
}

export interface ToWatchTabActions {
  EPISODES_LIST_SELECTED_TAB: {selectedTab: number};
}

export const toWatchTab = slice<ToWatchTabState>(
  {selectedTab: 0},
  {EPISODES_LIST_SELECTED_TAB: (_, {selectedTab}) => ({selectedTab})},
);
