import {change} from '../core/change';
import {pluckIds} from '../core/records';
import type {Request} from '../core/request';
import {doFetchShowEpisodes, doFetchShowSeasons} from './actions';
import {episodeOf, episodesOfShow, unseenUpTo} from './episodes';
import type {Episode, EpisodesByShow, EpisodeUser, Season} from './types';

interface OfEpisode {
  episodeId: number;
}
interface OfEpisodes {
  episodeIds: number[];
}
interface OfSeason {
  showId: number;
  season: number;
}

/** What an episode's change shows at once, and what it was before. */
const toAndBack = (episodeIds: number[], to: EpisodeUser, from: EpisodeUser) => ({
  now: {type: 'EPISODES_CHANGED', payload: {episodeIds, user: to}} as const,
  back: {type: 'EPISODES_CHANGED', payload: {episodeIds, user: from}} as const,
});

function rereadOf(held: EpisodesByShow, episodeId = -1) {
  const showId = held.showOf[episodeId];
  return showId === undefined ? undefined : doFetchShowEpisodes({showId});
}

/** With `bulk`, every earlier episode of the show counts as watched too. */
export const doMarkEpisodeAsWatched =
  ({
    episodeId,
    bulk = true,
    ...rest
  }: OfEpisode & {bulk?: boolean; note?: number}): Request<'MARK_EPISODE_AS_WATCHED'> =>
  (dispatch, getState) => {
    const held = getState().showsEpisodes;
    const marked = episodeOf(held, episodeId);
    const episodeIds = marked && bulk ? pluckIds(unseenUpTo(marked, held)) : [episodeId];
    return change<{episode: Episode}, 'MARK_EPISODE_AS_WATCHED'>({
      ...toAndBack(episodeIds, {seen: true}, {seen: false}),
      method: 'POST',
      path: 'episodes/watched',
      query: {id: episodeId, bulk, ...rest},
      reread: rereadOf(held, episodeId),
      done: answer => ({
        type: 'MARK_EPISODE_AS_WATCHED',
        payload: {...rest, episodeId, episodeIds, episode: answer?.episode},
      }),
    })(dispatch, getState);
  };

export const doMarkManyEpisodeAsWatched =
  ({episodeIds, bulk = true}: OfEpisodes & {bulk?: boolean}): Request<'MARK_MANY_EPISODE_AS_WATCHED'> =>
  (dispatch, getState) =>
    change<unknown, 'MARK_MANY_EPISODE_AS_WATCHED'>({
      ...toAndBack(episodeIds, {seen: true}, {seen: false}),
      method: 'POST',
      path: 'episodes/watched',
      query: {id: episodeIds.join(','), bulk},
      reread: rereadOf(getState().showsEpisodes, episodeIds[0]),
      done: () => ({type: 'MARK_MANY_EPISODE_AS_WATCHED', payload: {episodeIds}}),
    })(dispatch, getState);

export const doUnmarkManyEpisodeAsWatched =
  ({episodeIds}: OfEpisodes): Request<'UNMARK_MANY_EPISODE_AS_WATCHED'> =>
  (dispatch, getState) =>
    change<unknown, 'UNMARK_MANY_EPISODE_AS_WATCHED'>({
      ...toAndBack(episodeIds, {seen: false}, {seen: true}),
      method: 'DELETE',
      path: 'episodes/watched',
      query: {id: episodeIds.join(',')},
      reread: rereadOf(getState().showsEpisodes, episodeIds[0]),
      done: () => ({type: 'UNMARK_MANY_EPISODE_AS_WATCHED', payload: {episodeIds}}),
    })(dispatch, getState);

export const doUnmarkEpisodeAsWatched = ({episodeId}: OfEpisode) =>
  doUnmarkManyEpisodeAsWatched({episodeIds: [episodeId]});

const changeOf = (
  {episodeId}: OfEpisode,
  [method, path]: ['POST' | 'DELETE', string],
  [to, from]: [EpisodeUser, EpisodeUser],
) =>
  change<unknown, 'EPISODE_CHANGED'>({
    ...toAndBack([episodeId], to, from),
    method,
    path,
    query: {id: episodeId},
    done: () => ({type: 'EPISODE_CHANGED', payload: {episodeId, user: to}}),
  });

const hidden = [{hidden: true}, {hidden: false}] as const;
const collected = [{downloaded: true}, {downloaded: false}] as const;

/** The member doesn't want to watch it. */
export const doMarkEpisodeAsHidden = (of: OfEpisode) =>
  changeOf(of, ['POST', 'episodes/hidden'], [...hidden]);
export const doUnmarkEpisodeAsHidden = (of: OfEpisode) =>
  changeOf(of, ['DELETE', 'episodes/hidden'], [hidden[1], hidden[0]]);

/** It lies in the member's collection. */
export const doMarkEpisodeAsDownloaded = (of: OfEpisode) =>
  changeOf(of, ['POST', 'episodes/downloaded'], [...collected]);
