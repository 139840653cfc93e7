/**
 * Changes that were refused offline and go out by themselves once the connection is back.
 *
 * Only what is harmless to send twice and still wanted a minute later is kept. Never a login, a sign-up, a
 * password, a comment or a report: the member is told that those failed, and repeats them.
 */
const REPEATABLE = new Set([
  'episodes/watched',
  'episodes/hidden',
  'episodes/downloaded',
  'episodes/note',
  'seasons/watched',
  'seasons/hide',
  'seasons/note',
  'shows/show',
  'shows/archive',
  'shows/favorite',
  'shows/note',
  'movies/movie',
  'movies/favorite',
  'movies/note',
  'tags/tag',
  'members/option',
  'friends/friend',
  'friends/block',
  'article/view',
]);

/** Five tries, fifteen seconds apart. */
const KEPT_FOR = 75_000;

interface Refused {
  url: string;
  init: RequestInit;
  at: number;
}

let outbox: Refused[] = [];

export function keepForLater(path: string, url: string, init: RequestInit): void {
  const isChange = init.method !== undefined && init.method !== 'GET';
  if (isChange && REPEATABLE.has(path)) outbox.push({url, init, at: Date.now()});
}

/** One after the other, so that a tick taken back offline does not come out ticked. */
export async function sendKept(): Promise<void> {
  const due = outbox.filter(({at}) => Date.now() - at <= KEPT_FOR);
  outbox = [];
  for (const {url, init} of due) await fetch(url, init).catch(() => undefined);
}
