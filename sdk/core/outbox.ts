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

let sending = Promise.resolve();
let sent: Promise<void> = sending;

/** In order, so that a mark and its removal have the right result. */
export function sendKept(): void {
  const due = outbox.filter(({at}) => Date.now() - at <= KEPT_FOR);
  outbox = [];
  for (const {url, init} of due) {
    sending = sending.then(() => fetch(url, init)).then(ignore, ignore);
  }
  if (due.length > 0) sent = withinReason(sending);
}
const ignore = () => undefined;

/** Requests may hang on a new connection. Others wait for them for five seconds at most. */
function withinReason(work: Promise<void>): Promise<void> {
  let timer: ReturnType<typeof setTimeout>;
  const enough = new Promise<void>(resolve => {
    timer = setTimeout(resolve, 5000);
  });
  return Promise.race([work, enough]).finally(() => clearTimeout(timer));
}

/** Other requests wait for these, since a list that is read earlier would undo the marks. */
export const keptIsSent = () => sent;
