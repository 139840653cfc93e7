import {useSyncExternalStore} from 'react';
import {AppStorage} from '#/app/services/storage';
import {handle} from '#/app/store/handle';
import type {Post} from '#/sdk/blog/types';
import type {HomeBlock} from '#/sdk/home/types';

/** The posts in each of the home's sections, by the id of its category or the slug of its tag. */
type ByBlock = Record<string, Post[]>;

let held: ByBlock | undefined;
const followers = new Set<() => void>();
const follow = (follower: () => void) => {
  followers.add(follower);
  return () => void followers.delete(follower);
};

const getHeld = () => (held ??= AppStorage.getHomePosts());
function keep(next: ByBlock) {
  held = next;
  AppStorage.setHomePosts(next);
  for (const follower of followers) follower();
}

const keyOf = ({type, id, slug = ''}: HomeBlock) => (type === 'category' ? String(id) : slug);

/** Undefined until the section has loaded for the first time. */
export const useBlockPosts = (block: HomeBlock): readonly Post[] | undefined =>
  useSyncExternalStore(follow, () => getHeld()[keyOf(block)]);

/** A section shows three, and a fourth tells that there are more. */
export const POSTS_PER_BLOCK = 3;

/**
 * Loads the sections one after the other, so that none repeats what is shown above it: `shown` are the ids of the posts
 * at the top of the home.
 */
export async function loadBlockPosts(blocks: readonly HomeBlock[], shown: readonly number[], lang: string) {
  const ofPosts = blocks.filter(({type}) => type !== 'meta' && type !== 'post');
  const keys = ofPosts.map(keyOf);
  keep(Object.fromEntries(Object.entries(getHeld()).filter(([key]) => keys.includes(key))));
  const excluded = new Set(shown);
  for (const block of ofPosts) {
    const posts = (await fetchPosts(block, lang, [...excluded]))?.slice(0, POSTS_PER_BLOCK + 1);
    // After a failure the section keeps what it has, or stays away.
    keep({...getHeld(), [keyOf(block)]: posts ?? getHeld()[keyOf(block)] ?? []});
    for (const {id} of posts?.slice(0, POSTS_PER_BLOCK) ?? []) excluded.add(id);
  }
}

async function fetchPosts({type, id, slug = ''}: HomeBlock, lang: string, excludedIds: number[]) {
  const wanted = {page: 1, lang, excludedIds};
  const answer =
    type === 'category'
      ? await handle('blog').doFetchBlogCategoryPosts({
          ...wanted,
          categoryId: Number(id),
          limit: POSTS_PER_BLOCK + 1,
        })
      : await handle('blog').doFetchBlogTagPosts({...wanted, tagSlug: slug});
  return answer?.payload.posts;
}
