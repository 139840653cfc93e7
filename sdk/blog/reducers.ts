import {uniqueBy, uniqueById} from '../core/records';
import {slice} from '../core/slice';
import type {BlogState, Post} from './types';

const addPosts = (held: Post[], payload: {posts: Post[]}) => uniqueById([...held, ...payload.posts]);

export const posts = slice<BlogState['blogPosts']>([], {
  FETCH_WP_POSTS: addPosts,
  FETCH_WP_POST: addPosts,
  CLEAR_BLOG_POSTS: () => [],
});

/** The latest come first, and older ones stay behind them. */
export const featuredPosts = slice<BlogState['blogFeaturedPosts']>([], {
  FETCH_WP_FEATURED_POSTS: (held, payload) => uniqueById([...payload.featuredPosts, ...held]),
  CLEAR_BLOG_POSTS: () => [],
});

export const authors = slice<BlogState['blogAuthors']>([], {
  FETCH_WP_AUTHORS: (held, payload) => uniqueById([...held, ...payload.authors]),
});

export const categories = slice<BlogState['blogCategories']>([], {
  FETCH_WP_CATEGORIES: (held, payload) => uniqueById([...held, ...payload.categories]),
});

export const hotTopics = slice<BlogState['blogHotTopics']>([], {
  FETCH_WP_HOT_TOPICS: (held, {items}) => uniqueBy([...held, ...items], ({ID}) => ID),
});

export const categoryPosts = slice<BlogState['blogCategoryPosts']>(
  {},
  {
    FETCH_WP_POSTS_WITH_CATEGORY: (held, {categoryId, ...payload}) => ({
      ...held,
      [categoryId]: addPosts(held[categoryId] ?? [], payload),
    }),
    CLEAR_BLOG_CATEGORY_POSTS: (held, {categoryId}) => ({...held, [categoryId]: []}),
  },
);

export const tagPosts = slice<BlogState['blogTagPosts']>(
  {},
  {
    FETCH_WP_POSTS_WITH_TAG: (held, {tagSlug, ...payload}) => ({
      ...held,
      [tagSlug]: addPosts(held[tagSlug] ?? [], payload),
    }),
    CLEAR_BLOG_TAG_POSTS: (held, {tagSlug}) => ({...held, [tagSlug]: []}),
  },
);

export const relatedPosts = slice<BlogState['blogRelatedPosts']>(
  {},
  {FETCH_WP_RELATED_POSTS: (held, payload) => ({...held, [payload.parentId]: payload.relatedPosts})},
);
