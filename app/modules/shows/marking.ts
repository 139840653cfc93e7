import {formatString, getString} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {AnalyticsService} from '#/app/services/analytics';
import {events} from '#/app/services/events';
import {isDateInFuture} from '#/app/services/format';
import {NavigationService} from '#/app/services/navigation';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {fetchEpisodesToSee} from '#/app/store/reloads';
import {getShow, getShowEpisodesForSeason} from '#/sdk/shows/selectors';
import type {Episode, Season, Show} from '#/sdk/shows/types';
import {offerReview, ratings} from '../ratings';
import {lastWatched, type Progress} from './watched';

interface Marking {
  episodeId: number;
  note?: number | null;
  /** All earlier episodes of the show count as watched too. */
  bulk?: boolean;
  /** Marked by a tick in a list, which updates itself. */
  isTick?: boolean;
}

/**
 * Marks an episode as watched, at once in the store. Resolves with whether the mark counts: the service took it, or it
 * will be told when there is a connection.
 */
export async function markAsWatched({episodeId, note = null, bulk = false, isTick = false}: Marking) {
  const isListed = !isTick && mayBeToWatch(episodeId);
  ratings.checkAndDisplayRating();
  tell(episodeId, note);
  const marked = await handle('shows').doMarkEpisodeAsWatched({episodeId, bulk, note: note ?? undefined});
  if (isListed) await fetchEpisodesToSee();
  return marked !== undefined;
}

export async function markManyAsWatched(ids: readonly number[]) {
  const episodeIds = [...ids];
  ratings.checkAndDisplayRating();
  return (await handle('shows').doMarkManyEpisodeAsWatched({episodeIds, bulk: false})) !== undefined;
}

interface OfSeason {
  showId: number;
  season: number;
}

/**
 * Marks a whole season as watched, or takes that back. Every page that shows the season has its new mark at once, and the
 * lists follow. Resolves with whether the mark counts.
 */
export async function setSeasonWatched({showId, season}: OfSeason, isWatched: boolean): Promise<boolean> {
  const episodes = getShowEpisodesForSeason(AppStore.getState(), {showId, season});
  const unseen = isWatched ? episodes.filter(({user}) => user?.seen === false).length : 0;
  const changed = isWatched
    ? await handle('shows').doMarkSeasonAsWatched({showId, season})
    : // Unmarked seasons are to be watched again, also if they were hidden.
      (
        await Promise.all([
          handle('shows').doUnmarkSeasonAsHidden({showId, season}),
          handle('shows').doUnmarkSeasonAsWatched({showId, season}),
        ])
      )[1];
  if (changed && unseen > 0) void countEpisodesDown(unseen);
  void reloadSeasons(showId);
  return changed !== undefined;
}

async function reloadSeasons(showId: number) {
  await Promise.all([
    handle('shows').doFetchShow({showId}),
    handle('shows').doFetchShowSeasons({showId}),
    fetchEpisodesToSee(),
  ]);
  events.emit('refreshFeedEvent');
}

/**
 * Marks a show up to where the member is. Those who began with a later season than the first don't want to watch the ones
 * before it.
 */
export async function markProgress(show: Show, progress: Progress, first = 1) {
  const {id: showId, seasons_details = []} = show;
  const code = lastWatched({...show, ...progress});
  const found = code && (await handle('shows').doFetchEpisodeByCode({showId, code}));
  if (!found) return;
  await markAsWatched({episodeId: found.payload.episode.id, bulk: true});
  await Promise.all(
    seasons_details.slice(0, first - 1).map(async ({number: season}) => {
      await handle('shows').doUnmarkSeasonAsWatched({showId, season});
      await handle('shows').doMarkSeasonAsHidden({showId, season});
    }),
  );
  await reloadSeasons(showId);
  events.emit('refreshEpisodesListEvent');
}

/** On a page: marks a season and asks what the member thought of it, or takes the mark back. */
export async function toggleSeason(showId: number, season: Season): Promise<boolean> {
  const isWatched = !season.seen;
  const isDone = await setSeasonWatched({showId, season: season.number}, isWatched);
  if (isDone && isWatched) ratings.loadSeason(getShow(AppStore.getState(), {showId}) as Show, season);
  return isDone;
}

