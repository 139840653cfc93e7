import {createSelector} from 'reselect';
import {entry, type Id} from '../core/select';
import type {SdkState} from '../registry';

export const getMovieArticles = (state: SdkState, {movieId}: {movieId: Id}) =>
  entry(state.moviesArticles, movieId);

export const getTagsList = (state: SdkState) => state.moviesTags;

export const getMovieGenres = createSelector([(state: SdkState) => state.moviesGenres], genres =>
  Object.entries(genres).map(([key, value]) => ({key, value})),
);
