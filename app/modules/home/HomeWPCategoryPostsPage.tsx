import type {ScreenProps} from '#/app/services/routes';
import {handle} from '#/app/store/handle';
import {PostsPage} from './PostsPage';
import {RadioProgrammes} from './RadioProgrammes';

/** The posts of a category or a tag. */
export function HomeWPCategoryPostsPage({route}: ScreenProps<'HomeWPCategoryPostsPage'>) {
  const {categoryId, slug: tagSlug, title, lang = 'fr'} = route.params;
  async function ask(page: number) {
    const blog = handle('blog');
    if (categoryId !== undefined)
      return (await blog.doFetchBlogCategoryPosts({page, lang, categoryId}))?.payload.posts;
    if (!tagSlug) return [];
    return (await blog.doFetchBlogTagPosts({page, lang, tagSlug}))?.payload.posts;
  }
  const isRadio = title === 'La radio';
  return (
    <PostsPage
      title={title}
      ask={ask}
      insert={isRadio ? <RadioProgrammes lang={lang} /> : undefined}
      // The programmes count as one.
      postsBeforeAds={isRadio ? 2 : 3}
    />
  );
}
