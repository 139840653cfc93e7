/*
 * Keeps the result of reading a post under the post object itself, so a copy with the same id is
 * read anew. The weak map lets an entry go once nothing else holds its post.
 */
import {getCurrentLang} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import type {Post} from '#/sdk/blog/types';
import type {Block} from './blocks';
import {readArticle} from './read';

export interface ArticleRow {
  id: number;
  block: Block;
}

/** An article that is opened again, or renders again, isn't read again. */
const known = new WeakMap<Post, ArticleRow[]>();

export function rowsOf(post: Post): ArticleRow[] {
  const held = known.get(post);
  if (held) return held;
  const site = {host: DeviceConfig.getSiteHost(), isFrench: getCurrentLang() === 'fr'};
  const rows = readArticle(post.content.rendered, site).map((block, id) => ({id, block}));
  known.set(post, rows);
  return rows;
}
