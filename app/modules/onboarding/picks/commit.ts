import {lastWatched} from '#/app/modules/shows/watched';
import {addPicks, dropWatchedWishes} from '#/app/session/onboardingProgress';
import {countUnsent, markWatchedSoFar} from '#/app/session/watchedSoFar';
import {AppStore} from '#/app/store';
import {inTime} from '#/sdk/core/inTime';

/** How many parts the way has, and how long each takes at least, to be seen. In milliseconds. */
const PARTS = 3;
const PACE = 2000;
/** Nothing has got through for so long: the member is told, and goes on if the next try fails as well. */
const TROUBLE = 8000;
const STANDSTILL = 25_000;
/** How long the service may take to say which movies the member has watched. */
const PATIENCE = 5000;

interface Progress {
  /** How many of the parts are done. */
  parts: number;
  /** From 0 to 100. */
  percent: number;
  /** The service doesn't answer. */
  isServiceDown: boolean;
}

/**
 * Tells the service what was picked: shows, watched movies, wanted ones. All of it lies on the phone until the service
 * has it, so that it can arrive after the end of this, or at a later start.
 */
export async function sendPicks(onProgress: (progress: Progress) => void) {
  // The account may be an older one.
  await inTime(dropWatchedWishes(), PATIENCE);
  keepPicks();
  // By a clock that nobody sets.
  const begun = performance.now();
  const total = countUnsent();
  let [left, movedAt] = [total, begun];
  for (;;) {
    const now = performance.now();
    const unsent = countUnsent();
    if (unsent < left) [left, movedAt] = [unsent, now];
    const done = Math.min(1 - left / Math.max(1, total), (now - begun) / (PARTS * PACE));
    const isServiceDown = left > 0 && now - movedAt > TROUBLE;
    onProgress({parts: Math.floor(PARTS * done), percent: 100 * done, isServiceDown});
    if (done === 1 || now - movedAt > STANDSTILL) break;
    await pause(PACE / 8);
  }
  // The end is to be seen, too.
  await pause(PACE / 2);
}

function keepPicks() {
  const codes = AppStore.getState().welcome.shows.flatMap(show => {
    const code = show.completed && !show.seasons_details ? null : lastWatched(show);
    return code === undefined ? [] : [[show.id, code]];
  });
  addPicks();
  void markWatchedSoFar(Object.fromEntries(codes));
}

const pause = (duration: number) => new Promise<void>(resolve => setTimeout(resolve, duration));
