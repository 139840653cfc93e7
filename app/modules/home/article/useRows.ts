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

interface Reading {
  rows: readonly ArticleRow[];
  /** It has been read to its end. */
  isWhole: boolean;
}
const NOTHING: Reading = {rows: NO_RECORDS, isWhole: false};

/** Reads the first rows at once, and the others while somebody follows. */
function beginReading(post: Post) {
  const parts = readArticle(post.content?.rendered ?? '', {
    host: DeviceConfig.getSiteHost(),
    radioHost: DeviceConfig.getRadioStreamHost(),
    isFrench: getCurrentLang() === 'fr',
  });
  const followers = new Set<() => void>();
  let reading = NOTHING;

  function readOn() {
    const {rows} = reading;
    const {value, done = false} = parts.next();
    const blocks = value && repeatsExcerpt(value[0], post) ? value.slice(1) : value;
    reading = {
      // A row that stays the same doesn't render again.
      rows: blocks?.map((block, id) => (rows[id]?.block === block ? rows[id] : {id, block})) ?? rows,
      isWhole: done,
    };
  }
  while (!reading.isWhole && reading.rows.length < FIRST_ROWS) readOn();

  function readInTurn() {
    if (reading.isWhole || followers.size === 0) return;
    readOn();
    for (const follower of followers) follower();
    setTimeout(readInTurn);
  }
  return {
    get: () => reading,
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

const unread = {get: () => NOTHING, follow: () => () => undefined};

/** The rows of an article's page, as far as it has been read. */
export function useRows(post: Post | undefined): Reading {
  const {follow, get} = post ? readingOf(post) : unread;
  return useSyncExternalStore(follow, get);
}
