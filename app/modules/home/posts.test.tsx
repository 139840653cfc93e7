import {act, fireEvent, screen} from '@testing-library/react-native';
import {openScreen} from '#/app/testing';
import type {Post} from '#/sdk/blog/types';
import {openSdk} from '#/sdk/testing';
import {loadBlockPosts} from './blockPosts';
import {PostsBlock} from './PostsBlock';
import {postCategory} from './posts';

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

const post = (id: number) => ({id, title: {rendered: `Post ${id}`}});
const block = {type: 'category', id: '7', title: 'News'} as const;
const Home = () => <PostsBlock block={block} index={0} lang="en" categories={categories} />;

test('a section of the home repeats nothing from above it, shows three posts, and leads to the others', async () => {
  const posts = 'article/wp-json/wp/v2/posts';
  const {answer, asked} = await openSdk({path: posts, body: [11, 12, 13, 14].map(post)});
  const {where} = openScreen(Home as never);
  const other = {type: 'tag', slug: 'crime'} as const;
  await act(() => loadBlockPosts([block, {type: 'meta', endpoint: 'top'}, other], [5], 'en'));
  const requests = (await asked()).filter(({path}) => path === posts);
  expect(requests.map(({query}) => [query.categories ?? query['filter[tag]'], query.exclude])).toEqual([
    ['7', '5'],
    ['crime', '5,11,12,13'],
  ]);
  expect(screen.getAllByLabelText(/^Post/).map(card => card.props.accessibilityLabel)).toEqual([
    'Post 11',
    'Post 12',
    'Post 13',
  ]);

  // What can't be loaded again stays as it was.
  await answer([{path: posts, status: 500}]);
  await act(() => loadBlockPosts([block], [], 'en'));
  expect(screen.getAllByLabelText(/^Post/)).toHaveLength(3);

  await act(async () => fireEvent.press(screen.getByLabelText('More: News')));
  expect(where()).toMatchObject({name: 'HomeWPCategoryPostsPage', params: {categoryId: 7, lang: 'en'}});
  const [view] = (await asked()).filter(({path}) => path === 'article/view');
  expect(String(view?.body)).toContain('"current_page_type":"category","current_page_id":7');
});
