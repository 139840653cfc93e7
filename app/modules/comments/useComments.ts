import {useState} from 'react';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useOnAction} from '#/app/store/onAction';
import {type PagesSource, usePages} from '#/app/store/usePages';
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

  // One more than a preview shows tells whether others follow.
  const first = preview < perPage ? preview + 1 : perPage;
  const next = read.ids.length < perPage ? perPage - read.ids.length : perPage;
  const source: PagesSource<Thread> = {
    async ask(isFirst) {
      const answer = await handle('comments').doFetchComments({
        ...of,
        order: options.order,
        nbpp: isFirst ? first : next,
        since_id: isFirst ? undefined : read.ids.at(-1),
        ...(hasThreads && {replies: 0}),
      });
      return answer?.payload;
    },
    take({comments, total, status, is_subscribed = false}, isFirst) {
      const ids = pluckIds(comments);
      setRead({
        ids: isFirst ? ids.slice(0, preview) : [...read.ids, ...ids],
        order: options.order,
        hasMore: sentLength(comments) >= (isFirst ? first : next),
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
