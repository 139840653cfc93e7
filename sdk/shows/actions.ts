import {api, getMany} from '../core/client';
import {dispatchFor, startOver} from '../core/late';
import {missingIds} from '../core/records';
import type {Request} from '../core/request';
import {user} from '../core/session';
import type {
  Article,
  Character,
  Episode,
  Genres,
  Picture,
  Season,
  Show,
  ShowToWatch,
  SimilarShow,
  Tag,
  ToWatchParams,
  Video,
} from './types';

interface OfShow {
  showId: number;
}

/** Tells the service which shows were displayed to the member, and where. */
export const doAddShowReach =
  (reach: {
    id?: number | string;
    url?: string;
    source: string;
    source_id?: string;
  }): Request<'ADD_SHOW_REACH'> =>
  async dispatch => {
    const response = await api.post('shows/reach', {}, reach);
    return dispatch({type: 'ADD_SHOW_REACH', payload: {...reach, response}});
  };

// Shows and their episodes

export const doFetchShow =
  ({showId}: OfShow): Request<'FETCH_MANY_SHOWS'> =>
  async dispatch => {
    const {show} = await api.get<{show: Show}>('shows/display', {id: showId});
    return dispatch({type: 'FETCH_MANY_SHOWS', payload: {showIds: [showId], shows: [show]}});
  };

export const doFetchShowWithUrl =
  ({url}: {url: string}): Request<'FETCH_MANY_SHOWS'> =>
  async dispatch => {
    const {show} = await api.get<{show: Show}>('shows/display', {url});
    return dispatch({type: 'FETCH_MANY_SHOWS', payload: {url, showIds: [show.id], shows: [show]}});
  };

export const doFetchManyShows =
  ({showIds}: {showIds: number[]}): Request<'FETCH_MANY_SHOWS', null> =>
  async (dispatch, getState) => {
    const missing = missingIds(showIds, getState().shows);
    if (missing.length === 0) return null;
    const shows = await getMany<Show>('shows/display', 'show', missing);
    return dispatch({type: 'FETCH_MANY_SHOWS', payload: {showIds: missing, shows}});
  };

export const doFetchEpisode =
  ({episodeId}: {episodeId: number}): Request<'FETCH_EPISODE'> =>
  async dispatch => {
    const {episode} = await api.get<{episode: Episode}>('episodes/display', {id: episodeId});
    return dispatch({type: 'FETCH_EPISODE', payload: {episodeId, episode}});
  };

export const doFetchEpisodeByCode =
  ({showId, code}: OfShow & {code: string}): Request<'FETCH_EPISODE_BY_CODE'> =>
  async dispatch => {
    const {episode} = await api.get<{episode: Episode}>('episodes/search', {show_id: showId, number: code});
    return dispatch({type: 'FETCH_EPISODE_BY_CODE', payload: {showId, code, episode}});
  };

export const doFetchManyEpisodes =
  ({episodeIds}: {episodeIds: number[]}): Request<'FETCH_MANY_EPISODES', null> =>
  async (dispatch, getState) => {
    const missing = missingIds(episodeIds, getState().showsEpisodes.showOf);
    if (missing.length === 0) return null;
    const episodes = await getMany<Episode>('episodes/display', 'episode', missing);
    return dispatch({type: 'FETCH_MANY_EPISODES', payload: {episodeIds: missing, episodes}});
  };

/** Fetches an episode by the show's name in an address. */
export const doFetchEpisodeByUrl =
  ({url, code}: {url: string; code: string}): Request<'FETCH_EPISODE'> =>
  async dispatch => {
    const {episode} = await api.get<{episode: Episode}>('episodes/search', {url, number: code});
    return dispatch({type: 'FETCH_EPISODE', payload: {episodeId: episode.id, episode}});
  };

export const doFetchLatestEpisode =
  ({showId, ...rest}: OfShow & {specials?: boolean}): Request<'FETCH_LATEST_EPISODE'> =>
  async dispatch => {
    const {episode} = await api.get<{episode: Episode}>('episodes/latest', {id: showId, ...rest});
    return dispatch({type: 'FETCH_LATEST_EPISODE', payload: {...rest, showId, episode}});
  };

export const doFetchShowEpisodes =
  ({showId, ...rest}: OfShow & {season?: number; locale?: string}): Request<'FETCH_SHOW_EPISODES'> =>
  async dispatch => {
    const {episodes} = await api.get<{episodes: Episode[]}>('shows/episodes', {id: showId, ...rest});
    return dispatch({type: 'FETCH_SHOW_EPISODES', payload: {...rest, showId, episodes}});
  };

export const doFetchShowSeasons =
  ({showId}: OfShow): Request<'FETCH_SEASONS'> =>
  async dispatch => {
    const {seasons = []} = await api.get<{seasons?: Season[]}>('shows/seasons', {id: showId});
    return dispatch({type: 'FETCH_SEASONS', payload: {showId, seasons}});
  };

