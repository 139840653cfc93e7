import {type ById, uniqueById} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {Author, Category, Post} from './types';

const addPosts = (state: Post[], payload: {posts: Post[]}) => uniqueById([...state, ...payload.posts]);

export const blogPosts = slice<Post[]>([], {
  FETCH_WP_POSTS: addPosts,
});

/** Posts that were asked for one by one. */
export const blogSinglePosts = slice<Post[]>([], {FETCH_WP_POST: addPosts});

/** The featured posts, new ones before the others. */
export const blogFeaturedPosts = slice<Post[]>([], {
  FETCH_WP_FEATURED_POSTS: (state, payload) => uniqueById([...payload.featuredPosts, ...state]),
});

export const blogAuthors = slice<Author[]>([], {
  FETCH_WP_AUTHORS: (state, payload) => uniqueById([...state, ...payload.authors]),
});

export const blogCategories = slice<Category[]>([], {
  FETCH_WP_CATEGORIES: (state, payload) => uniqueById([...state, ...payload.categories]),
});

export const blogCategoryPosts = slice<ById<Post[]>>(EMPTY, {
  FETCH_WP_POSTS_WITH_CATEGORY: (state, {categoryId, page = 1, ...payload}) => ({
    ...state,
    [categoryId]: addPosts((page > 1 && state[categoryId]) || [], payload),
  }),
});

/** The posts of each tag, by its slug. */
export const blogTagPosts = slice<Record<string, Post[]>>(EMPTY, {
  FETCH_WP_POSTS_WITH_TAG: (state, {tagSlug, page = 1, ...payload}) => ({
    ...state,
    [tagSlug]: addPosts((page > 1 && state[tagSlug]) || [], payload),
  }),
});

/** The related posts of each article, by its id. */
export const blogRelatedPosts = slice<ById<Post[]>>(EMPTY, {
  FETCH_WP_RELATED_POSTS: (state, payload) => ({...state, [payload.parentId]: payload.relatedPosts}),
});
