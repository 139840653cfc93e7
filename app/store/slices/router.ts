import {slice} from '../slice';

/** The tabs, by the name of their first page. */
export type Tab = 'HomePage' | 'AgendaPage' | 'EpisodesListPage' | 'FeedPage' | 'ProfilePage';

export interface RouterActions {
  /** A tab was pressed, the open one too. */
  UPDATE_CURRENT_TAB: {tab: Tab; playerProps?: {playing?: boolean}};
}

export const router = slice<{currentTab: Tab}>(
  {currentTab: 'HomePage'},
  {UPDATE_CURRENT_TAB: (_, {tab}) => ({currentTab: tab})},
);
