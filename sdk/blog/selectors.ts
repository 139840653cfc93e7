import {NO_RECORDS, toId} from '../core/records';
import {entry, type Id} from '../core/select';
import type {SdkState} from '../registry';
import type {Post} from './types';

type Posts = readonly Post[];

export const getBlogPosts = (state: SdkState) => state.blogPosts;
export const getBlogAuthors = (state: SdkState) => state.blogAuthors;
export const getBlogCategories = (state: SdkState) => state.blogCategories;

function getLists(state: SdkState): Posts[] {
  const {blogPosts, blogSinglePosts, blogFeaturedPosts, homeArticles} = state;
  const byKey = [state.blogCategoryPosts, state.blogTagPosts, state.blogRelatedPosts];
  return [
    blogPosts,
    blogSinglePosts,
    blogFeaturedPosts,
    homeArticles,
    ...byKey.flatMap(Object.values<Posts>),
  ];
}

const isFull = ({content}: Post) => Boolean(content?.rendered);

/** A post with its text, from any list that has it. */
export function getBlogPost(state: SdkState, props: {postId: Id}): Post | undefined {
  const postId = toId(props.postId);
  for (const posts of getLists(state)) {
    const post = posts.find(each => each.id === postId && isFull(each));
    if (post) return post;
  }
  return undefined;
}

/** All posts whose text is known. Some come twice. */
export const getFullPosts = (state: SdkState): Post[] =>
  getLists(state).flatMap(posts => posts.filter(isFull));

export const getBlogCategoryPosts = (state: SdkState, {categoryId}: {categoryId: Id}): Posts =>
  entry(state.blogCategoryPosts, categoryId) ?? NO_RECORDS;

export const getBlogRelatedPosts = (state: SdkState, {parentId}: {parentId: Id}): Posts =>
  entry(state.blogRelatedPosts, parentId) ?? NO_RECORDS;
