import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {getEpisodesPerShow} from '#/app/store/reloads';
import {getShowLeft, SHOWS_PER_PAGE} from '#/app/store/slices/episodesToWatch';
import {pluckIds} from '#/sdk/core/records';
import {episodeOf} from '#/sdk/shows/episodes';
import type {Episode} from '#/sdk/shows/types';

/** The first page as it is stored, in the format of all versions so far. */
interface Kept {
  episodes?: Episode[];
  orderedShowIds?: number[];
  page?: 1;
  fetchedAll?: false;
  /** The member had watched everything. */
  displayGoodEmptyState?: boolean;
}

export function keepList() {
  const state = AppStore.getState();
  const {episodesToWatch, showsEpisodes} = state;
  const {showIds, hadShows} = episodesToWatch;
  if (!showIds) return;
  // Finished shows are left out.
  const left = showIds
    .slice(0, SHOWS_PER_PAGE)
    .flatMap(id => getShowLeft(state, id) ?? [])
    .filter(({isWatched}) => !isWatched);
  const kept: Kept = {
    episodes: left.flatMap(({show, episodeIds}) =>
      episodeIds.flatMap(id => episodeOf(showsEpisodes, id) ?? []).map(episode => ({...episode, show})),
    ),
    orderedShowIds: left.map(({show}) => show.id),
    page: 1,
    fetchedAll: false,
    displayGoodEmptyState: hadShows && left.length === 0,
  };
  AppStorage.setEpisodesToSee(kept);
}

/** Shows the stored list until the service has answered, unless the store has a newer one. */
export function restoreList() {
  if (AppStore.getState().episodesToWatch.showIds) return;
  const {episodes = [], orderedShowIds = [], displayGoodEmptyState} = AppStorage.getEpisodesToSee() as Kept;
  const shows = orderedShowIds.map(id => ({unseen: episodes.filter(({show}) => show.id === id)}));
  if (episodes.length === 0 && !displayGoodEmptyState) return;
  void AppStore.dispatch({type: 'FETCH_MANY_EPISODES', payload: {episodeIds: pluckIds(episodes), episodes}});
  void AppStore.dispatch({
    type: 'EPISODES_TO_WATCH_LOADED',
    payload: {page: 1, perShow: getEpisodesPerShow(), shows, hadShows: displayGoodEmptyState},
  });
}
