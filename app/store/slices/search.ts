import type {Movie} from '#/sdk/movies/types';
import type {Show} from '#/sdk/shows/types';
import {slice} from '../slice';

/** A document of the search engine, with the engine's fields, such as names in several languages. */
export type SearchHit = {id: number | string} & Record<string, unknown>;

interface Results {
  /** The engine's documents or, when the search was filtered, the service's records. */
  searchShows: (SearchHit | Show)[];
  searchMovies: (SearchHit | Movie)[];
  searchCasting: SearchHit[];
  searchArticles: SearchHit[];
}

/** The texts of the search fields, by the names of their actions, and the results of the main one. */
interface SearchState extends Results {
  SEARCH_ALL_QUERIES: string | null;
  SEARCH_SHOW_DISCOVER: string | null;
  SEARCH_MOVIE_LIST: string | null;
  SEARCH_FRIEND_LIST: string | null;
  /** The main field has the keyboard. */
  isFocus: boolean;
  searching: boolean;
  /** The options before the first search. */
  discoverLoaded: boolean;
  tutorialDisabled: boolean;
}

export interface SearchActions {
  SEARCH_ALL_QUERIES: string;
  SEARCH_SHOW_DISCOVER: string;
  SEARCH_MOVIE_LIST: string;
  SEARCH_FRIEND_LIST: string;
  ON_FOCUS: undefined;
  ON_BLUR: undefined;
  SEARCH_STARTED: {searching: boolean};
  SEARCH_FINISHED: {searching: boolean};
  SEARCH_ALL_RESULTS: {
    shows: Results['searchShows'];
    movies: Results['searchMovies'];
    casting: Results['searchCasting'];
    articles: Results['searchArticles'];
  };
  CLEAR_ALL_RESULTS: undefined;
  /** A search field was emptied or left. */
  CLEAR_INPUT: undefined;
  ON_LOAD_DISCOVER: {discoverLoaded: boolean};
  DISABLE_TUTORIAL: {tutorialDisabled: boolean};
}

const noResults: Results = {searchShows: [], searchMovies: [], searchCasting: [], searchArticles: []};

const initial: SearchState = {
  ...noResults,
  SEARCH_ALL_QUERIES: null,
  SEARCH_SHOW_DISCOVER: null,
  SEARCH_MOVIE_LIST: null,
  SEARCH_FRIEND_LIST: null,
  isFocus: false,
  searching: false,
  discoverLoaded: false,
  tutorialDisabled: false,
};

const setSearching = (held: SearchState, {searching}: {searching: boolean}) => ({...held, searching});

export const search = slice<SearchState>(initial, {
  SEARCH_ALL_QUERIES: (held, text) => ({...held, SEARCH_ALL_QUERIES: text}),
  SEARCH_SHOW_DISCOVER: (held, text) => ({...held, SEARCH_SHOW_DISCOVER: text}),
  SEARCH_MOVIE_LIST: (held, text) => ({...held, SEARCH_MOVIE_LIST: text}),
  SEARCH_FRIEND_LIST: (held, text) => ({...held, SEARCH_FRIEND_LIST: text}),
  ON_FOCUS: held => ({...held, isFocus: true}),
  ON_BLUR: held => ({...held, isFocus: false}),
  SEARCH_STARTED: setSearching,
  SEARCH_FINISHED: setSearching,
  SEARCH_ALL_RESULTS: (held, {shows, movies, casting, articles}) => ({
    ...held,
    searchShows: shows,
    searchMovies: movies,
    searchCasting: casting,
    searchArticles: articles,
  }),
  CLEAR_ALL_RESULTS: held => ({...held, ...noResults}),
  CLEAR_INPUT: ({isFocus, discoverLoaded, tutorialDisabled}) => ({
    ...initial,
    isFocus,
    discoverLoaded,
    tutorialDisabled,
  }),
  ON_LOAD_DISCOVER: (held, {discoverLoaded}) => ({...held, discoverLoaded}),
  DISABLE_TUTORIAL: (held, {tutorialDisabled}) => ({...held, tutorialDisabled}),
});
