import {api, getMany} from '../core/client';
import {dispatchFor, startOver} from '../core/late';
import type {Request} from '../core/request';
import {list, needed, number} from '../core/schema';
import {user} from '../core/session';
import {episodeOf} from './episodes';
import {
  article,
  character,
  episode,
  foundEpisode,
  genres,
  picture,
  poster,
  season,
  show,
  showToWatch,
  similarShow,
  tag,
  video,
} from './schema';
import type {ToWatchParams} from './types';

const oneShow = {show: needed(show())};
const oneEpisode = {episode: needed(episode())};
const foundOne = {episode: needed(foundEpisode())};
const shows = needed(list(show())());
const total = number(0);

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
    const response = await api.tell('shows/reach', {}, {}, reach);
    return dispatch({type: 'ADD_SHOW_REACH', payload: {...reach, response}});
  };

// Shows and their episodes

export const doFetchShow =
  ({showId}: OfShow): Request<'FETCH_MANY_SHOWS'> =>
  async dispatch => {
    const answer = await api.get('shows/display', {id: showId}, oneShow);
    return dispatch({type: 'FETCH_MANY_SHOWS', payload: {showIds: [showId], shows: [answer.show]}});
  };

/** For screens to come: none asks for it yet. */
export const doFetchShowWithUrl =
  ({url}: {url: string}): Request<'FETCH_MANY_SHOWS'> =>
  async dispatch => {
    const {show: found} = await api.get('shows/display', {url}, oneShow);
    return dispatch({type: 'FETCH_MANY_SHOWS', payload: {url, showIds: [found.id], shows: [found]}});
  };

/** Fetches those of which there is nothing, or only the short record of a list. */
export const doFetchManyShows =
  ({showIds}: {showIds: number[]}): Request<'FETCH_MANY_SHOWS', null> =>
  async (dispatch, getState) => {
    const known = getState().shows;
    const missing = showIds.filter(id => known[id]?.description === undefined);
    if (missing.length === 0) return null;
    const shows = await getMany('shows/display', 'show', missing, show());
    return dispatch({type: 'FETCH_MANY_SHOWS', payload: {showIds: missing, shows}});
  };

export const doFetchEpisode =
  ({episodeId}: {episodeId: number}): Request<'FETCH_EPISODE'> =>
  async dispatch => {
    const answer = await api.get('episodes/display', {id: episodeId}, oneEpisode);
    return dispatch({type: 'FETCH_EPISODE', payload: {episodeId, ...answer}});
  };

export const doFetchEpisodeByCode =
  ({showId, code}: OfShow & {code: string}): Request<'FETCH_EPISODE_BY_CODE'> =>
  async dispatch => {
    const answer = await api.get('episodes/search', {show_id: showId, number: code}, foundOne);
    return dispatch({type: 'FETCH_EPISODE_BY_CODE', payload: {code, ...answer}});
  };

/** Fetches those of which there is nothing, or not what the member did with them. */
export const doFetchManyEpisodes =
  ({episodeIds}: {episodeIds: number[]}): Request<'FETCH_MANY_EPISODES', null> =>
  async (dispatch, getState) => {
    const known = getState().showsEpisodes;
    const missing = episodeIds.filter(id => episodeOf(known, id)?.user === undefined);
    if (missing.length === 0) return null;
    const episodes = await getMany('episodes/display', 'episode', missing, episode());
    return dispatch({type: 'FETCH_MANY_EPISODES', payload: {episodeIds: missing, episodes}});
  };

export const doFetchLatestEpisode =
  ({showId, ...rest}: OfShow & {specials?: boolean}): Request<'FETCH_LATEST_EPISODE'> =>
  async dispatch => {
    const answer = await api.get('episodes/latest', {id: showId, ...rest}, oneEpisode);
    return dispatch({type: 'FETCH_LATEST_EPISODE', payload: {...rest, showId, ...answer}});
  };

