import {createValue, useValue} from '#/app/value';
import {player} from './player';

/** How many seconds will still be heard. 0 without a timer. */
const left = createValue(0);
let timer: ReturnType<typeof setInterval> | undefined;

function count() {
  // What is paused keeps the rest for later.
  if (!player.getPlayback().playing) return;
  left.set(left.get() - 1);
  if (left.get() > 0) return;
  clearInterval(timer);
  player.pause();
}

/** Lets the player play on for so many seconds, and then pauses it. 0 takes that back. */
export function sleepAfter(seconds: number): void {
  clearInterval(timer);
  left.set(seconds);
  if (seconds > 0) timer = setInterval(count, 1000);
}

export const useSleepTime = () => useValue(left);
