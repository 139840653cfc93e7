import {slice} from '../slice';

/** The to-watch tab. */
interface EpisodesListState {
  /** 0 episodes, 1 movies. */
  selectedTab: number;
  index0Count: number;
  index1Count: number;
  /** When the app last left the screen, in seconds: episodes that came out since are new. */
  lastRefreshDate: number | null;
}

export interface EpisodesListActions {
  EPISODES_LIST_SELECTED_TAB: {selectedTab: number};
  UPDATE_TAB_COUNT: {index: 0 | 1; count: number};
  LAST_EPISODES_REFRESH_DATE: {date: number | null};
}

export const episodesList = slice<EpisodesListState>(
  {selectedTab: 0, index0Count: 0, index1Count: 0, lastRefreshDate: null},
  {
    EPISODES_LIST_SELECTED_TAB: (held, {selectedTab}) => ({...held, selectedTab}),
    UPDATE_TAB_COUNT: (held, {index, count}) => (count > 0 ? {...held, [`index${index}Count`]: count} : held),
    LAST_EPISODES_REFRESH_DATE: (held, {date}) => ({...held, lastRefreshDate: date}),
  },
);
