import type {Count} from '#/sdk/shows/types';

interface TimelineCommentsProps {
  of: {kind: 'event' | 'poll' | 'article'; id: number};
  /** As the target's record has it. */
  count?: Count;
  /** How many are the member's own. */
  ownCount?: Count;
  /** They may tell what the member has not seen yet, and wait behind a button. */
  isSpoiler?: boolean;
  /** The page shows nothing but this target, so it loads many at once. */
  isSingle?: boolean;
  /** Each new value loads the comments again. */
  refresh?: unknown;
  canSubscribe?: boolean;
}

/** The first comments under an event, a poll or an article, more on demand, and the field to write one. */
export function TimelineComments(_: TimelineCommentsProps) {
  return null;
}