// The member's lists

export const doFetchEpisodesList =
  (params: ToWatchParams = {}): Request<'FETCH_EPISODES_LIST'> =>
  async dispatch => {
    // Pages that are still on their way don't fit a list that begins anew.
    if ((params.page ?? 1) === 1) startOver('episodesList');
    const keep = dispatchFor('episodesList', dispatch);
    const {total, shows} = await api.get<{total: number; shows: ShowToWatch[]}>('episodes/list', {
      limit: 1,
      specials: false,
      released: 1,
      ...params,
    });
    const userId = params.userId || user.userId;
    return keep({type: 'FETCH_EPISODES_LIST', payload: {...params, userId, total, shows}});
  };

interface MemberShowsParams {
  memberId?: number | null;
  limit?: number;
  offset?: number;
  /** 1 asks for short records. */
  summary?: 0 | 1;
  order?: string;
  /** How far the member is with a show, or "archived". */
  status?: string;
  /** Joined with ",", here and below. */
  tags?: string;
  excluded_tags?: string;
  excluded_genres?: string;
  excluded_networks?: string;
}

export const doFetchMemberShows =
  ({memberId = user.userId, ...rest}: MemberShowsParams = {}): Request<'FETCH_MEMBER_SHOWS'> =>
  async dispatch => {
    const {total, shows} = await api.get<{total: number; shows: Show[]}>('shows/member', {
      id: memberId ?? undefined,
      ...rest,
    });
    return dispatch({type: 'FETCH_MEMBER_SHOWS', payload: {...rest, memberId, total, shows}});
  };

export const doFetchFavoriteShows =
  ({memberId = user.userId, ...rest}: MemberShowsParams = {}): Request<'FETCH_FAVORITE_SHOWS'> =>
  async dispatch => {
    const {total, shows} = await api.get<{total: number; shows: Show[]}>('shows/favorites', {
      id: memberId ?? undefined,
      ...rest,
    });
    return dispatch({type: 'FETCH_FAVORITE_SHOWS', payload: {...rest, memberId, total, shows}});
  };

interface UnratedParams {
  date?: string;
  nbpp?: number;
  page?: number;
}

export const doFetchUnratedEpisodes =
  (params: UnratedParams = {}): Request<'FETCH_UNRATED_EPISODES'> =>
  async dispatch => {
    const query = {page: 1, date: 'yesterday', ...params};
    const {episodes, total} = await api.get<{episodes: Episode[]; total: number}>('episodes/unrated', query);
    return dispatch({
      type: 'FETCH_UNRATED_EPISODES',
      payload: {...params, userId: user.userId, episodes, total},
    });
  };

export const doFetchUnratedShows =
  (params: UnratedParams = {}): Request<'FETCH_UNRATED_SHOWS'> =>
  async dispatch => {
    const query = {page: 1, date: 'month', ...params};
    const {shows, total} = await api.get<{shows: Show[]; total: number}>('shows/unrated', query);
    return dispatch({
      type: 'FETCH_UNRATED_SHOWS',
      payload: {...params, userId: user.userId, totalShows: total, shows},
    });
  };

// What a show's page is made of

export const doFetchShowCharacters =
  ({showId}: OfShow): Request<'FETCH_SHOW_CHARACTERS'> =>
  async dispatch => {
    const {characters} = await api.get<{characters: Character[]}>('shows/characters', {id: showId});
    return dispatch({type: 'FETCH_SHOW_CHARACTERS', payload: {showId, characters}});
  };

interface PictureParams {
  /** "-date" has the newest first. */
  order?: string;
  start?: number;
  limit?: number;
  format?: string;
}

export const doFetchShowPhotos =
  ({showId, ...rest}: OfShow & PictureParams): Request<'FETCH_SHOW_PHOTOS'> =>
  async dispatch => {
    const {pictures = []} = await api.get<{pictures?: Picture[]}>('shows/pictures', {id: showId, ...rest});
    return dispatch({type: 'FETCH_SHOW_PHOTOS', payload: {showId, ...rest, photos: pictures}});
  };

export const doFetchShowVideos =
  ({showId, ...rest}: OfShow & {order?: string}): Request<'FETCH_SHOW_VIDEOS'> =>
  async dispatch => {
    const {videos = []} = await api.get<{videos?: Video[]}>('shows/videos', {id: showId, ...rest});
    return dispatch({type: 'FETCH_SHOW_VIDEOS', payload: {showId, ...rest, videos}});
  };

