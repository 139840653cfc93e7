import {AppStorage, writeLater} from '#/app/services/storage';
import {keepArticles} from '#/app/store/keptArticles';
import {asPostCard} from '#/app/store/persistence';
import {createValue, useValue} from '#/app/value';
import type {Post} from '#/sdk/blog/types';
import {NO_RECORDS} from '#/sdk/core/records';

/** The posts on the home, by the key of their row. They stay on the phone. */
let posts: Record<string, readonly Post[]> | undefined;
const getPosts = () => (posts ??= AppStorage.homePosts.get());

/** The rows fill one after the other: all are written once, after the last. */
const keepSoon = writeLater(() => {
  const cards = Object.entries(getPosts()).map(([key, row]) => [key, row.map(asPostCard)]);
  AppStorage.homePosts.set(Object.fromEntries(cards));
  keepArticles();
}, 1000);

/** The rows that were loaded since the app began, with or without success. A row's new posts come with a new set. */
const loaded = createValue<ReadonlySet<string>>(new Set());

/** The posts of a row. Undefined until there are some, or it is known that there are none. */
export const useRowPosts = (key: string): readonly Post[] | undefined =>
  useValue(loaded, keys => getPosts()[key] ?? (keys.has(key) ? NO_RECORDS : undefined));

export const useIsLoaded = (key: string): boolean => useValue(loaded, keys => keys.has(key));

/** Says that a row has loaded. Without new posts it keeps those that it has. */
export function settle(key: string, found?: readonly Post[]) {
  if (found) posts = {...getPosts(), [key]: found};
  keepSoon();
  loaded.set(new Set([...loaded.get(), key]));
}

/** Forgets the posts of rows that the home has no more. */
export function keepOnly(keys: readonly string[]) {
  posts = Object.fromEntries(Object.entries(getPosts()).filter(([key]) => keys.includes(key)));
}
