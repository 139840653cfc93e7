import {slice} from '../slice';

/** What the search remembers until the app ends. The text and its results are the screen's own. */
interface SearchState {
  /** What is popular and new has loaded. */
  discoverLoaded: boolean;
  /** The hint at the filters has been closed. */
  tutorialDisabled: boolean;
}

export interface SearchActions {
  ON_LOAD_DISCOVER: {discoverLoaded: boolean};
  DISABLE_TUTORIAL: {tutorialDisabled: boolean};
}

export const search = slice<SearchState>(
  {discoverLoaded: false, tutorialDisabled: false},
  {
    ON_LOAD_DISCOVER: (state, {discoverLoaded}) => ({...state, discoverLoaded}),
    // Each service of the member has a row there.
    CHANGE_ENDED: (state, {change: {now}}) =>
      now?.type === 'MEMBER_CHANGED' && now.payload.service ? {...state, discoverLoaded: false} : state,
    DISABLE_TUTORIAL: (state, {tutorialDisabled}) => ({...state, tutorialDisabled}),
  },
);