export const doFetchShowArticles =
  ({showId}: OfShow): Request<'FETCH_SHOW_ARTICLES'> =>
  async dispatch => {
    const {articles = []} = await api.get<{articles?: Article[]}>('shows/articles', {id: showId});
    return dispatch({type: 'FETCH_SHOW_ARTICLES', payload: {showId, articles}});
  };

export const doFetchSimilarShows =
  ({showId}: OfShow): Request<'FETCH_SIMILAR_SHOWS'> =>
  async dispatch => {
    const {similars = []} = await api.get<{similars?: SimilarShow[]}>('shows/similars', {id: showId});
    return dispatch({type: 'FETCH_SIMILAR_SHOWS', payload: {showId, similars}});
  };

// Discovery and recommendation

export const doFetchShowGenres = (): Request<'FETCH_SHOW_GENRES'> => async dispatch => {
  const {genres} = await api.get<{genres: Genres}>('shows/genres');
  return dispatch({type: 'FETCH_SHOW_GENRES', payload: {genres}});
};

type InterestParams = OfShow & {country?: string; platforms?: string; genre?: string; exclude?: string};

export const doFetchShowInterestGenres =
  ({showId, ...rest}: InterestParams): Request<'FETCH_SHOW_INTEREST_GENRES'> =>
  async dispatch => {
    const {totalFound = 0, genres = {}} = await api.get<{totalFound?: number; genres?: Genres}>(
      'shows/interests_genres',
      {id: showId, ...rest},
    );
    return dispatch({type: 'FETCH_SHOW_INTEREST_GENRES', payload: {showId, ...rest, totalFound, genres}});
  };

export const doFetchShowInterests =
  ({showId, ...rest}: InterestParams): Request<'FETCH_SHOW_INTERESTS'> =>
  async dispatch => {
    const {shows = []} = await api.get<{shows?: Show[]}>('shows/interests', {id: showId, ...rest});
    return dispatch({type: 'FETCH_SHOW_INTERESTS', payload: {showId, ...rest, shows}});
  };

interface DiscoverParams {
  offset?: number;
  limit?: number;
  summary?: boolean;
}

export const doFetchDiscoverShows =
  (params: DiscoverParams = {}): Request<'FETCH_DISCOVER_SHOWS'> =>
  async dispatch => {
    const {shows} = await api.get<{shows: Show[]}>('shows/discover', {start: 0, ...params});
    return dispatch({type: 'FETCH_DISCOVER_SHOWS', payload: {...params, shows}});
  };

export const doFetchDiscoverShowsPlatforms =
  (params: DiscoverParams = {}): Request<'FETCH_DISCOVER_SHOWS_PLATFORMS'> =>
  async dispatch => {
    const {shows} = await api.get<{shows: Show[]}>('shows/discover_platforms', {start: 0, ...params});
    return dispatch({type: 'FETCH_DISCOVER_SHOWS_PLATFORMS', payload: {...params, shows}});
  };

interface ShowsListParams {
  /** From 0. */
  page: number;
  limit: number;
  country?: string;
  /** Ids, joined with ",". */
  platforms?: string;
  summary?: boolean | number;
  newOnly?: boolean;
}

/** Fetches the most popular shows, for members who begin. */
export const doFetchShowsList =
  ({page, limit, newOnly = true, ...rest}: ShowsListParams): Request<'FETCH_SHOWS_LIST'> =>
  async dispatch => {
    const {shows = []} = await api.get<{shows?: Show[]}>('shows/list', {
      filter: newOnly ? 'new' : undefined,
      order: 'popularity',
      start: page * limit,
      recent: 1,
      limit,
      country: rest.country,
      platforms: rest.platforms,
      summary: rest.summary,
    });
    return dispatch({type: 'FETCH_SHOWS_LIST', payload: {page, limit, shows}});
  };

/** Fetches the addresses of pictures, for visitors. */
export const doFetchPosters = (): Request<'FETCH_POSTERS'> => async dispatch => {
  const {posters = []} = await api.get<{posters?: string[]}>('shows/posters');
  return dispatch({type: 'FETCH_POSTERS', payload: {posters}});
};

export const doClearDiscoverShows = (): Request<'CLEAR_DISCOVER_SHOWS'> => dispatch =>
  dispatch({type: 'CLEAR_DISCOVER_SHOWS', payload: undefined});

export const doClearDiscoverShowsPlatforms = (): Request<'CLEAR_DISCOVER_SHOWS_PLATFORMS'> => dispatch =>
  dispatch({type: 'CLEAR_DISCOVER_SHOWS_PLATFORMS', payload: undefined});

// The member's own tags. The service answers with all of them.

export const doFetchTagsList = (): Request<'FETCH_TAGS_LIST'> => async dispatch => {
  const {tags = []} = await api.get<{tags?: Tag[]}>('tags/list', {type: 'show'});
  return dispatch({type: 'FETCH_TAGS_LIST', payload: {tags}});
};