/** Changes the counter of the tab before the service has counted again. */
export const countEpisodesDown = (by = 1) =>
  AppStore.dispatch({type: 'EPISODES_COUNTED_DOWN', payload: {by}});

/**
 * Marks an episode on a page about its show, `bulk` with all the earlier ones, while the member is asked what they think
 * of it. The show and the lists follow. Resolves with whether the mark counts.
 */
export async function watchEpisode(episode: Episode, bulk = false): Promise<boolean> {
  const {id, title, date, show} = episode;
  if (!isDateInFuture(date)) offerReview({type: 'episode', id, title});
  const isMarked = await markAsWatched({episodeId: id, bulk, isTick: true});
  if (isMarked) void countEpisodesDown();
  if (bulk) void handle('shows').doFetchShowSeasons({showId: show.id});
  else reloadFinishedSeason(episode);
  void reloadShow(show.id);
  setTimeout(reloadLists, 300);
  return isMarked;
}

/** Whether the member has watched the whole season of an episode. */
export const isSeasonFinished = ({show: {id: showId}, season}: Episode) =>
  getShowEpisodesForSeason(AppStore.getState(), {showId, season}).every(({user}) => user?.seen);

/** A season may be finished with an episode. Then its mark comes with the season's record. */
export function reloadFinishedSeason(episode: Episode) {
  if (isSeasonFinished(episode)) void handle('shows').doFetchShowSeasons({showId: episode.show.id});
}

function reloadLists() {
  events.emit('refreshFeedEvent');
  events.emit('refreshEpisodesListEvent');
}

async function reloadShow(showId: number) {
  const show = (await handle('shows').doFetchShow({showId}))?.payload.shows[0];
  if (show?.status === 'Ended' && show.user?.remaining === 0) rateFinished(show);
}

/** Offers to rate a show that has ended, once nothing of it is left. */
function rateFinished(show: Show) {
  const isReviewing = NavigationService.getTopRouter() === 'AddReviewPage';
  if (!show.notes?.user && !isReviewing) ratings.loadShow(show);
}

export const addArchiveShow = (showId: number) => handle('shows').doAddShowArchive({showId});

/** Marks an episode by a tick in a list. `remaining` is how many the show had left before. */
export async function tickEpisode(episode: Episode, remaining: number): Promise<boolean> {
  const isMarked = await markAsWatched({episodeId: episode.id, isTick: true});
  if (!isMarked) {
    events.emit('refreshEpisodesListEvent');
    return false;
  }
  void countEpisodesDown();
  setTimeout(() => events.emit('refreshFeedEvent'), 300);
  if (remaining <= 1) void finish(episode.show.id);
  return true;
}

/** Offers to archive and rate a show without episodes left, if it has ended. */
async function finish(showId: number) {
  const show = (await handle('shows').doFetchShow({showId}))?.payload.shows[0];
  if (!show) return;
  if (show.status === 'Ended') offerArchive(show);
  events.emit('updateShowsListEvent', {type: 'add', showId});
}

function offerArchive(show: Show) {
  const rate = () => rateFinished(show);
  const archive = () => void addArchiveShow(show.id).then(rate);
  showAlert({
    title: getString('Show.archive.alert.title'),
    message: formatString('Show.archive.alert.desc', show.title),
    buttons: [
      {text: getString('Modal.no.action'), onPress: rate},
      {text: getString('Modal.yes.action'), onPress: archive},
    ],
  });
}

function mayBeToWatch(episodeId: number): boolean {
  const {ids, shows} = AppStore.getState().episodesToWatch;
  return !ids || ids.some(id => shows[id]?.episodeIds.includes(episodeId));
}

const tell = (episodeId: number, note: number | null) =>
  AnalyticsService.trackEvent('episodeWatched', [episodeId, note].filter(Boolean).join('-'), {
    event: 'marked an episode as watched',
    params: {episodeId, note},
  });
