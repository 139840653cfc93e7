import type {Dispatch} from './request';

export type Runs = ReturnType<typeof createRuns>;

/**
 * Numbers the runs of whatever is asked again before it was answered. Only the answer to the latest run counts:
 *
 *     const isLatest = runs.start();
 *     const answer = await ask();
 *     if (isLatest()) show(answer);
 */
export function createRuns() {
  let latest = 0;
  /** Goes with the run under way, as a further page does. */
  const join = () => {
    const run = latest;
    return () => run === latest;
  };
  /** Drops what is under way. */
  const stop = () => void latest++;
  return {
    join,
    stop,
    start() {
      stop();
      return join();
    },
  };
}

const lists = new Map<string, Runs>();

function runsOf(list: string): Runs {
  const runs = lists.get(list) ?? createRuns();
  lists.set(list, runs);
  return runs;
}

/** Drops pending answers when a list is cleared or loaded again. */
export const startOver = (list: string): void => runsOf(list).stop();

/** Dispatches the answer, unless it was dropped. The caller gets it in any case. */
export function dispatchFor(list: string, dispatch: Dispatch): Dispatch {
  const isLatest = runsOf(list).join();
  return action => (isLatest() ? dispatch(action) : Promise.resolve(action));
}
