import {AnalyticsService} from '#/app/services/analytics';
import {AppApiClient} from '#/app/services/api';
import {AppStore} from '#/app/store';

/** What a member can do with a movie, and what becomes of it. */
const states = {
  toWatch: {state: 0, outcome: 'DELETE_MOVIE_WATCHED', name: 'movieAdded', event: 'added a movie'},
  watched: {state: 1, outcome: 'ADD_MOVIE_WATCHED', name: 'movieWatched', event: 'marked a movie as watched'},
  notInterested: {state: 2, outcome: 'NOT_WANT_TO_WATCH_MOVIE', name: 'movieAdded', event: 'added a movie'},
} as const;

/** Puts a movie into the member's list, in a state. Gives nothing when it failed. */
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

/** The number on the tab and in its heading, ahead of the service's own count. `reversed` raises it. */
export const updateUserMoviesCount = (reversed = false) =>
  AppStore.dispatch({type: 'UPDATE_MOVIES_COUNT', payload: {reversed}});
