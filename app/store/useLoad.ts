import {useEffect, useEffectEvent, useState} from 'react';
import {useEvent} from '#/app/services/events';
import {createRuns} from '#/sdk/core/late';
import {AppStore} from '.';

/** How far a screen is with what it asked for. */
export interface Load {
  state: 'loading' | 'ready' | 'failed';
  /** Loads again, after a failure or on pull-to-refresh. Resolves when it has ended, also after a failure. */
  again: () => Promise<void>;
}

interface Held<T> {
  inputs: string;
  state: Load['state'];
  result?: T;
}

/**
 * Asks when the screen opens, and whenever one of the inputs changes:
 *
 *     const load = useLoad(() => handle('shows').doFetchSimilarShows({showId}), [showId]);
 *
 * A request that gives nothing has failed, and one that throws is reported as well. It goes out again when the connection
 * is back. `result` is the last answer for these inputs, for what the store doesn't keep.
 */
export function useLoad<T>(
  request: () => Promise<T | undefined>,
  inputs: readonly (string | number | boolean | null | undefined)[],
): Load & {result?: T} {
  const wanted = JSON.stringify(inputs);
  const [held, hold] = useState<Held<T>>({inputs: wanted, state: 'loading'});
  // Results for other inputs don't count.
  const now: Held<T> = held.inputs === wanted ? held : {inputs: wanted, state: 'loading'};
  const [runs] = useState(createRuns);

  async function ask(inputs = wanted) {
    const isLatest = runs.start();
    if (now.state !== 'loading') hold({...now, state: 'loading'});
    const result = await AppStore.dispatch(request);
    if (!isLatest()) return;
    hold(result === undefined ? {...now, inputs, state: 'failed'} : {inputs, state: 'ready', result});
  }
  const begin = useEffectEvent(ask);
  useEffect(() => {
    void begin(wanted);
    return runs.stop;
  }, [wanted, runs]);

  useEvent('hideConnectionBanner', () => {
    if (now.state !== 'failed') return;
    const isLatest = runs.join();
    // Some screens refresh at that moment by themselves.
    queueMicrotask(() => {
      if (isLatest()) void ask();
    });
  });

  return {state: now.state, result: now.result, again: () => ask()};
}
