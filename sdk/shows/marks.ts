import {api} from '../core/client';
import {OfflineError} from '../core/errors';
import {pluckIds} from '../core/records';
import type {Dispatch, Request} from '../core/request';
import {episodeOf, unseenUpTo} from './episodes';
import type {Episode, Season} from './types';

interface OfEpisode {
  episodeId: number;
}
interface OfSeason {
  showId: number;
  season: number;
}

/** Marks at once, then tells the service. With `bulk`, every earlier episode of the show counts as watched too. */
export const doMarkEpisodeAsWatched =
  ({
    episodeId,
    bulk = true,
    ...rest
  }: OfEpisode & {bulk?: boolean; note?: number}): Request<'MARK_EPISODE_AS_WATCHED'> =>
  async (dispatch, getState) => {
    const held = getState().showsEpisodes;
    const marked = episodeOf(held, episodeId);
    if (marked) {
      const episodeIds = bulk ? pluckIds(unseenUpTo(marked, held)) : [episodeId];
      void dispatch({type: 'MARK_MANY_EPISODE_AS_WATCHED', payload: {...rest, episodeIds, seen: true}});
    }
    const {episode} = await rereadWhenFailed(dispatch, marked, () =>
      api.post<{episode: Episode}>('episodes/watched', {id: episodeId, bulk, ...rest}),
    );
    return dispatch({type: 'MARK_EPISODE_AS_WATCHED', payload: {...rest, episodeId, seen: true, episode}});
  };

/** Removes the mark if the service refused it. Offline it stays, since the change is sent later. */
async function rereadWhenFailed<T>(
  dispatch: Dispatch,
  changed: Episode | undefined,
  request: () => Promise<T>,
): Promise<T> {
  try {
    return await request();
  } catch (error) {
    if (changed && !(error instanceof OfflineError)) {
      const showId = changed.show.id;
      const answer = await api.get<{episodes: Episode[]}>('shows/episodes', {id: showId}).catch(() => null);
      if (answer) void dispatch({type: 'FETCH_SHOW_EPISODES', payload: {showId, episodes: answer.episodes}});
    }
    throw error;
  }
}

export const doMarkManyEpisodeAsWatched =
  ({
    episodeIds,
    bulk = true,
  }: {
    episodeIds: number[];
    bulk?: boolean;
  }): Request<'MARK_MANY_EPISODE_AS_WATCHED'> =>
  async dispatch => {
    await api.post('episodes/watched', {id: episodeIds.join(','), bulk});
    return dispatch({type: 'MARK_MANY_EPISODE_AS_WATCHED', payload: {episodeIds, seen: true}});
  };

export const doUnmarkEpisodeAsWatched =
  ({episodeId}: OfEpisode): Request<'UNMARK_EPISODE_AS_WATCHED'> =>
  async (dispatch, getState) => {
    const changed = episodeOf(getState().showsEpisodes, episodeId);
    const done = dispatch({type: 'UNMARK_EPISODE_AS_WATCHED', payload: {episodeId, seen: false}});
    await rereadWhenFailed(dispatch, changed, () => api.remove('episodes/watched', {id: episodeId}));
    return done;
  };

export const doUnmarkManyEpisodeAsWatched =
  ({episodeIds}: {episodeIds: number[]}): Request<'UNMARK_MANY_EPISODE_AS_WATCHED'> =>
  async (dispatch, getState) => {
    const changed = episodeOf(getState().showsEpisodes, episodeIds[0] ?? -1);
    const done = dispatch({type: 'UNMARK_MANY_EPISODE_AS_WATCHED', payload: {episodeIds, seen: false}});
    await rereadWhenFailed(dispatch, changed, () =>
      api.remove('episodes/watched', {id: episodeIds.join(',')}),
    );
    return done;
  };

export const doMarkEpisodeAsHidden =
  ({episodeId}: OfEpisode): Request<'MARKED_EPISODE_AS_HIDDEN'> =>
  async dispatch => {
    const payload = {episodeIds: [episodeId]};
    void dispatch({type: 'MARK_EPISODE_AS_HIDDEN', payload});
    await api.post('episodes/hidden', {id: episodeId});
    return dispatch({type: 'MARKED_EPISODE_AS_HIDDEN', payload});
  };

