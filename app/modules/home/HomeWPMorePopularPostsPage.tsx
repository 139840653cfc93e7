import {getCurrentLang} from '#/app/i18n';
import type {ScreenProps} from '#/app/services/routes';
import {handle} from '#/app/store/handle';
import {asPage, sentLength} from '#/sdk/core/schema';
import {PostsPage} from './PostsPage';

/** The articles that are read most. */
export const HomeWPMorePopularPostsPage = ({route}: ScreenProps<'HomeWPMorePopularPostsPage'>) => (
  <PostsPage
    title={route.params?.title}
    ask={async (page, limit) => {
      // The service gives all up to a number.
      const answer = await handle('home').doFetchHomePopularArticles({
        limit: page * limit,
        locale: getCurrentLang(),
      });
      const articles = answer?.payload.articles;
      return articles && asPage(articles, sentLength(articles) - (page - 1) * limit);
    }}
  />
);
