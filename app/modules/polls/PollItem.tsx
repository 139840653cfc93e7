interface PollItemProps {
  /** Without one it shows the service's latest poll, and offers the next after a vote. */
  pollId?: number;
  /** The page shows nothing but this poll. */
  isSingle?: boolean;
  /** Each new value loads the latest poll again. */
  refresh?: unknown;
}

/** A question to all members, with the answers to choose from or their results. */
export function PollItem(_: PollItemProps) {
  return null;
}