export const doUnmarkEpisodeAsHidden =
  ({episodeId}: OfEpisode): Request<'UNMARKED_EPISODE_AS_HIDDEN'> =>
  async dispatch => {
    await api.remove('episodes/hidden', {id: episodeId});
    return dispatch({type: 'UNMARKED_EPISODE_AS_HIDDEN', payload: {episodeIds: [episodeId]}});
  };

export const doMarkEpisodeAsDownloaded =
  ({episodeId}: OfEpisode): Request<'MARK_EPISODE_AS_DOWNLOADED'> =>
  async dispatch => {
    await api.post('episodes/downloaded', {id: episodeId});
    return dispatch({type: 'MARK_EPISODE_AS_DOWNLOADED', payload: {episodeId, downloaded: true}});
  };

export const doUnmarkEpisodeAsDownloaded =
  ({episodeId}: OfEpisode): Request<'UNMARK_EPISODE_AS_DOWNLOADED'> =>
  async dispatch => {
    await api.remove('episodes/downloaded', {id: episodeId});
    return dispatch({type: 'UNMARK_EPISODE_AS_DOWNLOADED', payload: {episodeId, downloaded: false}});
  };

export const doRateEpisode =
  ({episodeId, note}: OfEpisode & {note: number}): Request<'RATE_EPISODE'> =>
  async dispatch => {
    const {episode} = await api.post<{episode: Episode}>('episodes/note', {id: episodeId, note});
    return dispatch({type: 'RATE_EPISODE', payload: {episodeId, note, episode}});
  };

// Seasons

export const doMarkSeasonAsWatched =
  ({showId, season, note}: OfSeason & {note?: number}): Request<'MARK_MANY_EPISODE_AS_WATCHED'> =>
  async dispatch => {
    const answer = await api.post<{episodes: {id: number}[]}>('seasons/watched', {id: showId, season, note});
    const episodeIds = pluckIds(answer.episodes);
    return dispatch({
      type: 'MARK_MANY_EPISODE_AS_WATCHED',
      payload: {showId, season, note, episodeIds, seen: true},
    });
  };

export const doUnmarkSeasonAsWatched =
  ({showId, season}: OfSeason): Request<'UNMARK_MANY_EPISODE_AS_WATCHED'> =>
  async dispatch => {
    const answer = await api.remove<{episodes: {id: number}[]}>('seasons/watched', {id: showId, season});
    const episodeIds = pluckIds(answer.episodes);
    return dispatch({
      type: 'UNMARK_MANY_EPISODE_AS_WATCHED',
      payload: {showId, season, episodeIds, seen: false},
    });
  };

export const doMarkSeasonAsHidden =
  ({showId, season}: OfSeason): Request<'MARK_SEASON_AS_HIDDEN'> =>
  async dispatch => {
    const {seasons = []} = await api.post<{seasons?: Season[]}>('seasons/hide', {id: showId, season});
    return dispatch({type: 'MARK_SEASON_AS_HIDDEN', payload: {showId, season, seasons}});
  };

export const doUnmarkSeasonAsHidden =
  ({showId, season}: OfSeason): Request<'UNMARK_SEASON_AS_HIDDEN'> =>
  async dispatch => {
    const {seasons = []} = await api.remove<{seasons?: Season[]}>('seasons/hide', {id: showId, season});
    return dispatch({type: 'UNMARK_SEASON_AS_HIDDEN', payload: {showId, season, seasons}});
  };

export const doRateSeason =
  ({showId, season, note}: OfSeason & {note: number}): Request<'RATE_SEASON'> =>
  async dispatch => {
    const answer = await api.post<{seasons?: Season[]}>('seasons/note', {id: showId, season, note});
    const seasons = (answer.seasons ?? []).map(held =>
      held.number === season ? {...held, note, notes: {mean: 0, ...held.notes, user: note}} : held,
    );
    return dispatch({type: 'RATE_SEASON', payload: {showId, season, note, seasons}});
  };
