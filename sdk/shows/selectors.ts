import {createSelector, weakMapMemoize} from 'reselect';
import type {Doing} from '../core/outbox';
import {type ById, NO_RECORDS, pluckIds, toId} from '../core/records';
import {entry, type Id, type OfMember, ofMember, recordsOf} from '../core/select';
import type {SdkState} from '../registry';
import {episodeOf, inOrder, isLeft} from './episodes';
import type {Episode, Season, Show, ShowInfos} from './types';

interface OfShow {
  showId: Id;
}

export const getCharacters = (state: SdkState, {showId}: OfShow) => entry(state.showsCharacters, showId);
export const getPhotos = (state: SdkState, {showId}: OfShow) => entry(state.showsPhotos, showId);
export const getVideos = (state: SdkState, {showId}: OfShow) => entry(state.showsVideos, showId);
export const getSimilarShows = (state: SdkState, {showId}: OfShow) => entry(state.showsSimilars, showId);
export const getShowArticles = (state: SdkState, {showId}: OfShow) => entry(state.showsArticles, showId);
export const getShowSeasons = (state: SdkState, {showId}: OfShow) => entry(state.showsSeasons, showId);
/** Those that its own record names, where nobody has asked for them yet. */
export const getKnownSeasons = (state: SdkState, {showId}: OfShow): readonly Season[] =>
  getShowSeasons(state, {showId}) ?? entry(state.shows, showId)?.seasons_details ?? NO_RECORDS;
export const getEpisode = (state: SdkState, {episodeId}: {episodeId: Id}) =>
  episodeOf(state.showsEpisodes, toId(episodeId) ?? -1);
export const getUnratedShows = (state: SdkState, props?: OfMember) =>
  ofMember(state, state.showsUnratedShows, props);
export const getDiscoverPlatformsShows = (state: SdkState) => state.showsDiscoverPlatforms;
export const getTagsList = (state: SdkState) => state.showsTags;

export const getShowGenres = createSelector([(state: SdkState) => state.showsGenres], genres =>
  Object.entries(genres).map(([key, value]) => ({key, value})),
);

/** Indexes each list of shows once for all rows. */
const infosByShow = weakMapMemoize(
  (list: readonly ShowInfos[]) => new Map(list.map(({id, infos}) => [id, infos])),
);

/** A show with the member's data: the same object until one of them changes. */
const withInfos = weakMapMemoize(
  (show: Show | undefined, infos: ShowInfos['infos']) => ({...show, user: infos}) as Show,
);

/** Pages may render before the record has loaded: an unknown show is an empty record, always the same one. */
const NO_SHOW: Partial<Show> = Object.freeze({});

export const getShow = createSelector(
  [
    (state: SdkState, {showId}: OfShow & OfMember) => entry(state.shows, showId),
    (state: SdkState, {showId, ...props}: OfShow & OfMember) =>
      infosByShow(ofMember(state, state.showsMembers, props) ?? NO_RECORDS).get(toId(showId) ?? -1),
  ],
  (show, infos): Partial<Show> => {
    if (!show) return NO_SHOW;
    if (infos) return withInfos(show, infos);
    const isKnown = show.in_account !== undefined || show.user !== undefined;
    return {...show, user: isKnown ? null : undefined};
  },
);

/** Whether the member follows a show of which there may be only the short record of a list. */
export const isFollowed = (state: SdkState, {id, in_account = false}: Show): boolean =>
  infosByShow(ofMember(state, state.showsMembers) ?? NO_RECORDS).has(id) ||
  (entry(state.shows, id)?.in_account ?? in_account);

/** The shows that a change is about. */
export function getChangedShows(state: SdkState, {payload}: Doing): readonly number[] {
  if ('showId' in payload) return [payload.showId];
  const ids =
    'episodeIds' in payload ? payload.episodeIds : 'episodeId' in payload ? [payload.episodeId] : [];
  return [...new Set(ids.flatMap(id => state.showsEpisodes.showOf[id] ?? []))];
}

const listOf = weakMapMemoize((episodes: ById<Episode>): readonly Episode[] => Object.values(episodes));

export function getShowEpisodes(state: SdkState, {showId}: OfShow): readonly Episode[] {
  const episodes = entry(state.showsEpisodes.byShow, showId);
  return episodes ? listOf(episodes) : NO_RECORDS;
}

/** The episodes of a season, in the order of their numbers. Season 0 has the specials. */
export const getShowEpisodesForSeason = createSelector(
  [getShowEpisodes, (_: SdkState, {season}: OfShow & {season: number}) => season],
  (episodes, season) =>
    episodes.filter(episode => episode.season === season).sort((one, other) => one.episode - other.episode),
);

/**
 * Where the member goes on, as the service said. If that one was marked since, it is the next one that is left, as far
 * as the episodes are known.
 */
export const getNextEpisode = createSelector(
  [(state: SdkState, of: OfShow) => getShow(state, of).user, getShowEpisodes],
  (user, episodes) => {
    const next = user?.next;
    const marked = episodes.find(({id, user: mine}) => id === next?.id && (mine?.seen || mine?.hidden));
    if (next && !marked) return next;
    if (!user?.remaining) return undefined;
    return episodes
      .filter(episode => isLeft(episode) && (!marked || inOrder(marked, episode) < 0))
      .sort(inOrder)[0];
  },
);

const favoriteIds = weakMapMemoize((list: readonly ShowInfos[]) =>
  pluckIds(list.filter(({infos}) => infos.favorited === true)),
);

export function getFavoriteShows(state: SdkState, props?: OfMember) {
  const list = ofMember(state, state.showsMembers, props);
  return list && recordsOf(favoriteIds(list), state.shows, entry);
}
