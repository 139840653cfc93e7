import {useSyncExternalStore} from 'react';
import {getCurrentLang} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import type {Post} from '#/sdk/blog/types';
import {NO_RECORDS} from '#/sdk/core/records';
import {postExcerpt} from '../posts';
import {type Block, textOf} from './blocks';
import {readArticle} from './read';

export interface ArticleRow {
  id: number;
  block: Block;
}

/** As many as the first screen may need. */
const FIRST_ROWS = 12;

/** Articles of the radio begin with the excerpt, which stands above already. */
function repeatsExcerpt(block: Block | undefined, post: Post) {
  if (block?.kind !== 'text') return false;
  return evenly(textOf(block.text)) === evenly(postExcerpt(post));
}
const evenly = (text: string) => text.replace(/\s+/g, ' ').trim();

/** Reads the first rows at once, and the others while somebody follows. */
function beginReading(post: Post) {
  const parts = readArticle(post.content?.rendered ?? '', {
    host: DeviceConfig.getSiteHost(),
    radioHost: DeviceConfig.getRadioStreamHost(),
    isFrench: getCurrentLang() === 'fr',
  });
  const followers = new Set<() => void>();
  let rows: readonly ArticleRow[] = NO_RECORDS;
  let isRead = false;

  function readOn() {
    const {value, done} = parts.next();
    isRead = done === true;
    const blocks = value && repeatsExcerpt(value[0], post) ? value.slice(1) : value;
    // A row that stays the same doesn't render again.
    rows = blocks?.map((block, id) => (rows[id]?.block === block ? rows[id] : {id, block})) ?? rows;
  }
  while (!isRead && rows.length < FIRST_ROWS) readOn();

  function readInTurn() {
    if (isRead || followers.size === 0) return;
    readOn();
    for (const follower of followers) follower();
    setTimeout(readInTurn);
  }
  return {
    getRows: () => rows,
    follow(follower: () => void) {
      followers.add(follower);
      setTimeout(readInTurn);
      return () => void followers.delete(follower);
    },
  };
}

/** An article that is opened again isn't read again. */
const readings = new WeakMap<Post, ReturnType<typeof beginReading>>();

function readingOf(post: Post) {
  const reading = readings.get(post) ?? beginReading(post);
  readings.set(post, reading);
  return reading;
}

const nothing = {getRows: () => NO_RECORDS, follow: () => () => undefined};

/** The rows of an article's page, as far as it has been read. */
export function useRows(post: Post | undefined): readonly ArticleRow[] {
  const {follow, getRows} = post ? readingOf(post) : nothing;
  return useSyncExternalStore<readonly ArticleRow[]>(follow, getRows);
}
