import {getCurrentLang} from '#/app/i18n';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import type {Post} from '#/sdk/blog/types';
import {inTime} from '#/sdk/core/inTime';
import {createRuns} from '#/sdk/core/late';
import {pluckIds} from '#/sdk/core/records';
import type {HomeBlock} from '#/sdk/home/types';
import {keepOnly, settle} from './blocks';
import {getHomeLanguage} from './language';
import {sendPageView} from './pageViews';
import {keyOf, rowsOf} from './rows';
import {loadTrending} from './trending';

/** How many posts a block shows. A fourth one tells that there are more. */
export const POSTS_PER_BLOCK = 3;

const runs = createRuns();

/** Asks what the home is made of. Its rows then fill one after the other, from the top. A later call ends an earlier one. */
export async function loadHome() {
  const isLatest = runs.start();
  const lang = getHomeLanguage();
  const blog = handle('blog');
  const [blocks, featured] = await Promise.all([
    handle('home').doFetchHomeBlocks({app: 1, locale: lang}),
    blog.doFetchBlogFeaturedPosts({lang}),
    blog.doFetchBlogAuthors(),
    blog.doFetchBlogCategories(),
    getCurrentLang() !== 'fr' && blog.doFetchBlogPosts({page: 1, lang}),
  ]);
  if (!isLatest()) return blocks;
  void sendPageView();
  settle('featured', featured?.payload.featuredPosts);
  if (blocks) void fillRows(pluckIds(featured?.payload.featuredPosts ?? []), lang, isLatest);
  return blocks;
}

/** No post stands on the home twice: each row leaves out what is shown above it. */
async function fillRows(featured: number[], lang: string, isWanted: () => boolean) {
  const rows = rowsOf(AppStore.getState());
  keepOnly(rows.map(keyOf));
  const shown = new Set(featured);
  for (const row of rows) {
    if (!isWanted()) return;
    if (row === 'welcome' || row === 'trending') await forAWhile(loadTrending());
    if (typeof row === 'string') continue;
    const settleRow = (posts?: readonly Post[]) => {
      if (isWanted()) settle(keyOf(row), posts);
    };
    if (row.block.type === 'meta') {
      await forAWhile(fillFromService(row.block).then(() => settleRow()));
      continue;
    }
    const posts = await fetchPosts(row.block, lang, [...shown]);
    settleRow(posts?.slice(0, POSTS_PER_BLOCK + 1));
    for (const {id} of posts?.slice(0, POSTS_PER_BLOCK) ?? []) shown.add(id);
  }
}

/** Rows begin in their order, but one without posts holds up the others only so long. */
const forAWhile = (filling: Promise<unknown>) => inTime(filling, 2000);

async function fetchPosts({type, id, slug: tagSlug = ''}: HomeBlock, lang: string, excludedIds: number[]) {
  const blog = handle('blog');
  const wanted = {page: 1, lang, excludedIds};
  const answer =
    type === 'post'
      ? await blog.doFetchBlogPost({postId: Number(id)})
      : type === 'category'
        ? await blog.doFetchBlogCategoryPosts({...wanted, categoryId: Number(id), limit: POSTS_PER_BLOCK + 1})
        : await blog.doFetchBlogTagPosts({...wanted, tagSlug});
  return answer?.payload.posts;
}

/** What these rows show is in the store. */
function fillFromService({endpoint, config = {}}: HomeBlock): Promise<unknown> {
  const home = handle('home');
  const {banner_id: bannerId = 0, platform_id: platformId = 0} = config;
  switch (endpoint) {
    case 'popular_articles':
      return home.doFetchHomePopularArticles({limit: POSTS_PER_BLOCK + 1, locale: getCurrentLang()});
    case 'banner':
      return home.doFetchHomeBanner({bannerId});
    case 'reco':
      return home.doFetchHomeRecommendation();
    case 'trailers':
      return home.doFetchHomeTrailers();
    case 'popular':
      return home.doFetchHomePopular();
    case 'popular_platform':
      return home.doFetchHomePopularPlatform({platformId});
    default:
      return home.doFetchHomeTop();
  }
}
