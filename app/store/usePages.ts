import {useEffect, useEffectEvent, useLayoutEffect, useState} from 'react';
import {useEvent} from '#/app/services/events';
import {createValue, useValue} from '#/app/value';
import {createRuns} from '#/sdk/core/late';
import {uniqueById} from '#/sdk/core/records';
import {sentLength} from '#/sdk/core/schema';
import {AppStore} from '.';
import type {Load} from './useLoad';

/** How a paged list loads and stores its pages. */
export interface PagesSource<T> {
  /** Requests the first page or the next one. Resolves with nothing after a failure. */
  ask: (isFirst: boolean) => Promise<T | undefined>;
  /** Not needed for lists that the store takes from the answer's action. */
  take?: (answer: T, isFirst: boolean) => void;
  /** Whether the last page was full, by its `sentLength`. */
  hasMore: () => boolean;
}

/** Refreshes within this time are merged, in milliseconds. */
const SOON = 100;

/** Loads a paged list. Answers to overtaken requests are dropped, and a failure keeps the pages. */
export function createPages<T>(source: PagesSource<T>, startsReady = false) {
  const state = createValue<Load['state']>(startsReady ? 'ready' : 'loading');
  let wasFirst = true;
  const runs = createRuns();
  let isShown = true;
  let soon: ReturnType<typeof setTimeout> | undefined;

  async function read(isFirst: boolean) {
    clearTimeout(soon);
    if (!isShown) return;
    const isLatest = runs.start();
    wasFirst = isFirst;
    state.set('loading');
    const answer = await source.ask(isFirst);
    if (!isLatest()) return;
    if (answer !== undefined) source.take?.(answer, isFirst);
    state.set(answer === undefined ? 'failed' : 'ready');
  }

  return {
    /** After each render, since a component's functions see the values of that one. */
    update(next: PagesSource<T>) {
      source = next;
    },
    state,
    getState: state.get,
    /** Begins the list anew. */
    refresh: () => read(true),
    /** Refreshes after a pause, if not called again until then. Drops what is under way. */
    refreshSoon(wait = SOON) {
      runs.stop();
      clearTimeout(soon);
      soon = setTimeout(() => void read(true), wait);
    },
    /** Loads the next page. After a failure the member has to ask for it. */
    next() {
      const hasFailed = state.get() === 'failed' && !wasFirst;
      if (state.get() !== 'loading' && !hasFailed && source.hasMore()) void read(false);
    },
    /** Retries what failed. */
    again: () => read(wasFirst),
    /** Retries what failed, unless the screen refreshes at that moment by itself. */
    reconnect() {
      if (state.get() !== 'failed') return;
      const isLatest = runs.join();
      queueMicrotask(() => isLatest() && void read(wasFirst));
    },
    /** Call it on mount. The returned function stops all loading. */
    show() {
      isShown = true;
      return () => {
        isShown = false;
        clearTimeout(soon);
        runs.stop();
      };
    },
  };
}

/**
 * Loads a list whose pages are in the store. The screen calls `refresh` first, unless the first page is there already.
 * What has failed is tried again when the connection is back.
 */
export function usePages<T>(source: PagesSource<T>, startsReady?: boolean) {
  // A request that throws is reported, and a failure like any other.
  const reported = {...source, ask: (isFirst: boolean) => AppStore.dispatch(() => source.ask(isFirst))};
  const [pages] = useState(() => createPages<T>(reported, startsReady));
  useLayoutEffect(() => pages.update(reported));
  useEffect(() => pages.show(), [pages]);
  useEvent('hideConnectionBanner', pages.reconnect);
  return {...pages, state: useValue(pages.state)};
}

/**
 * A list that its screen keeps by itself, in the form in which `List` takes it:
 *
 *     const shows = usePagedList(30, async (offset, limit) => {
 *       const answer = await handle('shows').doFetchFavoriteShows({offset, limit});
 *       return answer?.payload.shows;
 *     });
 *     return <List {...shows} renderItem={drawRow} />;
 *
 * `kept` is shown until the service has answered. Another list needs another `key` on the component.
 */
export function usePagedList<T extends {id: number}>(
  limit: number,
  ask: (offset: number, limit: number) => Promise<readonly T[] | undefined>,
  kept?: readonly T[],
) {
  const [data, setData] = useState(kept);
  /** How much of the service's list has come. */
  const [end, setEnd] = useState(0);
  const [isComplete, setIsComplete] = useState(false);
  const {state, again, refresh, next} = usePages<readonly T[]>({
    ask: isFirst => ask(isFirst ? 0 : end, limit),
    take(page, isFirst) {
      setData(uniqueById([...((!isFirst && data) || []), ...page]));
      setEnd((isFirst ? 0 : end) + sentLength(page));
      setIsComplete(sentLength(page) < limit);
    },
    hasMore: () => !isComplete,
  });
  const begin = useEffectEvent(refresh);
  useEffect(() => void begin(), []);
  return {data, load: {state, again}, onRefresh: refresh, onEndReached: isComplete ? undefined : next};
}
