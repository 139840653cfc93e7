import {useState} from 'react';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useOnAction} from '#/app/store/onAction';
import {type PagesSource, usePages} from '#/app/store/usePages';
import type {CommentParams} from '#/sdk/comments/actions';
import type {Target} from '#/sdk/comments/targets';
import type {Comment, Thread} from '#/sdk/comments/types';
import {NO_RECORDS, pluckIds} from '#/sdk/core/records';
import {sentLength} from '#/sdk/core/schema';
import {entry, recordsOf} from '#/sdk/core/select';

type Order = 'asc' | 'desc';

/** The order in which the member wants all comments but those in the feed. */
export const useCommentsOrder = (): Order =>
  useSelector(({filters}) =>
    filters.comments.FILTER_COMMENTS_ORDER === 'FILTER_COMMENTS_RECENT' ? 'desc' : 'asc',
  );

interface Options {
  order: Order;
  /** How many a touch on the button brings. */
  perPage: number;
  /** How many to begin with, if fewer. */
  preview?: number;
  /** Answers have a page of their own. */
  hasThreads?: boolean;
  /** The first ones, where they are known, and how many there are in all. New ones begin a preview anew. */
  kept?: readonly Comment[];
  count?: number;
}

interface Page extends Thread {
  /** Others may follow. */
  isFull: boolean;
}

async function readPage(page: Target & CommentParams & {nbpp: number}): Promise<Page | undefined> {
  const answer = await handle('comments').doFetchComments(page);
  if (!answer) return;
  const {comments} = answer.payload;
  const isFull = sentLength(comments) >= page.nbpp;
  // What can't be used has no number to go on from. If there is nothing else, a longer page reaches past it.
  return isFull && comments.length === 0
    ? readPage({...page, nbpp: 2 * page.nbpp})
    : {...answer.payload, isFull};
}

/**
 * The comments on something, as far as they were read. What the member writes joins them at once, and what is removed
 * goes. The screen calls `refresh` first, unless `kept` is enough to begin with.
 */
export function useComments(of: Target, options: Options) {
  const {perPage, preview = perPage, hasThreads = false, kept = NO_RECORDS, count = 0} = options;
  const start = () => ({
    ids: pluckIds(kept),
    order: options.order,
    hasMore: kept.length < count,
    isClosed: false,
    isSubscribed: false,
    total: undefined as number | undefined,
  });
  const [read, setRead] = useState(start);
  const [known, setKnown] = useState(kept);
  if (known !== kept) {
    setKnown(kept);
    if (preview < perPage && kept.some(comment => !known.includes(comment))) setRead(start());
  }
  const [written, setWritten] = useState<readonly number[]>(NO_RECORDS);

  const hasPreview = preview < perPage;
  const source: PagesSource<Page> = {
    ask(isFirst) {
      const page = {...of, order: options.order, ...(hasThreads && {replies: 0 as const})};
      // One more than a preview shows tells whether others follow.
      if (isFirst) return readPage({...page, nbpp: hasPreview ? preview + 1 : perPage});
      const {length} = read.ids;
      const nbpp = hasPreview && length <= preview ? perPage - length : perPage;
      return readPage({...page, nbpp, since_id: read.ids.at(-1)});
    },
    take({comments, isFull, total, status, is_subscribed = false}, isFirst) {
      const ids = pluckIds(comments);
      setRead({
        ids: isFirst ? ids.slice(0, preview) : [...read.ids, ...ids],
        order: options.order,
        hasMore: isFull,
        isClosed: status === 'closed',
        isSubscribed: is_subscribed,
        total: total ?? undefined,
      });
    },
    hasMore: () => read.hasMore,
  };
  const pages = usePages(source, options.kept !== undefined);

  useOnAction('ADD_COMMENT', ({kind, id, comment}) => {
    const isHere = kind === of.kind && id === of.id && !(hasThreads && comment.in_reply_to);
    if (isHere) setWritten(ids => [...ids, comment.id]);
  });

  const ids = sorted([...new Set([...read.ids, ...written])], read.order);
  const comments: readonly Comment[] = useSelector(state => recordsOf(ids, state.comments, entry));
  const {state, again, refresh} = pages;
  return {
    ...read,
    comments,
    load: {state, again},
    refresh,
    more: () => (state === 'failed' ? again() : pages.next()),
  };
}

/** The service numbers comments as they come. */
const sorted = (ids: number[], order: Order) =>
  ids.sort((one, other) => (order === 'asc' ? one - other : other - one));
