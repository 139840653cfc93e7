import {createValue, useValue} from '#/app/value';
import {player} from './player';

/** How many seconds will still be heard. 0 without a timer. */
const left = createValue(0);
/** When the player last told that it plays, by a clock that nobody sets. */
let heardAt: number | undefined;
let stopCounting = () => {};

/** Counts with each report of the player: a locked phone may run no timers. What is paused keeps the rest for later. */
function count() {
  const now = performance.now();
  if (heardAt !== undefined) left.set(Math.max(0, left.get() - (now - heardAt) / 1000));
  heardAt = player.getPlayback().playing ? now : undefined;
  if (left.get() > 0) return;
  stopCounting();
  player.pause();
}

/** Lets the player play on for so many seconds, and then pauses it. 0 takes that back. */
export function sleepAfter(seconds: number): void {
  stopCounting();
  left.set(seconds);
  heardAt = undefined;
  if (seconds === 0) return;
  stopCounting = player.onReport(count);
  count();
}

export const useSleepTime = () => Math.ceil(useValue(left));
