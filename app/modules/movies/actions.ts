import {AnalyticsService} from '#/app/services/analytics';
import {handle} from '#/app/store/handle';
import type {MovieState} from '#/sdk/movies/types';

/** Each with its analytics event. */
const states = {
  toWatch: {state: 0, name: 'movieAdded', event: 'added a movie'},
  watched: {state: 1, name: 'movieWatched', event: 'marked a movie as watched'},
  notInterested: {state: 2, name: 'movieAdded', event: 'added a movie'},
} as const satisfies Record<string, {state: MovieState; name: string; event: string}>;

/** Adds a movie in a state. Resolves with nothing if the service refused. */
export async function addMovie(movieId: number, to: keyof typeof states, rating?: number | null) {
  const {state, name, event} = states[to];
  const added = await handle('movies').doAddMovie({movieId, state, note: rating || undefined});
  if (!added) return;
  AnalyticsService.trackEvent(name, [movieId, state, ...(rating ? [rating] : [])].join('-'), {
    event,
    params: {movieId, state, note: rating || null},
  });
  return added;
}
