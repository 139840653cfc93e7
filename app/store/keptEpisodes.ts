import {AppStorage} from '#/app/services/storage';
import {pluckIds} from '#/sdk/core/records';
import {episodeOf} from '#/sdk/shows/episodes';
import type {Episode} from '#/sdk/shows/types';
import {AppStore, type RootState} from '.';
import {getEpisodesOrder} from './reloads';
import {getShowLeft, getShowsToWatch, SHOWS_PER_PAGE, type ShowLeft} from './slices/episodesToWatch';

/** The first page of the episodes to watch as it is stored, in the format of all versions so far. */
interface Kept {
  /** Null in earlier versions until there were some, like the order. */
  episodes?: Episode[] | null;
  orderedShowIds?: number[] | null;
  page?: 1;
  fetchedAll?: false;
  /** The member had watched everything. */
  displayGoodEmptyState?: boolean;
}

/** What is left of the shows on the first page. Nothing before the first answer. */
export const getFirstToWatch = (state: RootState) =>
  getShowsToWatch(state)
    ?.slice(0, SHOWS_PER_PAGE)
    .flatMap(id => getShowLeft(state, id) ?? []);

export function keepEpisodesToWatch(left: readonly ShowLeft[], state: RootState) {
  const kept: Kept = {
    episodes: left.flatMap(({show, episodeIds}) =>
      episodeIds.flatMap(id => ({...(episodeOf(state.showsEpisodes, id) as Episode), show})),
    ),
    orderedShowIds: left.map(({show}) => show.id),
    page: 1,
    fetchedAll: false,
    displayGoodEmptyState: state.episodesToWatch.hadShows && left.length === 0,
  };
  AppStorage.episodesToSee.set(kept);
}

/** Shows the stored list until the service has answered, unless the store has a newer one. */
export function restoreEpisodesToWatch() {
  // Also over a list that was read on another tab: the invitation to rate comes with the first row or not at all.
  const total = AppStorage.unratedEpisodes.get()?.total ?? 0;
  void AppStore.dispatch({type: 'UNRATED_EPISODES_COUNTED', payload: {total}});
  const state = AppStore.getState();
  if (state.episodesToWatch.ids) return;
  const {displayGoodEmptyState, ...kept} = AppStorage.episodesToSee.get() as Kept;
  const episodes = kept.episodes ?? [];
  if (episodes.length === 0 && !displayGoodEmptyState) return;
  // Other screens may have loaded some of them, and marked them since.
  const unknown = episodes.filter(({id}) => !episodeOf(state.showsEpisodes, id));
  void AppStore.dispatch({
    type: 'FETCH_MANY_EPISODES',
    payload: {episodeIds: pluckIds(unknown), episodes: unknown},
  });
  void AppStore.dispatch({
    type: 'EPISODES_TO_WATCH_RESTORED',
    payload: {
      ...getEpisodesOrder(state),
      shows: (kept.orderedShowIds ?? []).map(id => ({unseen: episodes.filter(({show}) => show.id === id)})),
      hadShows: episodes.length > 0 || displayGoodEmptyState === true,
    },
  });
}
