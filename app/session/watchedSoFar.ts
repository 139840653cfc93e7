import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {type Attempt, attempt, handle} from '#/app/store/handle';
import {ApiSdk} from '#/sdk';
import {isOutAt} from '#/sdk/core/dates';
import {inTime} from '#/sdk/core/inTime';
import {inOrder, isWhole} from '#/sdk/shows/episodes';
import type {FoundEpisode} from '#/sdk/shows/types';

/** Requests under way at the same time. */
const AT_ONCE = 4;
/** A request may hang. */
const PATIENCE = 20_000;
const [SOON, LATER] = [1000, 30_000];

const read = () => AppStorage.watchedSoFar.get(ApiSdk.user.userId ?? 0);
const write = (watched: Record<number, string | null>) =>
  AppStorage.watchedSoFar.set(ApiSdk.user.userId ?? 0, watched);

/** How much of what the member has done the service has still to be told. */
export const countUnsent = () => AppStore.getState().changes.waiting.length + Object.keys(read()).length;

let underWay: Promise<void> | undefined;

/**
 * Marks shows that the member has added up to where they are: the code of an episode by show, or null for the latest.
 * What the service can't be told now stays on the phone, and is told later or at the next start.
 */
export function markWatchedSoFar(watched: Record<number, string | null> = {}): Promise<void> {
  if (Object.keys(watched).length > 0) write({...read(), ...watched});
  underWay ??= markAll().finally(() => {
    underWay = undefined;
  });
  return underWay;
}

async function markAll() {
  const {token} = AppStore.getState().user;
  for (let wait = SOON; ; wait = Math.min(2 * wait, LATER)) {
    const waiting = Object.entries(read());
    if (waiting.length === 0) return;
    // All are found before the first is marked, since reads wait for changes.
    const found = await findEpisodes(waiting);
    if (AppStore.getState().user.token !== token) return;
    for (const episodeId of found.values()) {
      if (episodeId !== null) void handle('shows').doMarkEpisodeAsWatched({episodeId, bulk: true});
    }
    const left = Object.entries(read()).filter(([showId]) => !found.has(showId));
    write(Object.fromEntries(left));
    if (left.length === 0) return;
    if (found.size > 0) wait = SOON;
    await new Promise(resolve => setTimeout(resolve, wait));
  }
}

/** The episodes' ids by show, null where the service knows none. Ends when it is busy or can't be reached. */
async function findEpisodes(watched: [showId: string, code: string | null][]) {
  const found = new Map<string, number | null>();
  const waiting = [...watched];
  async function work() {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const [showId, code] = next;
      const {answer, refusal} = (await inTime(findWatched(Number(showId), code), PATIENCE)) ?? {};
      if (answer || refusal) found.set(showId, answer?.payload.episode.id ?? null);
      else waiting.length = 0;
    }
  }
  await Promise.all(Array.from({length: AT_ONCE}, work));
  return found;
}

/**
 * Finds the last episode that somebody has watched, by its code, or the latest without one. Announced episodes have
 * codes, too: whoever has come to one of those has watched all that is out.
 */
export async function findWatched(
  showId: number,
  code: string | null,
): Promise<Attempt<{payload: {episode: FoundEpisode}}>> {
  const latest = () => attempt('shows').doFetchLatestEpisode({showId});
  if (code === null) return latest();
  const named = await attempt('shows').doFetchEpisodeByCode({showId, code});
  const episode = named.answer?.payload.episode;
  if (!episode || !isWhole(episode) || isOutAt(Date.now(), episode.date)) return named;
  const last = await latest();
  // The date of an old one may be unknown, too.
  return last.answer && inOrder(episode, last.answer.payload.episode) < 0 ? named : last;
}
