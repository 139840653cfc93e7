import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {useEvent} from '#/app/services/events';
import {AppStore, useSelector} from '#/app/store';
import {type Collection, type CollectionSection, outdated} from '#/app/store/slices/cachedLists';
import type {Load} from '#/app/store/useLoad';
import {createRuns} from '#/sdk/core/late';
import {pluckIds} from '#/sdk/core/records';
import {sentLength} from '#/sdk/core/schema';

export const TITLES_PER_PAGE = DeviceConfig.isTablet() ? 60 : 30;

const PAGES_AT_ONCE = 4;
/** Between two pages, so that a touch is answered. */
const PAUSE = 10;
/** After a change, since more may follow. */
const SOON = 300;
/** After a failure of the service, which is given time. */
const LATER = 15_000;

interface Page {
  titles: readonly {id: number}[];
  total?: number | string;
}

interface CollectionSource {
  kind: 'shows' | 'movies';
  userId: number;
  /** In the order in which they are read. */
  sections: readonly string[];
  /** Whatever else decides what the service answers. */
  settings?: object;
  /** Resolves with nothing after a failure. */
  ask: (section: string, offset: number) => Promise<Page | undefined>;
}

/**
 * Reads all titles of a member, section by section and page by page, without waiting for the member to scroll. The
 * store keeps them until the app ends: they show at once the next time, while what was left unread is read, or else all
 * again.
 */
export function useCollection({kind, userId, sections, settings, ask}: CollectionSource) {
  const cached = useSelector(state => (kind === 'shows' ? state.cachedShows : state.cachedMovies)[userId]);
  const choice = JSON.stringify([sections, settings]);
  const unread: Collection = {choice, sections: sections.map(beginOf)};
  const shown = cached?.choice === choice ? cached : unread;
  const isComplete = shown.sections.every(section => section.isComplete);
  const isBeginning = shown.sections.every(({read, isRead}) => read === 0 && !isRead);
  const isCovered = !useIsFocused();

  const [hasFailed, setHasFailed] = useState(false);
  const [runs] = useState(createRuns);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const keep = (state: Collection) =>
    void AppStore.dispatch({
      type: kind === 'shows' ? 'SAVE_CACHED_SHOWS' : 'SAVE_CACHED_MOVIES',
      payload: {userId, state},
    });
  async function read(list: Collection) {
    const section = nextOf(list);
    if (!section) return;
    clearTimeout(timer.current);
    const isLatest = runs.start();
    setHasFailed(false);
    const pages = await Promise.all(
      offsetsIn(section).map(offset => AppStore.dispatch(() => ask(section.name, offset))),
    );
    if (!isLatest()) return;
    const failure = pages.indexOf(undefined);
    const found = pages.filter((page, index) => page && (failure === -1 || index < failure)) as Page[];
    if (found.length > 0) keep(found.reduce((next, page) => withPage(next, section.name, page), list));
    else setHasFailed(true);
  }

  const renew = useEffectEvent(() => {
    if (!nextOf(shown)) keep(outdated(shown));
  });
  useEffect(() => renew(), []);

  // Each mark on a show's page outdates the list below it, which is read again once the member is back.
  const isDue = !isCovered || !isComplete;
  const goOn = useEffectEvent(() => read(shown));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page that is kept leads to the next one
  useEffect(() => {
    if (!isDue) return;
    timer.current = setTimeout(goOn, cached && isBeginning ? SOON : PAUSE);
    return () => {
      clearTimeout(timer.current);
      runs.stop();
    };
  }, [cached, choice, isDue]);

  useEvent('hideConnectionBanner', () => {
    if (hasFailed && isDue) void read(shown);
  });
  // A whole list doesn't say that it couldn't be read again, so nobody would ask for it.
  const isStale = hasFailed && isDue && isComplete;
  useEffect(() => {
    if (!isStale) return;
    const next = setTimeout(goOn, LATER);
    return () => clearTimeout(next);
  }, [isStale]);

  const state: Load['state'] = isComplete ? 'ready' : hasFailed ? 'failed' : 'loading';
  return {
    sections: shown.sections,
    isComplete,
    load: {state, again: () => read(shown)},
    refresh: () => read(outdated(shown)),
  };
}

const beginOf = (name: string): CollectionSection => ({
  name,
  ids: [],
  total: 0,
  read: 0,
  isRead: false,
  isComplete: false,
});
const nextOf = ({sections}: Collection) => sections.find(({isRead}) => !isRead);

/** Where the next pages begin. The first one comes alone, to fill the screen. */
function offsetsIn({read, total}: CollectionSection): number[] {
  const left = Math.ceil((total - read) / TITLES_PER_PAGE);
  const count = read === 0 ? 1 : Math.min(Math.max(left, 1), PAGES_AT_ONCE);
  return Array.from({length: count}, (_, page) => read + page * TITLES_PER_PAGE);
}

function withPage(list: Collection, name: string, {titles, total}: Page): Collection {
  const section = list.sections.find(each => each.name === name);
  if (!section || section.isRead) return list;
  // While the list is read, titles can move to another page.
  const read = new Set([...section.ids.slice(0, section.read), ...pluckIds(titles)]);
  const isRead = sentLength(titles) < TITLES_PER_PAGE || read.size === section.read;
  const changed = {
    ...section,
    ids: [...(isRead ? read : new Set([...read, ...section.ids]))],
    total: Number(total ?? 0),
    read: read.size,
    isRead,
    isComplete: isRead || section.isComplete,
  };
  return {...list, sections: list.sections.map(each => (each === section ? changed : each))};
}
