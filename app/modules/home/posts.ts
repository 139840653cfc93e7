import type {Author, Category, Post} from '#/sdk/blog/types';
import {editedText} from '#/sdk/core/schema';

/** What the blog sends is markup, titles too. */
const plain = editedText('');

export const postTitle = ({title}: Post) => plain(title.rendered);
export const postExcerpt = ({excerpt}: Post) => plain(excerpt.rendered);

export const postExtras = ({acf}: Post) => acf || {};

export const postAuthor = (authors: readonly Author[], {author}: Post) =>
  authors.find(({id}) => id === author)?.name ?? 'Tellvantis';

/** What a post is labelled with: its only category. That of links isn't shown, and the radio's only if it is alone. */
export function postCategory(categories: readonly Category[], {categories: ids}: Post) {
  const names = ids.flatMap(id => {
    const name = categories.find(category => category.id === id)?.name;
    return !name || name === 'Link' || (name === 'La radio' && ids.length > 1) ? [] : [name];
  });
  return names.length === 1 ? names[0] : undefined;
}

export const postComments = (post: Post) => Number.parseInt(`${postExtras(post).comments}`, 10) || 0;

/** Sorts the newest first. */
export const byDate = (one: Post, other: Post) => other.date.localeCompare(one.date);