export const doFetchShowEpisodes =
  ({showId, ...rest}: OfShow & {season?: number; locale?: string}): Request<'FETCH_SHOW_EPISODES'> =>
  async dispatch => {
    const wanted = {episodes: needed(list(episode())())};
    const answer = await api.get('shows/episodes', {id: showId, ...rest}, wanted);
    return dispatch({type: 'FETCH_SHOW_EPISODES', payload: {...rest, showId, ...answer}});
  };

export const doFetchShowSeasons =
  ({showId}: OfShow): Request<'FETCH_SEASONS'> =>
  async dispatch => {
    const answer = await api.get('shows/seasons', {id: showId}, {seasons: list(season())([])});
    return dispatch({type: 'FETCH_SEASONS', payload: {showId, ...answer}});
  };

// The member's lists

export const doFetchEpisodesList =
  (params: ToWatchParams = {}): Request<'FETCH_EPISODES_LIST'> =>
  async dispatch => {
    // Pages that are still on their way don't fit a list that begins anew.
    if ((params.page ?? 1) === 1) startOver('episodesList');
    const keep = dispatchFor('episodesList', dispatch);
    const query = {limit: 1, specials: false, released: 1, ...params};
    const answer = await api.get('episodes/list', query, {total, shows: needed(list(showToWatch())())});
    const userId = params.userId || user.userId;
    return keep({type: 'FETCH_EPISODES_LIST', payload: {...params, userId, ...answer}});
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
    const answer = await api.get('shows/member', {id: memberId ?? undefined, ...rest}, {total, shows});
    return dispatch({type: 'FETCH_MEMBER_SHOWS', payload: {...rest, memberId, ...answer}});
  };

export const doFetchFavoriteShows =
  ({memberId = user.userId, ...rest}: MemberShowsParams = {}): Request<'FETCH_FAVORITE_SHOWS'> =>
  async dispatch => {
    const answer = await api.get('shows/favorites', {id: memberId ?? undefined, ...rest}, {total, shows});
    return dispatch({type: 'FETCH_FAVORITE_SHOWS', payload: {...rest, memberId, ...answer}});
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
    const wanted = {total, episodes: needed(list(episode())())};
    const answer = await api.get('episodes/unrated', query, wanted);
    return dispatch({
      type: 'FETCH_UNRATED_EPISODES',
      payload: {...params, userId: user.userId, ...answer},
    });
  };

export const doFetchUnratedShows =
  (params: UnratedParams = {}): Request<'FETCH_UNRATED_SHOWS'> =>
  async dispatch => {
    const query = {page: 1, date: 'month', ...params};
    const answer = await api.get('shows/unrated', query, {total, shows});
    return dispatch({
      type: 'FETCH_UNRATED_SHOWS',
      payload: {...params, userId: user.userId, totalShows: answer.total, shows: answer.shows},
    });
  };

// What a show's page is made of

export const doFetchShowCharacters =
  ({showId}: OfShow): Request<'FETCH_SHOW_CHARACTERS'> =>
  async dispatch => {
    const wanted = {characters: needed(list(character())())};
    const answer = await api.get('shows/characters', {id: showId}, wanted);
    return dispatch({type: 'FETCH_SHOW_CHARACTERS', payload: {showId, ...answer}});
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
    const wanted = {pictures: list(picture())([])};
    const {pictures: photos} = await api.get('shows/pictures', {id: showId, ...rest}, wanted);
    return dispatch({type: 'FETCH_SHOW_PHOTOS', payload: {showId, ...rest, photos}});
  };

export const doFetchShowVideos =
  ({showId, ...rest}: OfShow & {order?: string}): Request<'FETCH_SHOW_VIDEOS'> =>
  async dispatch => {
    const answer = await api.get('shows/videos', {id: showId, ...rest}, {videos: list(video())([])});
    return dispatch({type: 'FETCH_SHOW_VIDEOS', payload: {showId, ...rest, ...answer}});
  };

