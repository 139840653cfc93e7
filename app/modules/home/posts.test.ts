import type {Post} from '#/sdk/blog/types';
import {postCategory, postTitle} from './posts';

const categories = [
  {id: 1, name: 'News'},
  {id: 2, name: 'La radio'},
  {id: 3, name: 'Link'},
  {id: 4, name: 'Guides'},
];

test.each([
  [[1], 'News'],
  [[2], 'La radio'],
  [[1, 2], 'News'],
  [[3, 1], 'News'],
  [[1, 4], undefined],
  [[9], undefined],
  [[], undefined],
])('a post in the categories %j is labelled %s', (ids, label) => {
  expect(postCategory(categories, {categories: ids} as unknown as Post)).toBe(label);
});

test('titles of the blog are shown without their markup', () => {
  const title = {rendered: 'Why <em>Dark</em> ends &#038; what remains'};
  expect(postTitle({title} as Post)).toBe('Why Dark ends & what remains');
});
