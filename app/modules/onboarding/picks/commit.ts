import {ConnectivityMonitor} from '#/app/services/connectivity';
import {events} from '#/app/services/events';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import type {PickedShow} from '#/app/store/slices/welcome';
import type {Movie} from '#/sdk/movies/types';
import {lastWatched} from './watched';

/** Resolves with nothing if it should be tried again. */
type Send<T> = (title: T) => Promise<unknown>;

/** Follows the show, and marks it up to where the member is. */
async function sendShow(show: PickedShow) {
  const showId = show.id;
  const added = await handle('shows').doAddShow({showId});
  const code = lastWatched(show);
  if (!code) return added;
  const found = await handle('shows').doFetchEpisodeByCode({showId, code});
  return found && handle('shows').doMarkEpisodeAsWatched({episodeId: found.payload.episode.id, bulk: true});
}
const sendSeen: Send<Movie> = ({id}) => handle('movies').doAddMovie({movieId: id, state: 1});
const sendWanted: Send<Movie> = ({id}) => handle('movies').doAddMovie({movieId: id, state: 0});

/** Each part takes so long at least, to be seen. In milliseconds. */
const PACE = 2000;

interface Progress {
  /** How many of the three parts are done. */
  parts: number;
  /** Of all titles, from 0 to 100. */
  percent: number;
}

/** Tells the service what was picked: shows, watched movies, wanted ones. Sending a title again does no harm. */
export async function sendPicks(onProgress: (progress: Progress) => void) {
  const {shows, moviesSeen, moviesNotSeen} = AppStore.getState().welcome;
  const parts = [
    {count: shows.length, send: (onSent: () => void) => sendAll(shows, sendShow, onSent)},
    {count: moviesSeen.length, send: (onSent: () => void) => sendAll(moviesSeen, sendSeen, onSent)},
    {count: moviesNotSeen.length, send: (onSent: () => void) => sendAll(moviesNotSeen, sendWanted, onSent)},
  ];
  const total = parts.reduce((sum, {count}) => sum + Math.max(1, count), 0);
  let done = 0;
  const tell = (finished: number) => onProgress({parts: finished, percent: (100 * done) / total});
  for (const [index, {count, send}] of parts.entries()) {
    const sending = send(() => {
      done++;
      tell(index);
    });
    await Promise.all([sending, pause(PACE)]);
    if (count === 0) done++;
    tell(index + 1);
  }
  // The end is to be seen, too.
  await pause(PACE / 2);
}

/** Titles under way at the same time. */
const AT_ONCE = 4;
const TRIES = 3;
/** A request may hang. */
const LONGEST = 20_000;

/** In order, a few at a time. Without a connection it waits; what the service refuses again and again is left out. */
async function sendAll<T>(titles: readonly T[], send: Send<T>, onSent: () => void) {
  const waiting = [...titles];
  async function work() {
    for (let title = waiting.shift(); title; title = waiting.shift()) {
      for (let tries = 0; tries < TRIES; tries++) {
        await connection();
        if (await Promise.race([send(title), pause(LONGEST)])) break;
        await pause(1000);
      }
      onSent();
    }
  }
  await Promise.all(Array.from({length: AT_ONCE}, work));
}

const pause = (duration: number) => new Promise<void>(resolve => setTimeout(resolve, duration));

const connection = () =>
  new Promise<void>(resolve => {
    if (!ConnectivityMonitor.isOffline()) return resolve();
    const unsubscribe = events.on('hideConnectionBanner', () => {
      unsubscribe();
      resolve();
    });
  });
