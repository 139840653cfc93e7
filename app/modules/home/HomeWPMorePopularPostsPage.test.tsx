import {fireEvent, screen} from '@testing-library/react-native';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import {HomeWPMorePopularPostsPage} from './HomeWPMorePopularPostsPage';

test('the most read articles go on after one that can’t be used', async () => {
  const articles = Array.from({length: 12}, (_, id) =>
    id === 0 ? {} : {id, title: {rendered: `No. ${id}`}},
  );
  const path = 'home/popular_articles';
  await openSdk({path, body: {articles: articles.slice(0, 10)}, times: 1}, {path, body: {articles}});
  openScreen(HomeWPMorePopularPostsPage);
  fireEvent(await screen.findByText('No. 9'), 'endReached');
  expect(await screen.findByText('No. 10')).toBeVisible();
});
