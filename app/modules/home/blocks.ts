import {useSyncExternalStore} from 'react';
import {AppStorage} from '#/app/services/storage';
import type {Post} from '#/sdk/blog/types';
import {NO_RECORDS} from '#/sdk/core/records';

/** The posts on the home, by the key of their row. They stay on the phone. */
let posts: Record<string, readonly Post[]> | undefined;
/** The rows that were loaded since the app began, with or without success. */
const loaded = new Set<string>();

const followers = new Set<() => void>();
const follow = (follower: () => void) => {
  followers.add(follower);
  return () => void followers.delete(follower);
};

const getPosts = () => (posts ??= AppStorage.getHomePosts());

/** Undefined until there are some, or it is known that there are none. */
export const useRowPosts = (key: string): readonly Post[] | undefined =>
  useSyncExternalStore(follow, () => getPosts()[key] ?? (loaded.has(key) ? NO_RECORDS : undefined));

export const useIsLoaded = (key: string): boolean => useSyncExternalStore(follow, () => loaded.has(key));

/** A row has loaded. Without new posts it keeps those that it has. */
export function settle(key: string, found?: readonly Post[]) {
  loaded.add(key);
  if (found) {
    posts = {...getPosts(), [key]: found};
    AppStorage.setHomePosts(posts as Record<string, Post[]>);
  }
  for (const follower of followers) follower();
}

/** Forgets the posts of rows that the home has no more. */
export function keepOnly(keys: readonly string[]) {
  posts = Object.fromEntries(Object.entries(getPosts()).filter(([key]) => keys.includes(key)));
}
