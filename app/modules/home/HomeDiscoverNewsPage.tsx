import {getCurrentLang, getString} from '#/app/i18n';
import type {ScreenProps} from '#/app/services/routes';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {getBlogPosts} from '#/sdk/blog/selectors';
import {PostsPage} from './PostsPage';
import {byDate} from './posts';

/** The blog's latest posts, beginning with those that the home has. */
export function HomeDiscoverNewsPage({route}: ScreenProps<'HomeDiscoverNewsPage'>) {
  const lang = route.params?.lang ?? getCurrentLang();
  const known = getBlogPosts(AppStore.getState());
  return (
    <PostsPage
      title={getString('Blog.featured')}
      kept={known.length > 0 ? [...known].sort(byDate) : undefined}
      postsBeforeAds={2}
      ask={async page => (await handle('blog').doFetchBlogPosts({page, lang}))?.payload.posts}
    />
  );
}
