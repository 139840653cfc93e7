/*
 * Remembers which tab of the list of polls is selected, starting with tab 0.
 */
import {slice} from '../slice';

/** The list of polls. */
interface PollListState {
  selectedTab: number;
}

export interface PollListActions {
  POLL_LIST_SELECTED_TAB: {selectedTab: number};
}

export const pollList = slice<PollListState>(
  {selectedTab: 0},
  {POLL_LIST_SELECTED_TAB: (_, {selectedTab}) => ({selectedTab})},
);
