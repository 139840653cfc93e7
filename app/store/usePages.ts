import {useEffect, useEffectEvent, useState, useSyncExternalStore} from 'react';
import {uniqueById} from '#/sdk/core/records';
import {AppStore} from '.';
import type {Load} from './useLoad';

/** What a list that is read page after page asks, and where its pages go. */
export interface PagesSource<T> {
  /** Asks for the first page or the next one. Nothing means that it failed. */
  ask: (isFirst: boolean) => Promise<T | undefined>;
  take: (answer: T, isFirst: boolean) => void;
  hasMore: () => boolean;
}

/** Wishes that come together are one. */
const SOON = 100;

/**
 * Reads a list, one request at a time: an answer that was overtaken by a later question is dropped, and a failure leaves
 * everything that is held.
 */
export function createPages<T>({ask, take, hasMore}: PagesSource<T>) {
  let state: Load['state'] = 'loading';
  let wasFirst = true;
  let run = 0;
  let isShown = true;
  let soon: ReturnType<typeof setTimeout> | undefined;
  const followers = new Set<() => void>();

  function become(next: Load['state']) {
    state = next;
    for (const follower of followers) follower();
  }
  async function read(isFirst: boolean) {
    clearTimeout(soon);
    if (!isShown) return;
    const mine = ++run;
    wasFirst = isFirst;
    become('loading');
    const answer = await ask(isFirst);
    if (mine !== run) return;
    if (answer !== undefined) take(answer, isFirst);
    become(answer === undefined ? 'failed' : 'ready');
  }

  return {
    getState: () => state,
    follow(follower: () => void) {
      followers.add(follower);
      return () => void followers.delete(follower);
    },
    /** Begins the list anew. */
    refresh: () => read(true),
    /** Later, unless there is another wish until then. What was asked before comes too late. */
    refreshSoon(wait = SOON) {
      run++;
      clearTimeout(soon);
      soon = setTimeout(() => void read(true), wait);
    },
    /** The end of the list comes near. A page that failed waits until the member wants it again. */
    next() {
      const hasFailed = state === 'failed' && !wasFirst;
      if (state !== 'loading' && !hasFailed && hasMore()) void read(false);
    },
    /** What failed, once more. */
    again: () => read(wasFirst),
    /** Gives back the end: a list that nobody shows neither asks nor takes anything. */
    show() {
      isShown = true;
      return () => {
        isShown = false;
        clearTimeout(soon);
        run++;
      };
    },
  };
}

/** The pages of a list that the store keeps, as long as its screen is there. The screen says when to begin. */
export function usePages<T>(source: PagesSource<T>) {
  // A request that throws is reported, and a failure like any other.
  const ask = useEffectEvent((isFirst: boolean) => AppStore.dispatch(() => source.ask(isFirst)));
  const take = useEffectEvent(source.take);
  const hasMore = useEffectEvent(source.hasMore);
  const [pages] = useState(() => createPages<T>({ask, take, hasMore}));
  useEffect(() => pages.show(), [pages]);
  const state = useSyncExternalStore(pages.follow, pages.getState, pages.getState);
  return {...pages, state};
}

/**
 * A list that its screen keeps by itself, in the form in which `List` takes it:
 *
 *     const shows = usePagedList(30, async (offset, limit) => {
 *       const answer = await handle('shows', 'doFetchFavoriteShows')({offset, limit});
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
  const [isComplete, setIsComplete] = useState(false);
  const {state, again, refresh, next} = usePages<readonly T[]>({
    ask: isFirst => ask(isFirst ? 0 : (data?.length ?? 0), limit),
    take(page, isFirst) {
      setData(uniqueById([...((!isFirst && data) || []), ...page]));
      setIsComplete(page.length < limit);
    },
    hasMore: () => !isComplete,
  });
  const begin = useEffectEvent(refresh);
  useEffect(() => void begin(), []);
  return {data, load: {state, again}, onRefresh: refresh, onEndReached: isComplete ? undefined : next};
}
