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
    SUBSCRIBE_PLATFORMS_SERVICE: state => ({...state, discoverLoaded: false}),
    UNSUBSCRIBE_PLATFORMS_SERVICE: state => ({...state, discoverLoaded: false}),
    DISABLE_TUTORIAL: (state, {tutorialDisabled}) => ({...state, tutorialDisabled}),
  },
);
