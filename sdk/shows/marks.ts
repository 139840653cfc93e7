import {change} from '../core/change';
import {type ById, uniqueBy} from '../core/records';
import type {Request} from '../core/request';
import {list} from '../core/schema';
import type {SdkState} from '../registry';
import {countLeft, episodeOf, episodesOfShow, episodesUpTo, isOpen, leftAfter, placeOf} from './episodes';
import {showsEpisodes} from './reducers';
import {episode, season as seasonRecord} from './schema';
import {isWholeSeason} from './seasons';
import {getKnownSeasons, getShow} from './selectors';
import type {EpisodesByShow, EpisodeUser, Place, ShowsPayloads} from './types';

type EpisodesChanged = ShowsPayloads['EPISODES_CHANGED'];

interface OfEpisode {
  episodeId: number;
}
interface OfEpisodes {
  episodeIds: readonly number[];
}
interface OfSeason {
  showId: number;
  season: number;
}

/** Once all that is out of a season was watched, the season counts as watched. */
function seasonsWith(state: SdkState, after: EpisodesByShow, {episodeIds, upTo}: EpisodesChanged) {
  const before = state.showsEpisodes;
  const marked = episodeIds.flatMap(id => episodeOf(before, id) ?? []);
  // Which seasons a special completes can't be told by their numbers, nor whether all specials came before an episode.
  if (upTo)
    marked.push(...episodesUpTo(before, upTo).filter(({season}) => season === 0 || upTo.season === 0));
  const places = uniqueBy(marked, ({show, season}) => `${show.id} ${season}`);
  return places.flatMap(({show: {id: showId}, season}) => {
    const record = state.showsSeasons[showId]?.find(({number}) => number === season);
    const episodes = episodesOfShow(after, showId).filter(one => one.season === season);
    const isDone = episodes.some(({user}) => user?.seen) && !episodes.some(isOpen);
    const seen = isDone && (isWholeSeason(record, episodes) || record?.seen === true);
    return record && record.seen !== seen ? [{showId, season, seen}] : [];
  });
}

/**
 * What a change adds to what is left of the shows, and to the member's counters. A mark takes episodes from those to
 * watch to the watched ones, or back. Shows that aren't followed, or are archived, have none to watch.
 */
function counted(state: SdkState, left: ById<number>, isMark: boolean) {
  const counters = {episodes_to_watch: 0, episodes: 0};
  for (const [showId, added] of Object.entries(left)) {
    const {user} = getShow(state, {showId});
    if (user !== null && !user?.archived) counters.episodes_to_watch += added;
    if (isMark) counters.episodes -= added;
  }
  return {left, counters};
}

/** Up to an episode, all seasons before it are over, also those whose episodes nobody has read. */
function episodesLeft(state: SdkState, after: EpisodesByShow, upTo?: Place) {
  const left = countLeft(state.showsEpisodes, after);
  const seasons = upTo ? getKnownSeasons(state, upTo) : [];
  if (!upTo || seasons.length === 0) return left;
  const {remaining = 0} = getShow(state, upTo).user ?? {};
  const added = leftAfter(after, seasons, upTo) - remaining;
  return {...left, [upTo.showId]: Math.min(added, left[upTo.showId] ?? 0)};
}

/** What a change does, with how many episodes to watch it adds, and which seasons it completes. */
function episodesChanged(state: SdkState, payload: EpisodesChanged) {
  const now = {type: 'EPISODES_CHANGED', payload} as const;
  const after = showsEpisodes(state.showsEpisodes, now);
  const left = episodesLeft(state, after, payload.upTo);
  const seasons = seasonsWith(state, after, payload);
  return {...now, payload: {...payload, ...counted(state, left, payload.user.seen !== undefined), seasons}};
}

/** Marks an episode as watched. With `bulk`, every earlier one of the show counts as watched too. */
export const doMarkEpisodeAsWatched =
  ({
    episodeId,
    bulk = true,
    ...rest
  }: OfEpisode & {bulk?: boolean; note?: number}): Request<'MARK_EPISODE_AS_WATCHED'> =>
  (dispatch, getState) => {
    const state = getState();
    const marked = episodeOf(state.showsEpisodes, episodeId);
    const upTo = bulk && marked ? placeOf(marked) : undefined;
    return change({
      now: episodesChanged(state, {episodeIds: [episodeId], upTo, user: {seen: true}}),
      method: 'POST',
      path: 'episodes/watched',
      query: {id: episodeId, bulk, ...rest},
      wanted: {episode: episode()},
      done: answer => ({type: 'MARK_EPISODE_AS_WATCHED', payload: {...rest, episodeId, ...answer}}),
    })(dispatch, getState);
  };

export const doMarkManyEpisodeAsWatched =
  ({episodeIds}: OfEpisodes): Request<'MARK_MANY_EPISODE_AS_WATCHED'> =>
  (dispatch, getState) =>
    change({
      now: episodesChanged(getState(), {episodeIds, user: {seen: true}}),
      method: 'POST',
      path: 'episodes/watched',
      query: {id: episodeIds.join(','), bulk: false},
      done: () => ({type: 'MARK_MANY_EPISODE_AS_WATCHED', payload: {episodeIds}}),
    })(dispatch, getState);

