import {AppStorage} from '#/app/services/storage';
import {pluckIds} from '#/sdk/core/records';
import {AppStore} from '.';
import {keepArticles} from './keptArticles';

/** The higher its id, the later it came out. */
const article = (id: number, length = 24_000) => ({
  id,
  date: `2026-01-${10 + id}T09:00:00`,
  link: '',
  title: {rendered: `Article ${id}`},
  excerpt: {rendered: ''},
  content: {rendered: 'x'.repeat(length)},
  author: 1,
  categories: [],
  acf: false as const,
});
const load = (...posts: ReturnType<typeof article>[]) =>
  AppStore.dispatch({type: 'FETCH_WP_POSTS', payload: {posts}});

test('the latest articles are kept as far as there is room, and a huge one takes nobody’s place', async () => {
  await load(article(1), article(2), article(30, 600_000));
  keepArticles();
  await AppStore.dispatch({type: 'USER_LOGOUT'});
  await load(...Array.from({length: 19}, (_, index) => article(21 - index)));
  keepArticles();
  expect(pluckIds(AppStorage.articles.get())).toEqual(Array.from({length: 20}, (_, index) => 21 - index));
});
