import {useEffect, useEffectEvent, useState} from 'react';
import {useEvent} from '#/app/services/events';
import {createRuns} from '#/sdk/core/late';
import {AppStore} from '.';
import type {Attempt} from './handle';

/** How far a screen is with what it asked for. */
export interface Load {
  state: 'loading' | 'ready' | 'failed';
  /** After a failure: the service has no such thing any more, and asking again won't help. */
  isGone?: boolean;
  /** Loads again, after a failure or on pull-to-refresh. Resolves when it has ended, also after a failure. */
  again: () => Promise<void>;
}

export const GONE = Symbol('gone');

/**
 * Tells `useLoad` what the service has no more. For pages that something from outside may lead to after that:
 *
 *     const load = useLoad(() => orGone(attempt('movies').doFetchMovie({movieId})), [movieId]);
 */
export async function orGone<T>(request: Promise<Attempt<T>>) {
  const {answer, refusal} = await request;
  return answer ?? (refusal && GONE);
}

interface Latest<T> {
  inputs: string;
  state: Load['state'];
  isGone?: boolean;
  result?: T;
}

/**
 * Asks when the screen opens, and whenever one of the inputs changes:
 *
 *     const load = useLoad(() => handle('shows').doFetchSimilarShows({showId}), [showId]);
 *
 * A request that gives nothing has failed, and one that throws is reported as well. It goes out again when the
 * connection is back. `result` is the last answer for these inputs, for what the store doesn't keep.
 */
export function useLoad<T>(
  request: () => Promise<T | typeof GONE | undefined>,
  inputs: readonly (string | number | boolean | null | undefined)[],
): Load & {result?: T} {
  const wanted = JSON.stringify(inputs);
  const [latest, setLatest] = useState<Latest<T>>({inputs: wanted, state: 'loading'});
  // Results for other inputs don't count.
  const now: Latest<T> = latest.inputs === wanted ? latest : {inputs: wanted, state: 'loading'};
  const [runs] = useState(createRuns);

  async function ask(inputs = wanted) {
    const isLatest = runs.start();
    if (now.state !== 'loading') setLatest({...now, state: 'loading'});
    const result = await AppStore.dispatch(request);
    if (!isLatest()) return;
    const isGone = result === GONE;
    setLatest(
      result === undefined || isGone
        ? {...now, inputs, state: 'failed', isGone}
        : {inputs, state: 'ready', result},
    );
  }
  const begin = useEffectEvent(ask);
  useEffect(() => {
    void begin(wanted);
    return runs.stop;
  }, [wanted, runs]);

  useEvent('hideConnectionBanner', () => {
    if (now.state !== 'failed' || now.isGone) return;
    const isLatest = runs.join();
    // Some screens refresh at that moment by themselves.
    queueMicrotask(() => {
      if (isLatest()) void ask();
    });
  });

  return {state: now.state, isGone: now.isGone, result: now.result, again: () => ask()};
}