export const doFetchShowArticles =
  ({showId}: OfShow): Request<'FETCH_SHOW_ARTICLES'> =>
  async dispatch => {
    const answer = await api.get('shows/articles', {id: showId}, {articles: list(article())([])});
    return dispatch({type: 'FETCH_SHOW_ARTICLES', payload: {showId, ...answer}});
  };

export const doFetchSimilarShows =
  ({showId}: OfShow): Request<'FETCH_SIMILAR_SHOWS'> =>
  async dispatch => {
    const answer = await api.get('shows/similars', {id: showId}, {similars: list(similarShow())([])});
    return dispatch({type: 'FETCH_SIMILAR_SHOWS', payload: {showId, ...answer}});
  };

// Discovery and recommendation

export const doFetchShowGenres = (): Request<'FETCH_SHOW_GENRES'> => async dispatch => {
  const answer = await api.get('shows/genres', {}, {genres: needed(genres())});
  return dispatch({type: 'FETCH_SHOW_GENRES', payload: answer});
};

type InterestParams = OfShow & {country?: string; platforms?: string; genre?: string; exclude?: string};

/** For screens to come: none asks for it yet. */
export const doFetchShowInterestGenres =
  ({showId, ...rest}: InterestParams): Request<'FETCH_SHOW_INTEREST_GENRES'> =>
  async dispatch => {
    const wanted = {totalFound: number(0), genres: genres({})};
    const answer = await api.get('shows/interests_genres', {id: showId, ...rest}, wanted);
    return dispatch({type: 'FETCH_SHOW_INTEREST_GENRES', payload: {showId, ...rest, ...answer}});
  };

export const doFetchShowInterests =
  ({showId, ...rest}: InterestParams): Request<'FETCH_SHOW_INTERESTS'> =>
  async dispatch => {
    const answer = await api.get('shows/interests', {id: showId, ...rest}, {shows: list(show())([])});
    return dispatch({type: 'FETCH_SHOW_INTERESTS', payload: {showId, ...rest, ...answer}});
  };

interface DiscoverParams {
  offset?: number;
  limit?: number;
  summary?: boolean;
}

/** For screens to come: none asks for it yet. */
export const doFetchDiscoverShows =
  (params: DiscoverParams = {}): Request<'FETCH_DISCOVER_SHOWS'> =>
  async dispatch => {
    const answer = await api.get('shows/discover', {start: 0, ...params}, {shows});
    return dispatch({type: 'FETCH_DISCOVER_SHOWS', payload: {...params, ...answer}});
  };

export const doFetchDiscoverShowsPlatforms =
  (params: DiscoverParams = {}): Request<'FETCH_DISCOVER_SHOWS_PLATFORMS'> =>
  async dispatch => {
    const answer = await api.get('shows/discover_platforms', {start: 0, ...params}, {shows});
    return dispatch({type: 'FETCH_DISCOVER_SHOWS_PLATFORMS', payload: {...params, ...answer}});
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
    const query = {
      filter: newOnly ? 'new' : undefined,
      order: 'popularity',
      start: page * limit,
      recent: 1,
      limit,
      country: rest.country,
      platforms: rest.platforms,
      summary: rest.summary,
    };
    const answer = await api.get('shows/list', query, {shows: list(show())([])});
    return dispatch({type: 'FETCH_SHOWS_LIST', payload: {page, limit, ...answer}});
  };

/** Fetches the addresses of pictures, for visitors. */
export const doFetchPosters = (): Request<'FETCH_POSTERS'> => async dispatch => {
  const answer = await api.get('shows/posters', {}, {posters: list(poster())([])});
  return dispatch({type: 'FETCH_POSTERS', payload: answer});
};

// The member's own tags. The service answers with all of them.

export const doFetchTagsList = (): Request<'FETCH_TAGS_LIST'> => async dispatch => {
  const answer = await api.get('tags/list', {type: 'show'}, {tags: list(tag())([])});
  return dispatch({type: 'FETCH_TAGS_LIST', payload: answer});
};
