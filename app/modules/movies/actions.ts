import {AnalyticsService} from '#/app/services/analytics';
import {AppApiClient} from '#/app/services/api';
import {AppStore} from '#/app/store';

/** The states of a movie, each with its follow-up action and its analytics event. */
const states = {
  toWatch: {state: 0, outcome: 'DELETE_MOVIE_WATCHED', name: 'movieAdded', event: 'added a movie'},
  watched: {state: 1, outcome: 'ADD_MOVIE_WATCHED', name: 'movieWatched', event: 'marked a movie as watched'},
  notInterested: {state: 2, outcome: 'NOT_WANT_TO_WATCH_MOVIE', name: 'movieAdded', event: 'added a movie'},
} as const;

/** Adds a movie in a state. Resolves with nothing after a failure. */
export async function addMovie(movieId: number, to: keyof typeof states, note?: number | null) {
  const {state, outcome, name, event} = states[to];
  const payload = AppApiClient.postMovie(movieId, state, note || undefined);
  const added = await AppStore.dispatch({type: 'ADD_MOVIE', payload});
  if (!added) return;
  AnalyticsService.trackEvent(name, [movieId, state, ...(note ? [note] : [])].join('-'), {
    event,
    params: {movieId, state, note: note || null},
  });
  return AppStore.dispatch({type: outcome, payload: Promise.resolve(added.value)});
}

export const deleteMovie = (movieId: number) =>
  AppStore.dispatch({type: 'DELETE_MOVIE', payload: AppApiClient.deleteMovie(movieId)});

export const noteMovie = (movieId: number, note: number) =>
  AppStore.dispatch({type: 'NOTE_MOVIE', payload: AppApiClient.postMovieNote(movieId, note)});

/** Changes the counter of the tab before the service has counted again. */
export const updateUserMoviesCount = (reversed = false) =>
  AppStore.dispatch({type: 'UPDATE_MOVIES_COUNT', payload: {reversed}});