export const doUnmarkManyEpisodeAsWatched =
  ({episodeIds}: OfEpisodes): Request<'UNMARK_MANY_EPISODE_AS_WATCHED'> =>
  (dispatch, getState) =>
    change({
      now: episodesChanged(getState(), {episodeIds, user: {seen: false}}),
      method: 'DELETE',
      path: 'episodes/watched',
      query: {id: episodeIds.join(',')},
      done: () => ({type: 'UNMARK_MANY_EPISODE_AS_WATCHED', payload: {episodeIds}}),
    })(dispatch, getState);

export const doUnmarkEpisodeAsWatched = ({episodeId}: OfEpisode) =>
  doUnmarkManyEpisodeAsWatched({episodeIds: [episodeId]});

const changeOf =
  (
    {episodeId}: OfEpisode,
    [method, path]: ['POST' | 'DELETE', string],
    user: EpisodeUser,
  ): Request<'EPISODE_CHANGED'> =>
  (dispatch, getState) =>
    change({
      now: episodesChanged(getState(), {episodeIds: [episodeId], user}),
      method,
      path,
      query: {id: episodeId},
      done: () => ({type: 'EPISODE_CHANGED', payload: {episodeId, user}}),
    })(dispatch, getState);

/** Hides an episode that the member doesn't want to watch. */
export const doMarkEpisodeAsHidden = (of: OfEpisode) =>
  changeOf(of, ['POST', 'episodes/hidden'], {hidden: true});
export const doUnmarkEpisodeAsHidden = (of: OfEpisode) =>
  changeOf(of, ['DELETE', 'episodes/hidden'], {hidden: false});

/** Says that an episode lies in the member's collection. */
export const doMarkEpisodeAsDownloaded = (of: OfEpisode) =>
  changeOf(of, ['POST', 'episodes/downloaded'], {downloaded: true});
export const doUnmarkEpisodeAsDownloaded = (of: OfEpisode) =>
  changeOf(of, ['DELETE', 'episodes/downloaded'], {downloaded: false});

export const doRateEpisode = ({episodeId, note}: OfEpisode & {note: number}) =>
  change({
    now: {type: 'EPISODE_NOTE_CHANGED', payload: {episodeId, note}},
    method: 'POST',
    path: 'episodes/note',
    query: {id: episodeId, note},
    wanted: {episode: episode()},
    done: answer => ({type: 'RATE_EPISODE', payload: {episodeId, note, ...answer}}),
  });

// Seasons

function seasonChanged(state: SdkState, payload: ShowsPayloads['SEASON_CHANGED']) {
  const now = {type: 'SEASON_CHANGED', payload} as const;
  const left =
    seasonLeft(state, payload) ?? countLeft(state.showsEpisodes, showsEpisodes(state.showsEpisodes, now));
  return {...now, payload: {...payload, ...counted(state, left, payload.seen !== undefined)}};
}

/** Unless all episodes of a season are known, its own record says how many there are. */
function seasonLeft(state: SdkState, {showId, season, seen, hidden}: ShowsPayloads['SEASON_CHANGED']) {
  const record = getKnownSeasons(state, {showId}).find(({number}) => number === season);
  const known = episodesOfShow(state.showsEpisodes, showId).filter(one => one.season === season);
  if (!record || isWholeSeason(record, known)) return;
  const was = !record.seen && !record.hidden;
  const isLeft = !(seen ?? record.seen) && !(hidden ?? record.hidden);
  const added = Number(record.episodes) * (Number(isLeft) - Number(was));
  // Some of them may have been watched, or are still to come.
  const {remaining = 0} = getShow(state, {showId}).user ?? {};
  return {[showId]: Math.max(added, -remaining)};
}

const markSeason =
  (method: 'POST' | 'DELETE', {showId, season, note}: OfSeason & {note?: number}): Request<'SEASON_MARKED'> =>
  (dispatch, getState) =>
    change({
      now: seasonChanged(getState(), {showId, season, note, seen: method === 'POST', at: Date.now()}),
      method,
      path: 'seasons/watched',
      query: {id: showId, season, note},
      done: () => ({type: 'SEASON_MARKED', payload: {showId, season, note}}),
    })(dispatch, getState);

/** Marks a season as watched. With a note, it is rated as well. */
export const doMarkSeasonAsWatched = (of: OfSeason & {note?: number}) => markSeason('POST', of);
export const doUnmarkSeasonAsWatched = (of: OfSeason) => markSeason('DELETE', of);

const hideSeason =
  ({showId, season}: OfSeason, hidden: boolean): Request<'SEASONS_ANSWERED'> =>
  (dispatch, getState) =>
    change({
      now: seasonChanged(getState(), {showId, season, hidden}),
      method: hidden ? 'POST' : 'DELETE',
      path: 'seasons/hide',
      query: {id: showId, season},
      wanted: {seasons: list(seasonRecord())()},
      done: answer => ({type: 'SEASONS_ANSWERED', payload: {showId, season, ...answer}}),
    })(dispatch, getState);

export const doMarkSeasonAsHidden = (of: OfSeason) => hideSeason(of, true);
export const doUnmarkSeasonAsHidden = (of: OfSeason) => hideSeason(of, false);

export const doRateSeason = ({showId, season, note}: OfSeason & {note: number}) =>
  change({
    now: {type: 'SEASON_CHANGED', payload: {showId, season, note}},
    method: 'POST',
    path: 'seasons/note',
    query: {id: showId, season, note},
    wanted: {seasons: list(seasonRecord())()},
    done: answer => ({type: 'SEASONS_ANSWERED', payload: {showId, season, note, ...answer}}),
  });
