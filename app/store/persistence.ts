import {keyValue} from '#/app/platform/keyValue';
import type {ById} from '#/sdk/core/records';
import type {RootState} from './state';

const KEY = 'persist:root';

/** What the first drawing needs before the service has answered, each with a bound. */
const persisted = {
  homeArticles: newest(50),
  homeBlocks: newest(50),
  homePopular: newest(50),
  homeReco: whole,
  homeTop: newest(50),
  homeTrailers: newest(50),
  blogFeaturedPosts: newest(50),
  planningCalendar: ofEachMember(60),
  planningTimeline: ofEachMember(60),
} satisfies {[K in keyof RootState]?: (slice: RootState[K]) => unknown};

function newest(count: number) {
  return <T>(list: T[]) => list.slice(0, count);
}
function ofEachMember(count: number) {
  return <T>(lists: ById<T[]>) =>
    Object.fromEntries(Object.entries(lists).map(([id, list]) => [id, list.slice(0, count)]));
}
function whole<T>(slice: T): T {
  return slice;
}

type Name = keyof typeof persisted;
const names = Object.keys(persisted) as Name[];

/** The entry: each slice as JSON text of its own, so that one change does not write the others anew. */
type Entry = Partial<Record<Name, string>>;

function readEntry(): Entry {
  try {
    return JSON.parse(keyValue.get(KEY) ?? '{}');
  } catch {
    return {};
  }
}

/** What an earlier run kept. Any slice may be missing, and a damaged one counts as missing. */
export function restore(): Partial<Pick<RootState, Name>> {
  const entry = readEntry();
  const slices = names.flatMap(name => {
    try {
      return entry[name] === undefined ? [] : [[name, JSON.parse(entry[name])]];
    } catch {
      return [];
    }
  });
  return Object.fromEntries(slices);
}

export interface Persistor {
  /** Writes at once what is still due, for whoever is about to restart the app. */
  flush(): void;
  /** Drops what is kept, all but `except`, until the slices change again. */
  forget(except: Name[]): void;
}

/** Writes changed slices, half a second after the first of several changes. */
export function persist(store: {getState(): RootState; subscribe(listener: () => void): unknown}): Persistor {
  let entry = readEntry();
  let written = store.getState();
  let timer: ReturnType<typeof setTimeout> | undefined;

  const write = () => {
    clearTimeout(timer);
    timer = undefined;
    const state = store.getState();
    for (const name of names) {
      if (state[name] === written[name]) continue;
      const bounded = persisted[name] as (slice: unknown) => unknown;
      entry[name] = JSON.stringify(bounded(state[name]));
    }
    written = state;
    keyValue.set(KEY, JSON.stringify(entry));
  };
  store.subscribe(() => {
    if (timer) return;
    const state = store.getState();
    if (names.some(name => state[name] !== written[name])) timer = setTimeout(write, 500);
  });
  return {
    flush: () => {
      if (timer) write();
    },
    forget(except) {
      entry = Object.fromEntries(Object.entries(entry).filter(([name]) => except.includes(name as Name)));
      written = store.getState();
      write();
    },
  };
}
