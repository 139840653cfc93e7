import type {Post} from '#/sdk/blog/types';
import {byMost} from '../lookup';
import type {StoredPost, World} from '../world';
import {commentCountOf} from './parts';

const RELATED = 4;

export function postRecord(world: World, post: StoredPost): Post {
  const {facts, language, tags} = post;
  const likeness = (other: StoredPost) => tags.filter(tag => other.tags.includes(tag)).length;
  const related = [...world.posts.values()]
    .filter(other => other !== post && other.language === language && likeness(other) > 0)
    .sort(byMost(likeness))
    .slice(0, RELATED);
  return {
    ...facts,
    'jetpack-related-posts': related.map(({id}) => ({id})),
    acf: facts.acf && {...facts.acf, comments: commentCountOf(world, 'article', post.id) || false},
  };
}

/** Sorts posts, the latest first. */
export const byDate = (posts: readonly StoredPost[]): StoredPost[] =>
  [...posts].sort((one, other) => other.facts.date.localeCompare(one.facts.date));
