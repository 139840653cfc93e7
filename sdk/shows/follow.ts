import {change} from '../core/change';
import type {Request, SdkAction} from '../core/request';
import {withTags} from '../core/tags';
import {doFetchShow} from './actions';
import {episodeOf, unseenUpTo} from './episodes';
import {getShow} from './selectors';
import type {Show, ShowUser, Tag} from './types';

interface OfShow {
  showId: number;
}
type Changed =
  `${'ADD' | 'REMOVE'}_SHOW_${'ARCHIVE' | 'FAVORITE'}` | 'ADD_SHOW' | 'REMOVE_SHOW' | 'RATE_SHOW';

/** Changes the member's part of a show. `to` is what it becomes, null once the show is not followed. */
const changeOf =
  <T extends Changed>(
    type: T,
    [method, path]: ['POST' | 'DELETE', string],
    {showId, ...rest}: OfShow & {note?: number; episodeId?: number},
    to: Partial<ShowUser> | null,
  ): Request<T> =>
  (dispatch, getState) => {
    const {user: before = null} = getShow(getState(), {showId});
    return change<{show: Show}, T>({
      now: {type: 'SHOW_CHANGED', payload: {showId, user: to}},
      back: {type: 'SHOW_CHANGED', payload: {showId, user: before}},
      method,
      path,
      query: {id: showId, ...rest},
      reread: doFetchShow({showId}),
      done: answer => ({type, payload: {...rest, showId, show: answer?.show}}) as SdkAction<T>,
    })(dispatch, getState);
  };

/** With an episode, the member has watched the show up to there. */
export const doAddShow =
  (of: OfShow & {episodeId?: number}): Request<'ADD_SHOW'> =>
  async (dispatch, getState) => {
    const added = await changeOf('ADD_SHOW', ['POST', 'shows/show'], of, {
      archived: false,
      favorited: false,
    })(dispatch, getState);
    const held = getState().showsEpisodes;
    const last = of.episodeId === undefined ? undefined : episodeOf(held, of.episodeId);
    if (last) {
      const episodeIds = unseenUpTo(last, held).map(({id}) => id);
      void dispatch({type: 'EPISODES_CHANGED', payload: {episodeIds, user: {seen: true}}});
    }
    return added;
  };

export const doRemoveShow = (of: OfShow) => changeOf('REMOVE_SHOW', ['DELETE', 'shows/show'], of, null);

export const doAddShowArchive = (of: OfShow) =>
  changeOf('ADD_SHOW_ARCHIVE', ['POST', 'shows/archive'], of, {archived: true});
export const doRemoveShowArchive = (of: OfShow) =>
  changeOf('REMOVE_SHOW_ARCHIVE', ['DELETE', 'shows/archive'], of, {archived: false});

/** A favourite is followed, too. */
export const doAddShowFavorite = (of: OfShow) =>
  changeOf('ADD_SHOW_FAVORITE', ['POST', 'shows/favorite'], of, {favorited: true});
export const doRemoveShowFavorite = (of: OfShow) =>
  changeOf('REMOVE_SHOW_FAVORITE', ['DELETE', 'shows/favorite'], of, {favorited: false});

/** Also by members who don't follow it. */
export const doRateShow = (of: OfShow & {note: number}) =>
  changeOf('RATE_SHOW', ['POST', 'shows/note'], of, {note: of.note});

// The member's own tags

interface TagOfShow extends OfShow {
  /** Or several, joined with ",". */
  tag: string;
}

const tagShow =
  ({showId, tag}: TagOfShow, isAdded: boolean): Request<'SHOW_TAGGED'> =>
  (dispatch, getState) => {
    const before = getShow(getState(), {showId}).user?.tags ?? '';
    return change<{tags?: Tag[]}, 'SHOW_TAGGED'>({
      now: {type: 'SHOW_CHANGED', payload: {showId, user: {tags: withTags(before, tag, isAdded)}}},
      back: {type: 'SHOW_CHANGED', payload: {showId, user: {tags: before}}},
      method: isAdded ? 'POST' : 'DELETE',
      path: 'tags/tag',
      query: {show_id: showId, tag},
      done: answer => ({type: 'SHOW_TAGGED', payload: {showId, tags: answer && (answer.tags ?? [])}}),
    })(dispatch, getState);
  };

export const doAddShowTag = (of: TagOfShow) => tagShow(of, true);
export const doRemoveShowTag = (of: TagOfShow) => tagShow(of, false);
