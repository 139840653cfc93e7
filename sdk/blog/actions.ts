import {ApiError} from '../core/errors';
import {fetchOnline, readAnswer} from '../core/http';
import {sendChange} from '../core/outbox';
import {pluckIds} from '../core/records';
import type {Request} from '../core/request';
import {list, type Parser, parseAnswer} from '../core/schema';
import {config} from '../core/session';
import {author, blogTag, category, hotTopic, post} from './schema';
import type {PageView} from './types';

/** Pages that are no articles, such as the terms. */
const NO_ARTICLES = 2848;

type Pair = [name: string, value: string | number | undefined];

/** The blog belongs to the web site, which takes no member's token. */
async function read(route: string, pairs: Pair[] = []): Promise<unknown> {
  const query = pairs
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name}=${encode(String(value))}`)
    .join('&');
  const address = `${config.siteUrl}/article/wp-json/${route}${query && `?${query}`}`;
  return readAnswer(await fetchOnline(address)).catch(withReason);
}

/** The blog gives one reason, as a word, where the service lists numbers. */
function withReason(error: unknown): never {
  if (!(error instanceof ApiError && error.json?.code)) throw error;
  const {statusCode, message, json} = error;
  throw new ApiError(statusCode, statusCode, message, {...json, errors: [json.code]});
}

/** The commas between ids stay as they are. */
const encode = (value: string) => encodeURIComponent(value).replaceAll('%2C', ',');

async function readList<T>(route: string, pairs: Pair[], of: Parser<T | undefined>): Promise<T[]> {
  const found = await read(route, pairs).catch(error => {
    if (error instanceof ApiError && isPastTheEnd(error.json)) return [];
    throw error;
  });
  return parseAnswer(isPastTheEnd(found) ? [] : (found ?? []), list(of)());
}

/** For the page after the last one, the blog answers with an error instead of an empty list. It may say status 200. */
const isPastTheEnd = (answer: unknown) =>
  (answer as {code?: string} | null)?.code === 'rest_post_invalid_page_number';

interface PostParams {
  page?: number;
  lang?: string;
}
const without = (ids: number[]): Pair[] => (ids.length > 0 ? [['exclude', ids.join(',')]] : []);

export const doFetchBlogPosts =
  ({page, lang}: PostParams): Request<'FETCH_WP_POSTS'> =>
  async dispatch => {
    const posts = await readList(
      'wp/v2/posts',
      [
        ['sticky', 'false'],
        ['page', page],
        ['lang', lang],
        ['categories_exclude', NO_ARTICLES],
      ],
      post(),
    );
    return dispatch({type: 'FETCH_WP_POSTS', payload: {page, lang, posts}});
  };

export const doFetchBlogFeaturedPosts =
  ({lang}: {lang?: string}): Request<'FETCH_WP_FEATURED_POSTS'> =>
  async dispatch => {
    const featuredPosts = await readList(
      'wp/v2/posts',
      [
        ['sticky', 'true'],
        ['lang', lang],
        ['categories_exclude', NO_ARTICLES],
      ],
      post(),
    );
    return dispatch({type: 'FETCH_WP_FEATURED_POSTS', payload: {lang, featuredPosts}});
  };

export const doFetchBlogPost =
  ({postId}: {postId: number}): Request<'FETCH_WP_POST'> =>
  async dispatch => {
    const found = parseAnswer(await read(`wp/v2/posts/${encodeURIComponent(postId)}`), post());
    return dispatch({type: 'FETCH_WP_POST', payload: {postId, posts: [found]}});
  };

export const doFetchBlogCategoryPosts =
  ({
    page,
    lang,
    categoryId,
    excludedIds = [],
    limit = 10,
  }: PostParams & {
    categoryId: number;
    excludedIds?: number[];
    limit?: number;
  }): Request<'FETCH_WP_POSTS_WITH_CATEGORY'> =>
  async dispatch => {
    const posts = await readList(
      'wp/v2/posts',
      [
        ['page', page],
        ['lang', lang],
        ['categories', categoryId],
        ['per_page', limit],
        ...without(excludedIds),
      ],
      post(),
    );
    return dispatch({
      type: 'FETCH_WP_POSTS_WITH_CATEGORY',
      payload: {page, lang, limit, categoryId, excludedIds, posts},
    });
  };

export const doFetchBlogTagPosts =
  ({
    page,
    lang,
    tagSlug,
    excludedIds = [],
  }: PostParams & {tagSlug: string; excludedIds?: number[]}): Request<'FETCH_WP_POSTS_WITH_TAG'> =>
  async dispatch => {
    const posts = await readList(
      'wp/v2/posts',
      [['page', page], ['lang', lang], ['filter[tag]', tagSlug], ...without(excludedIds)],
      post(),
    );
    return dispatch({type: 'FETCH_WP_POSTS_WITH_TAG', payload: {page, lang, tagSlug, excludedIds, posts}});
  };

/** Fetches the posts related to an article, from its own list of them. */
export const doFetchBlogRelatedPosts =
  ({
    parentId,
    relatedPosts: related,
  }: {
    parentId: number;
    relatedPosts: {id: number}[];
  }): Request<'FETCH_WP_RELATED_POSTS'> =>
  async dispatch => {
    const relatedPosts = await readList(
      'wp/v2/posts',
      [['categories_exclude', NO_ARTICLES], ...including(pluckIds(related))],
      post(),
    );
    return dispatch({type: 'FETCH_WP_RELATED_POSTS', payload: {parentId, relatedPosts}});
  };
const including = (ids: number[]) => ids.map((id): Pair => ['include[]', id]);

export const doFetchBlogAuthors = (): Request<'FETCH_WP_AUTHORS'> => async dispatch => {
  const authors = await readList('wp/v2/users', [['per_page', 50]], author());
  return dispatch({type: 'FETCH_WP_AUTHORS', payload: {authors}});
};

export const doFetchBlogCategories = (): Request<'FETCH_WP_CATEGORIES'> => async dispatch => {
  const categories = await readList('wp/v2/categories', [['per_page', 100]], category());
  return dispatch({type: 'FETCH_WP_CATEGORIES', payload: {categories}});
};

/** For screens to come: none asks for it yet. */
export const doFetchBlogTags =
  ({tagIds}: {tagIds: number[]}): Request<'FETCH_WP_TAGS'> =>
  async dispatch => {
    const tags = await readList('wp/v2/tags', including(tagIds), blogTag());
    return dispatch({type: 'FETCH_WP_TAGS', payload: {tagIds, tags}});
  };

const hotTopics: Record<string, string> = {de: 'aktuelle-themen', es: 'temas-actuales'};

/** For screens to come: none asks for it yet. */
export const doFetchBlogHotTopics =
  ({lang}: {lang?: string}): Request<'FETCH_WP_HOT_TOPICS'> =>
  async dispatch => {
    const menu = hotTopics[lang ?? ''] ?? 'sujets-chauds';
    const answer = parseAnswer(await read(`menus/v1/menus/${menu}`), {items: list(hotTopic())([])});
    return dispatch({type: 'FETCH_WP_HOT_TOPICS', payload: {lang, ...answer}});
  };

/** Counts a page as read, in the form that the web site's statistics expect. */
export const doSendBlogAnalytics =
  (view: PageView): Request<'SEND_WP_ANALYTICS'> =>
  async dispatch => {
    const hit = {
      browser: view.browser || null,
      platform: view.platform || null,
      version: view.version || null,
      referred: view.referred || undefined,
      ip: view.ip || null,
      current_page_type: view.current_page_type || null,
      current_page_id: view.current_page_id || null,
      ua: view.ua || null,
      timestamp: view.timestamp || null,
      page_uri: view.page_uri || null,
      track_all: '1',
      api: 'wp-json',
      base: view.base || null,
    };
    await sendChange({
      method: 'POST',
      address: `article/view?_=${view.timestamp}`,
      // The statistics read it as it is.
      body: `wp_statistics_hit=${JSON.stringify(hit)}`,
      isForSite: true,
    });
    return dispatch({type: 'SEND_WP_ANALYTICS', payload: view});
  };