export const doUnmarkEpisodeAsDownloaded = (of: OfEpisode) =>
  changeOf(of, ['DELETE', 'episodes/downloaded'], [collected[1], collected[0]]);

export const doRateEpisode =
  ({episodeId, note}: OfEpisode & {note: number}): Request<'RATE_EPISODE'> =>
  (dispatch, getState) => {
    const before = Number(episodeOf(getState().showsEpisodes, episodeId)?.note?.user ?? 0);
    return change<{episode: Episode}, 'RATE_EPISODE'>({
      now: {type: 'EPISODE_NOTE_CHANGED', payload: {episodeId, note}},
      back: {type: 'EPISODE_NOTE_CHANGED', payload: {episodeId, note: before}},
      method: 'POST',
      path: 'episodes/note',
      query: {id: episodeId, note},
      done: answer => ({type: 'RATE_EPISODE', payload: {episodeId, note, episode: answer?.episode}}),
    })(dispatch, getState);
  };

// Seasons

const seenIn = (held: EpisodesByShow, {showId, season}: OfSeason, seen: boolean) =>
  pluckIds(
    episodesOfShow(held, showId).filter(one => one.season === season && (one.user?.seen === true) === seen),
  );

/** With a note, it is rated as well. */
export const doMarkSeasonAsWatched =
  ({showId, season, note}: OfSeason & {note?: number}): Request<'MARK_MANY_EPISODE_AS_WATCHED'> =>
  (dispatch, getState) => {
    const held = seenIn(getState().showsEpisodes, {showId, season}, false);
    return change<{episodes: {id: number}[]}, 'MARK_MANY_EPISODE_AS_WATCHED'>({
      now: {type: 'SEASON_CHANGED', payload: {showId, season, episodeIds: held, seen: true}},
      back: {type: 'SEASON_CHANGED', payload: {showId, season, episodeIds: held, seen: false}},
      method: 'POST',
      path: 'seasons/watched',
      query: {id: showId, season, note},
      reread: doFetchShowEpisodes({showId}),
      done: answer => ({
        type: 'MARK_MANY_EPISODE_AS_WATCHED',
        payload: {showId, season, note, episodeIds: answer ? pluckIds(answer.episodes) : held},
      }),
    })(dispatch, getState);
  };

export const doUnmarkSeasonAsWatched =
  ({showId, season}: OfSeason): Request<'UNMARK_MANY_EPISODE_AS_WATCHED'> =>
  (dispatch, getState) => {
    const held = seenIn(getState().showsEpisodes, {showId, season}, true);
    return change<{episodes: {id: number}[]}, 'UNMARK_MANY_EPISODE_AS_WATCHED'>({
      now: {type: 'SEASON_CHANGED', payload: {showId, season, episodeIds: held, seen: false}},
      back: {type: 'SEASON_CHANGED', payload: {showId, season, episodeIds: held, seen: true}},
      method: 'DELETE',
      path: 'seasons/watched',
      query: {id: showId, season},
      reread: doFetchShowEpisodes({showId}),
      done: answer => ({
        type: 'UNMARK_MANY_EPISODE_AS_WATCHED',
        payload: {showId, season, episodeIds: answer ? pluckIds(answer.episodes) : held},
      }),
    })(dispatch, getState);
  };

const hideSeason = ({showId, season}: OfSeason, isHidden: boolean) =>
  change<{seasons?: Season[]}, 'SEASONS_ANSWERED'>({
    now: {type: 'SEASON_CHANGED', payload: {showId, season, hidden: isHidden}},
    back: {type: 'SEASON_CHANGED', payload: {showId, season, hidden: !isHidden}},
    method: isHidden ? 'POST' : 'DELETE',
    path: 'seasons/hide',
    query: {id: showId, season},
    reread: doFetchShowSeasons({showId}),
    done: answer => ({type: 'SEASONS_ANSWERED', payload: {showId, season, seasons: answer?.seasons}}),
  });

export const doMarkSeasonAsHidden = (of: OfSeason) => hideSeason(of, true);
export const doUnmarkSeasonAsHidden = (of: OfSeason) => hideSeason(of, false);

export const doRateSeason =
  ({showId, season, note}: OfSeason & {note: number}): Request<'SEASONS_ANSWERED'> =>
  (dispatch, getState) => {
    const before = getState().showsSeasons[showId]?.find(({number}) => number === season)?.notes?.user ?? 0;
    return change<{seasons?: Season[]}, 'SEASONS_ANSWERED'>({
      now: {type: 'SEASON_CHANGED', payload: {showId, season, note}},
      back: {type: 'SEASON_CHANGED', payload: {showId, season, note: before}},
      method: 'POST',
      path: 'seasons/note',
      query: {id: showId, season, note},
      done: answer => ({type: 'SEASONS_ANSWERED', payload: {showId, season, note, seasons: answer?.seasons}}),
    })(dispatch, getState);
  };
