import {DeviceConfig} from '#/app/services/deviceConfig';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {inTime} from '#/sdk/core/inTime';
import {idsAbout, isWhole} from '#/sdk/timelines/subjects';
import type {TimelineEvent} from '#/sdk/timelines/types';

const TYPES = 'markas,add_serie,film_add,badge,friend_add,archive,unarchive,del_serie,season_watched,comment';

/** How long a page waits for its movies alone, in milliseconds. Then their cards wait by themselves. */
const PATIENCE = 1000;

/** Even on tablets, where two stand side by side. */
const EVENTS_PER_PAGE = DeviceConfig.isTablet() ? 16 : 15;

/**
 * Reads a page of the feed. Resolves with the events that are new, and with nothing after a failure. The first page
 * takes the place of all before it.
 */
export async function fetchFeedTimeline(page = 1) {
  const before = page === 1 ? [] : AppStore.getState().timelinesFeed;
  const answer = await handle('timelines').doFetchFeedTimeline({
    page,
    nbpp: EVENTS_PER_PAGE,
    types: TYPES,
  });
  if (!answer) return;
  return withSubjects(answer.payload.events, before);
}

interface MemberPage {
  memberId: number;
  /** The last event of the page before. */
  since_id?: number;
  nbpp?: number;
}

/** Reads a page of what a member did. Resolves with its events, and with nothing after a failure. */
export async function fetchMemberTimeline({memberId, nbpp = 10, ...params}: MemberPage) {
  const before = AppStore.getState().timelinesMembers[memberId] ?? [];
  const answer = await handle('timelines').doFetchMemberTimeline({
    ...params,
    nbpp,
    memberId,
    types: TYPES,
  });
  if (!answer) return;
  await withSubjects(answer.payload.events, before);
  return answer.payload.events;
}

/**
 * The new events, when the titles that they are about have come: all in three requests. Without those, comments would be
 * covered at first, and move what stands below them a moment later.
 */
async function withSubjects(events: readonly TimelineEvent[], before: readonly number[]) {
  const known = new Set(before);
  const added = events.filter(({id}) => !known.has(id));
  const state = AppStore.getState();
  const movieIds = idsAbout('movie', added).filter(id => !isWhole(state, {kind: 'movie', id}));
  const movies = movieIds.length > 0 && handle('movies').doFetchManyMovies({movieIds});
  await Promise.all([
    handle('shows').doFetchManyEpisodes({episodeIds: idsAbout('episode', added)}),
    handle('shows').doFetchManyShows({showIds: idsAbout('show', added)}),
  ]);
  if (movies) await inTime(movies, PATIENCE);
  return added;
}
