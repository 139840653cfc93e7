import {lastWatched} from '#/app/modules/shows/watched';
import {ConnectivityMonitor} from '#/app/services/connectivity';
import {events} from '#/app/services/events';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {updateUserInfos} from '#/app/store/reloads';
import type {PickedShow} from '#/app/store/slices/welcome';
import {inTime} from '#/sdk/core/inTime';
import type {Movie} from '#/sdk/movies/types';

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
  /** The service doesn't answer. It is asked until it does. */
  isServiceDown: boolean;
}

/** Tells the service what was picked: shows, watched movies, wanted ones. Sending a title again does no harm. */
export async function sendPicks(onProgress: (progress: Progress) => void) {
  const {shows, moviesSeen, moviesNotSeen} = AppStore.getState().welcome;
  const parts = [
    {count: shows.length, send: (tell: Tell) => sendAll(shows, sendShow, tell)},
    {count: moviesSeen.length, send: (tell: Tell) => sendAll(moviesSeen, sendSeen, tell)},
    {count: moviesNotSeen.length, send: (tell: Tell) => sendAll(moviesNotSeen, sendWanted, tell)},
  ];
  const total = parts.reduce((sum, {count}) => sum + Math.max(1, count), 0);
  let done = 0;
  const tell = (finished: number, isServiceDown = false) =>
    onProgress({parts: finished, percent: (100 * done) / total, isServiceDown});
  for (const [index, {count, send}] of parts.entries()) {
    const sending = send(event => {
      if (event === 'done') done++;
      tell(index, event === 'down');
    });
    await Promise.all([sending, pause(PACE)]);
    if (count === 0) done++;
    tell(index + 1);
  }
  // The end is to be seen, too.
  await pause(PACE / 2);
}

/** Is called when a title is done with, and when the service turns out to be down. */
type Tell = (event: 'done' | 'down') => void;

/** Titles under way at the same time. */
const AT_ONCE = 4;
const REFUSALS = 3;
const PATIENCE = 20_000;
const AGAIN_AFTER = 1000;
const AGAIN_WHEN_DOWN = 5000;

/**
 * In order, a few at a time. It waits while there is no connection, or no service; a title that is refused again and again
 * is left out.
 */
async function sendAll<T>(titles: readonly T[], send: Send<T>, tell: Tell) {
  const waiting = [...titles];
  async function work() {
    for (let title = waiting.shift(); title; title = waiting.shift()) {
      let refusals = 0;
      while (refusals < REFUSALS) {
        await connection();
        if (await inTime(send(title), PATIENCE)) break;
        const isDown = !(await inTime(updateUserInfos(), PATIENCE));
        if (isDown) tell('down');
        else refusals++;
        await pause(isDown ? AGAIN_WHEN_DOWN : AGAIN_AFTER);
      }
      tell('done');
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
