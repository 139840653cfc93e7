import {change} from '../core/change';
import type {Request, SdkAction} from '../core/request';
import {list} from '../core/schema';
import type {SdkState} from '../registry';
import {leftAfter} from './episodes';
import {show, tag as tagRecord} from './schema';
import {getKnownSeasons, getShow} from './selectors';
import type {ShowUser} from './types';

interface OfShow {
  showId: number;
}
type Changed = `${'ADD' | 'REMOVE'}_SHOW_${'ARCHIVE' | 'FAVORITE'}` | 'ADD_SHOW' | 'REMOVE_SHOW';

/** What a change does, with how many episodes to watch it adds: none of a show that is archived. */
function counted(state: SdkState, payload: {showId: number; user: ShowUser | null}) {
  const {showId, user} = payload;
  const {user: known} = getShow(state, {showId});
  // A new one is to be watched from the beginning.
  const remaining =
    known?.remaining ??
    leftAfter(state.showsEpisodes, getKnownSeasons(state, {showId}), {showId, season: 1, episode: 0});
  const before = known && !known.archived ? remaining : 0;
  const after = user && !(user.archived ?? known?.archived) ? remaining : 0;
  const counters = {episodes_to_watch: after - before};
  return {type: 'SHOW_CHANGED', payload: {...payload, remaining, counters}} as const;
}

/** Changes the member's part of a show. `user` is what it becomes, null once the show is not followed. */
const changeOf =
  <T extends Changed>(
    type: T,
    [method, path]: ['POST' | 'DELETE', string],
    {showId}: OfShow,
    user: ShowUser | null,
  ): Request<T> =>
  (dispatch, getState) =>
    change({
      now: counted(getState(), {showId, user}),
      method,
      path,
      query: {id: showId},
      wanted: {show: show()},
      done: answer => ({type, payload: {showId, ...answer}}) as SdkAction<T>,
    })(dispatch, getState);

export const doAddShow = (of: OfShow) =>
  changeOf('ADD_SHOW', ['POST', 'shows/show'], of, {archived: false, favorited: false});

export const doRemoveShow = (of: OfShow) => changeOf('REMOVE_SHOW', ['DELETE', 'shows/show'], of, null);

export const doAddShowArchive = (of: OfShow) =>
  changeOf('ADD_SHOW_ARCHIVE', ['POST', 'shows/archive'], of, {archived: true});
export const doRemoveShowArchive = (of: OfShow) =>
  changeOf('REMOVE_SHOW_ARCHIVE', ['DELETE', 'shows/archive'], of, {archived: false});

/** Makes a show a favourite, which is followed, too. */
export const doAddShowFavorite = (of: OfShow) =>
  changeOf('ADD_SHOW_FAVORITE', ['POST', 'shows/favorite'], of, {favorited: true});
export const doRemoveShowFavorite = (of: OfShow) =>
  changeOf('REMOVE_SHOW_FAVORITE', ['DELETE', 'shows/favorite'], of, {favorited: false});

/** Rates a show, also for members who don't follow it. */
export const doRateShow = ({showId, note}: OfShow & {note: number}) =>
  change({
    now: {type: 'SHOW_CHANGED', payload: {showId, user: {note}}},
    method: 'POST',
    path: 'shows/note',
    query: {id: showId, note},
    wanted: {show: show()},
    done: answer => ({type: 'RATE_SHOW', payload: {showId, note, ...answer}}),
  });

// The member's own tags

interface TagOfShow extends OfShow {
  /** Or several, joined with ",". */
  tag: string;
}

const tagShow = ({showId, tag}: TagOfShow, isAdded: boolean) =>
  change({
    now: {type: 'SHOW_CHANGED', payload: {showId, user: {}, tags: {names: tag, isAdded}}},
    method: isAdded ? 'POST' : 'DELETE',
    path: 'tags/tag',
    query: {show_id: showId, tag},
    wanted: {tags: list(tagRecord())([])},
    done: answer => ({type: 'SHOW_TAGGED', payload: {showId, ...answer}}),
  });

export const doAddShowTag = (of: TagOfShow) => tagShow(of, true);
export const doRemoveShowTag = (of: TagOfShow) => tagShow(of, false);
