import {AppStorage, writeLater} from '#/app/services/storage';
import {keepArticles} from '#/app/store/keptArticles';
import {asPostCard} from '#/app/store/persistence';
import {createValue, useValue} from '#/app/value';
import type {Post} from '#/sdk/blog/types';
import {NO_RECORDS} from '#/sdk/core/records';
import {keyOf} from './rows';
import {POSTS_PER_BLOCK} from './sizes';

/** The posts on the home, by the key of their row. They stay on the phone. */
let posts: Record<string, readonly Post[]> | undefined;
const getPosts = () => (posts ??= AppStorage.homePosts.get());

/** The rows fill one after the other: all are written once, after the last, also over a slow connection. */
const keepSoon = writeLater(() => {
  const cards = Object.entries(getPosts()).map(([key, row]) => [key, row.map(asPostCard)]);
  AppStorage.homePosts.set(Object.fromEntries(cards));
  keepArticles();
}, 3000);

/**
 * The rows that have loaded since the app began, each with whether it worked. A row's new posts come with a new map.
 */
const loaded = createValue<ReadonlyMap<string, boolean>>(new Map());

/** The posts of a row. Undefined until there are some, or it is known that there are none. */
export const useRowPosts = (key: string): readonly Post[] | undefined =>
  useValue(loaded, rows => getPosts()[key] ?? (rows.has(key) ? NO_RECORDS : undefined));

export const useIsLoaded = (key: string): boolean => useValue(loaded, rows => rows.has(key));
export const hasFailed = (key: string): boolean => loaded.get().get(key) === false;

const countOf = (key: string) => (key === keyOf('featured') ? 10 : POSTS_PER_BLOCK);

/** The posts of a row that stand on the home. */
export const getShownPosts = (key: string) => (getPosts()[key] ?? NO_RECORDS).slice(0, countOf(key));

/** Says that a row has loaded. After a failure it keeps the posts that it has. */
export function settle(key: string, hasWorked: boolean, found?: readonly Post[]) {
  if (found) {
    posts = {...getPosts(), [key]: found.slice(0, countOf(key) + 1)};
    keepSoon();
  }
  loaded.set(new Map(loaded.get()).set(key, hasWorked));
}

/** Forgets the posts of rows that the home has no more. */
export function keepOnly(keys: readonly string[]) {
  posts = Object.fromEntries(Object.entries(getPosts()).filter(([key]) => keys.includes(key)));
}
