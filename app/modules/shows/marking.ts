import {showToast} from '#/app/components/ui/toast';
import {formatString, getString} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {AnalyticsService} from '#/app/services/analytics';
import {isDateInFuture} from '#/app/services/format';
import {NavigationService} from '#/app/services/navigation';
import {findWatched} from '#/app/session/watchedSoFar';
import {AppStore, type RootState} from '#/app/store';
import {handle} from '#/app/store/handle';
import {isOutAt} from '#/sdk/core/dates';
import {isWholeSeason, storyOf} from '#/sdk/shows/seasons';
import {getKnownSeasons, getShow, getShowEpisodesForSeason} from '#/sdk/shows/selectors';
import type {Episode, Season, Show} from '#/sdk/shows/types';
import {offerReview, ratings} from '../ratings';
import {lastWatched, type Progress} from './watched';

interface Marking {
  episodeId: number;
  note?: number | null;
  /** All earlier episodes of the show count as watched too. */
  bulk?: boolean;
}

/** Marks an episode as watched. Resolves with whether the mark counts: the service has it, or it is kept for it. */
export async function markAsWatched({episodeId, note = null, bulk = false}: Marking) {
  ratings.checkAndDisplayRating();
  trackMark(episodeId, note);
  return isDone(handle('shows').doMarkEpisodeAsWatched({episodeId, bulk, note: note ?? undefined}));
}

export function markManyAsWatched(episodeIds: readonly number[]) {
  ratings.checkAndDisplayRating();
  return isDone(handle('shows').doMarkManyEpisodeAsWatched({episodeIds}));
}

const isDone = async (change: Promise<unknown>) => (await change) !== undefined;

interface OfSeason {
  showId: number;
  season: number;
}

/**
 * Marks a whole season as watched, or takes that back. Resolves with whether the mark counts: of a season still to
 * come, nobody has watched anything.
 */
export async function setSeasonWatched(of: OfSeason, isWatched: boolean): Promise<boolean> {
  if (isWatched) return !isSeasonComing(of) && isDone(handle('shows').doMarkSeasonAsWatched(of));
  // Unmarked seasons are to be watched again, also if they were hidden.
  void handle('shows').doUnmarkSeasonAsHidden(of);
  return isDone(handle('shows').doUnmarkSeasonAsWatched(of));
}

/** Marks a whole show as watched. Resolves with whether the marks count. */
export async function markAllAsWatched(showId: number): Promise<boolean> {
  const answer = await handle('shows').doFetchLatestEpisode({showId, specials: true});
  // With all the earlier ones.
  if (answer) return markAsWatched({episodeId: answer.payload.episode.id, bulk: true});
  // Without a connection nobody knows its latest episode, but the seasons are known.
  const marks = getKnownSeasons(AppStore.getState(), {showId})
    .filter(({number: season, seen}) => !seen && !isSeasonComing({showId, season}))
    .map(({number: season}) => setSeasonWatched({showId, season}, true));
  if (marks.length > 0) return (await Promise.all(marks)).every(Boolean);
  showToast({text: getString('Caption.change.refused')});
  return false;
}

/**
 * Marks a show up to where the member is. Those who began with a later season than the first don't want to watch the
 * ones before it.
 */
export async function markProgress(show: Show, progress: Progress, first = 1) {
  const {id: showId} = show;
  const code = lastWatched({...show, ...progress});
  const {answer} = code ? await findWatched(showId, code) : {};
  if (!answer) return;
  await markAsWatched({episodeId: answer.payload.episode.id, bulk: true});
  await Promise.all(
    storyOf(show)
      .slice(0, first - 1)
      .flatMap(({number: season}) => [
        handle('shows').doUnmarkSeasonAsWatched({showId, season}),
        handle('shows').doMarkSeasonAsHidden({showId, season}),
      ]),
  );
}

/** On a page: marks a season and asks what the member thought of it, or takes the mark back. */
export async function toggleSeason(showId: number, season: Season): Promise<boolean> {
  const isWatched = !season.seen;
  const isDone = await setSeasonWatched({showId, season: season.number}, isWatched);
  if (isDone && isWatched) ratings.askAboutSeason(getShow(AppStore.getState(), {showId}) as Show, season);
  return isDone;
}

/**
 * Marks an episode on a page about its show, `bulk` with all the earlier ones, while the member is asked what they
 * think of it. Resolves with whether the mark counts.
 */
export async function watchEpisode({id, title, date, show}: Episode, bulk = false): Promise<boolean> {
  if (!isDateInFuture(date)) offerReview({type: 'episode', id, title});
  const isMarked = await markAsWatched({episodeId: id, bulk});
  const {remaining = 0} = getShow(AppStore.getState(), {showId: show.id}).user ?? {};
  if (isMarked && remaining === 0) void finish(show.id, rateFinished);
  return isMarked;
}

/** Whether something holds for each episode of a season. Of one that is known in part, nobody can say. */
function isEach(
  {showId, season}: OfSeason,
  holds: (episode: Episode) => boolean,
  state = AppStore.getState(),
) {
  const record = getKnownSeasons(state, {showId}).find(({number}) => number === season);
  const episodes = getShowEpisodesForSeason(state, {showId, season});
  return isWholeSeason(record, episodes) && episodes.every(holds);
}

/** Whether nothing of a season has come out yet, as far as is known. */
export const isSeasonComing = (of: OfSeason, state?: RootState): boolean =>
  isEach(of, ({date}) => !isOutAt(Date.now(), date), state);

/** Whether a season can be marked as watched, or its mark taken back. */
export const canToggleSeason = (showId: number, {number: season, seen}: Season, state?: RootState) =>
  seen || !isSeasonComing({showId, season}, state);

/** Whether the member has watched the whole season of an episode. */
export const isSeasonFinished = ({show: {id: showId}, season}: Episode) =>
  isEach({showId, season}, ({user}) => user?.seen === true);

/** Offers to rate a show that has ended, once nothing of it is left. */
function rateFinished({id: showId}: Show) {
  NavigationService.afterClosing('AddReviewPage', () => {
    const show = getShow(AppStore.getState(), {showId}) as Show;
    if (!show.notes?.user) ratings.askAboutShow(show);
  });
}

const addArchiveShow = (showId: number) => handle('shows').doAddShowArchive({showId});

/** Marks an episode by a tick in a list. `remaining` is how many the show had left before. */
export async function tickEpisode({id, show}: Episode, remaining: number): Promise<boolean> {
  const isMarked = await markAsWatched({episodeId: id});
  if (isMarked && remaining <= 1) void finish(show.id, offerArchive);
  return isMarked;
}

/** Asks what is next for a show that has ended, once nothing of it is left. */
async function finish(showId: number, ask: (show: Show) => void) {
  const show = (await handle('shows').doFetchShow({showId}))?.payload.shows[0];
  if (show?.status === 'Ended' && show.user?.remaining === 0) ask(show);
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

const trackMark = (episodeId: number, note: number | null) =>
  AnalyticsService.trackEvent('episodeWatched', [episodeId, note].filter(Boolean).join('-'), {
    event: 'marked an episode as watched',
    params: {episodeId, note},
  });
