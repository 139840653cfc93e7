import type {SdkState} from '../registry';

export const getSearchAll = (state: SdkState) => state.searchsAll;
export const getSearchShows = (state: SdkState) => state.searchsShows;
export const getSearchMovies = (state: SdkState) => state.searchsMovies;
