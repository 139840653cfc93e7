/*
 * Holds which tab of the to-watch list is selected, beginning with the episodes.
 */
import {slice} from '../slice';

/** The to-watch tab. */
interface EpisodesListState {
  /** 0 episodes, 1 movies. */
  selectedTab: number;
}

export interface EpisodesListActions {
  EPISODES_LIST_SELECTED_TAB: {selectedTab: number};
}

export const episodesList = slice<EpisodesListState>(
  {selectedTab: 0},
  {EPISODES_LIST_SELECTED_TAB: (_, {selectedTab}) => ({selectedTab})},
);
