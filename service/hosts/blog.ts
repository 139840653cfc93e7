import {Hono} from 'hono';
import {inLanguage, isYes, listIn, numberIn, sliceOf} from '../lookup';
import {byDate, postRecord} from '../records/posts';
import type {StoredPost, World} from '../world';
import {AUTHORS, CATEGORIES} from '../world/catalogue/posts';
import {encode} from '../world/catalogue/text';
import type {Env} from './env';

/** The web site's blog, by the routes of its editor. They know nothing of members. */
export const blog = new Hono<Env>()
  .basePath('/article')
  .get('/wp-json/wp/v2/posts', ({req, json, var: {world}}) => {
    const posts = byDate(wanted(world, req.query(), req.queries('include[]') ?? []));
    const size = numberIn(req.query('per_page'), 10);
    const page = numberIn(req.query('page'), 1);
    if (page > 1 && (page - 1) * size >= posts.length) {
      return json(refusal('rest_post_invalid_page_number', 'There is no such page.', 400), 400);
    }
    return json(sliceOf(posts, (page - 1) * size, size).map(post => postRecord(world, post)));
  })
  .get('/wp-json/wp/v2/posts/:id', ({req, json, var: {world}}) => {
    const post = world.posts.get(Number(req.param('id')));
    return post
      ? json(postRecord(world, post))
      : json(refusal('rest_post_invalid_id', 'There is no such post.', 404), 404);
  })
  .get('/wp-json/wp/v2/users', ({json}) => json(AUTHORS))
  .get('/wp-json/wp/v2/categories', ({json}) =>
    json(CATEGORIES.map(({id, name, slug}) => ({id, name: encode(name), slug}))),
  )
  .get('/wp-json/wp/v2/tags', ({req, json}) =>
    json((req.queries('include[]') ?? []).map(id => ({id: Number(id)}))),
  )
  .get('/wp-json/menus/v1/menus/:slug', ({json, var: {world}}) =>
    json({items: [...world.posts.keys()].slice(-5).map(ID => ({ID}))}),
  )
  /** The site's statistics: posts that are read more move up in the lists. */
  .post('/view', async ({req, body, var: {world}}) => {
    const hit = JSON.parse((await req.text()).replace('wp_statistics_hit=', ''));
    const post = hit.current_page_type === 'post' && world.posts.get(hit.current_page_id);
    if (post) post.views += 1;
    return body(null, 204);
  });

function wanted(world: World, query: Record<string, string>, included: string[]): StoredPost[] {
  if (included.length > 0) return included.flatMap(id => world.posts.get(Number(id)) ?? []);
  const {categories, categories_exclude, exclude, sticky, 'filter[tag]': tag} = query;
  const ids = (text?: string) => listIn(text).map(Number);
  const isIn = ({facts}: StoredPost, wantedIds: number[]) =>
    facts.categories.some(id => wantedIds.includes(id));
  return inLanguage([...world.posts.values()], query.lang).filter(
    post =>
      (!categories || isIn(post, ids(categories))) &&
      !isIn(post, ids(categories_exclude)) &&
      !ids(exclude).includes(post.id) &&
      (!tag || post.tags.includes(tag)) &&
      (!sticky || post.isSticky === isYes(sticky)),
  );
}

const refusal = (code: string, message: string, status: number) => ({code, message, data: {status}});
