import {ErrorLogger} from '#/app/services/logger';

const due = new Set<() => void>();

/** Gives a function that writes after so many milliseconds without another call, or as soon as the app is left. */
export function writeLater(write: () => void, rest: number): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  function run() {
    clearTimeout(timer);
    due.delete(run);
    try {
      write();
    } catch (error) {
      // Others must be written, and the app may be about to restart for that very fault.
      ErrorLogger.error(error);
    }
  }
  return () => {
    clearTimeout(timer);
    timer = setTimeout(run, rest);
    due.add(run);
  };
}

/** Writes all that waits. In the background a phone stops timers, and may end the app. */
export function writeNow() {
  for (const run of [...due]) run();
}
