import {getCurrentLang} from '#/app/i18n';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import type {Post} from '#/sdk/blog/types';
import {inTime} from '#/sdk/core/inTime';
import {createRuns} from '#/sdk/core/late';
import {pluckIds} from '#/sdk/core/records';
import type {HomeBlock} from '#/sdk/home/types';
import {getShownPosts, hasFailed, keepOnly, settle} from './blocks';
import {getHomeLanguage, isEditorial} from './language';
import {sendPageView} from './pageViews';
import {byDate} from './posts';
import {type HomeRow, keyOf, type OwnRow, rowsOf} from './rows';
import {POSTS_PER_BLOCK} from './sizes';
import {loadTrending} from './trending';

/** What a row has to show: posts, or only a sign that the store has it. Nothing after a failure. */
type Content = Promise<{posts?: readonly Post[]} | undefined>;

const runs = createRuns();

/** Asks what the home is made of. Its rows then fill by themselves. A later call ends an earlier one. */
export async function loadHome() {
  const isLatest = runs.start();
  void handle('blog').doFetchBlogAuthors();
  void handle('blog').doFetchBlogCategories();
  // They stand above all that the service composes.
  const featured = isEditorial() ? ownContent.featured?.() : undefined;
  const blocks = await handle('home').doFetchHomeBlocks({app: 1, locale: getHomeLanguage()});
  if (!isLatest()) return blocks;
  void sendPageView();
  void fillRows(() => true, isLatest, featured);
  return blocks;
}

/** Asks again for the rows that have failed. */
export async function fillGaps() {
  const isLatest = runs.join();
  // All of the home may load anew at this moment.
  await null;
  if (isLatest()) await fillRows(row => hasFailed(keyOf(row)), isLatest);
}

/** All rows are asked for at once, but for posts that leave out those above them. */
async function fillRows(isWanted: (row: HomeRow) => boolean, isLatest: () => boolean, featured?: Content) {
  const rows = rowsOf(AppStore.getState());
  keepOnly(rows.map(keyOf));
  const wanted = rows.filter(row => (typeof row === 'object' || row in ownContent) && isWanted(row));
  const asked = new Map<HomeRow, Content>(
    wanted.filter(row => !isSelected(row)).map(row => [row, (row === 'featured' && featured) || ask(row)]),
  );
  // A post that editors chose by itself stands in any case.
  const idsAbove = (row: HomeRow) =>
    isSinglePost(row)
      ? []
      : rows.slice(0, rows.indexOf(row)).flatMap(other => pluckIds(getShownPosts(keyOf(other))));
  async function fill(row: HomeRow, content: Content) {
    const found = await content;
    if (!isLatest()) return;
    const above = idsAbove(row);
    const posts = found?.posts?.filter(({id}) => !above.includes(id));
    settle(keyOf(row), found !== undefined, posts);
  }
  for (const [row, content] of asked) if (!hasPosts(row)) void fill(row, content);
  for (const row of wanted.filter(hasPosts)) {
    await inTime(fill(row, asked.get(row) ?? ask(row, idsAbove(row))), PATIENCE);
    if (!isLatest()) return;
  }
}

/** For how many milliseconds posts wait for those above them. */
const PATIENCE = 2000;

const isSinglePost = (row: HomeRow) => typeof row === 'object' && row.block.type === 'post';

/** The blog selects the posts of a category or a tag. */
const isSelected = (row: HomeRow) =>
  typeof row === 'object' && row.block.type !== 'meta' && !isSinglePost(row);

const hasPosts = (row: HomeRow) =>
  typeof row === 'object'
    ? row.block.type !== 'meta' || row.block.endpoint === 'popular_articles'
    : row !== 'trending';

/** What the home's own rows load. The others have it, or load it by themselves. */
const ownContent: {[R in OwnRow]?: () => Content} = {
  async featured() {
    const answer = await handle('blog').doFetchBlogFeaturedPosts({lang: getHomeLanguage()});
    return answer && {posts: answer.payload.featuredPosts};
  },
  async news() {
    const answer = await handle('blog').doFetchBlogPosts({page: 1, lang: getHomeLanguage()});
    return answer && {posts: [...answer.payload.posts].sort(byDate)};
  },
  trending: () => isDone(loadTrending()),
};

const ask = (row: HomeRow, excludedIds: number[] = []): Content =>
  typeof row === 'string' ? (ownContent[row]?.() ?? isDone(true)) : askForBlock(row.block, excludedIds);

async function askForBlock(
  {type, id, slug: tagSlug = '', ...block}: HomeBlock,
  excludedIds: number[],
): Content {
  if (type === 'meta') return askService(block);
  // It only leads to a page.
  if (type === 'custom') return {};
  const blog = handle('blog');
  const wanted = {page: 1, lang: getHomeLanguage(), excludedIds};
  const number = Number(id);
  // Without it, the blog would give any posts.
  if (!(type === 'post' || type === 'category' ? number : tagSlug)) return {posts: []};
  const answer =
    type === 'post'
      ? await blog.doFetchBlogPost({postId: number})
      : type === 'category'
        ? await blog.doFetchBlogCategoryPosts({...wanted, categoryId: number, limit: POSTS_PER_BLOCK + 1})
        : await blog.doFetchBlogTagPosts({...wanted, tagSlug});
  return answer && {posts: answer.payload.posts};
}

async function askService({endpoint, config = {}}: Pick<HomeBlock, 'endpoint' | 'config'>): Content {
  const home = handle('home');
  const {banner_id: bannerId = 0, platform_id: platformId = 0} = config;
  switch (endpoint) {
    case 'popular_articles': {
      // Some of them may stand above.
      const limit = 2 * POSTS_PER_BLOCK + 1;
      const answer = await home.doFetchHomePopularArticles({limit, locale: getCurrentLang()});
      return answer && {posts: answer.payload.articles};
    }
    case 'banner':
      return isDone(home.doFetchHomeBanner({bannerId}));
    case 'reco':
      return isDone(home.doFetchHomeRecommendation());
    case 'trailers':
      return isDone(home.doFetchHomeTrailers());
    case 'popular':
      return isDone(home.doFetchHomePopular());
    case 'popular_platform':
      return isDone(home.doFetchHomePopularPlatform({platformId}));
    default:
      return isDone(home.doFetchHomeTop());
  }
}

/** For what the store keeps by itself. */
const isDone = async (request: unknown): Content => ((await request) ? {} : undefined);
