import {NO_RECORDS, toId} from '../core/records';
import {entry, type Id} from '../core/select';
import type {SdkState} from '../registry';
import type {Post} from './types';

type Posts = readonly Post[];

export const getBlogPosts = (state: SdkState) => state.blogPosts;
export const getBlogFeaturedPosts = (state: SdkState) => state.blogFeaturedPosts;
export const getBlogAuthors = (state: SdkState) => state.blogAuthors;
export const getBlogCategories = (state: SdkState) => state.blogCategories;
export const getBlogHotTopics = (state: SdkState) => state.blogHotTopics;

/** A post, from any list that has it. */
export function getBlogPost(state: SdkState, props: {postId: Id}): Post | undefined {
  const postId = toId(props.postId);
  const {blogPosts, blogFeaturedPosts, homeArticles} = state;
  const byKey = [state.blogCategoryPosts, state.blogTagPosts, state.blogRelatedPosts].flatMap(
    Object.values<Posts>,
  );
  for (const posts of [blogPosts, blogFeaturedPosts, homeArticles, ...byKey]) {
    const post = posts.find(({id}) => id === postId);
    if (post) return post;
  }
  return undefined;
}

export const getBlogCategoryPosts = (state: SdkState, {categoryId}: {categoryId: Id}): Posts =>
  entry(state.blogCategoryPosts, categoryId) ?? NO_RECORDS;

export const getBlogTagPosts = (state: SdkState, {tagSlug}: {tagSlug: string}): Posts =>
  state.blogTagPosts[tagSlug] ?? NO_RECORDS;

export const getBlogRelatedPosts = (state: SdkState, {parentId}: {parentId: Id}): Posts =>
  entry(state.blogRelatedPosts, parentId) ?? NO_RECORDS;
