import {type ById, uniqueBy, uniqueById} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {Author, Category, HotTopic, Post} from './types';

const addPosts = (held: Post[], payload: {posts: Post[]}) => uniqueById([...held, ...payload.posts]);

export const blogPosts = slice<Post[]>([], {
  FETCH_WP_POSTS: addPosts,
  FETCH_WP_POST: addPosts,
  CLEAR_BLOG_POSTS: () => [],
});

/** New ones come before those that are held. */
export const blogFeaturedPosts = slice<Post[]>([], {
  FETCH_WP_FEATURED_POSTS: (held, payload) => uniqueById([...payload.featuredPosts, ...held]),
  CLEAR_BLOG_POSTS: () => [],
});

export const blogAuthors = slice<Author[]>([], {
  FETCH_WP_AUTHORS: (held, payload) => uniqueById([...held, ...payload.authors]),
});

export const blogCategories = slice<Category[]>([], {
  FETCH_WP_CATEGORIES: (held, payload) => uniqueById([...held, ...payload.categories]),
});

export const blogHotTopics = slice<HotTopic[]>([], {
  FETCH_WP_HOT_TOPICS: (held, {items}) => uniqueBy([...held, ...items], ({ID}) => ID),
});

export const blogCategoryPosts = slice<ById<Post[]>>(EMPTY, {
  FETCH_WP_POSTS_WITH_CATEGORY: (held, {categoryId, ...payload}) => ({
    ...held,
    [categoryId]: addPosts(held[categoryId] ?? [], payload),
  }),
  CLEAR_BLOG_CATEGORY_POSTS: (held, {categoryId}) => ({...held, [categoryId]: []}),
});

/** By the tag's slug. */
export const blogTagPosts = slice<Record<string, Post[]>>(EMPTY, {
  FETCH_WP_POSTS_WITH_TAG: (held, {tagSlug, ...payload}) => ({
    ...held,
    [tagSlug]: addPosts(held[tagSlug] ?? [], payload),
  }),
  CLEAR_BLOG_TAG_POSTS: (held, {tagSlug}) => ({...held, [tagSlug]: []}),
});

/** By the article that they are related to. */
export const blogRelatedPosts = slice<ById<Post[]>>(EMPTY, {
  FETCH_WP_RELATED_POSTS: (held, payload) => ({...held, [payload.parentId]: payload.relatedPosts}),
});
