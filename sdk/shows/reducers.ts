import {type ById, pluckIds, uniqueBy, uniqueById, withMine, withRecords} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {Member} from '../members/types';
import {episodeOf, episodesOfShow, withEpisodes} from './episodes';
import type {
  Article,
  Character,
  Episode,
  EpisodeUser,
  Genres,
  HeldEpisodes,
  Picture,
  Season,
  Show,
  ShowInfos,
  SimilarShow,
  Tag,
  Video,
} from './types';

const addShow = (held: ById<Show>, {show}: {show?: Show}) => (show ? withRecords(held, [show]) : held);
const addShows = (held: ById<Show>, {shows}: {shows: Show[]}) => withRecords(held, shows);
/** Another member's list says how far that one is. */
const addShowsOf = (held: ById<Show>, memberId: number | null, list: readonly Show[], me: number | null) =>
  withRecords(held, memberId === me ? list : list.map(({user, in_account, ...show}) => show));
const addListedShows = (
  held: ById<Show>,
  payload: {memberId: number | null; shows: Show[]},
  me: number | null,
) => addShowsOf(held, payload.memberId, payload.shows, me);
const addShowsOfMember = (
  held: ById<Show>,
  {memberId, member}: {memberId: number; member: Member},
  me: number | null,
) => addShowsOf(held, memberId, [...(member.shows ?? []), ...(member.favorites ?? [])], me);

export const shows = slice<ById<Show>>(EMPTY, {
  FETCH_MANY_SHOWS: addShows,
  FETCH_SHOWS_LIST: addShows,
  FETCH_DISCOVER_SHOWS: addShows,
  FETCH_DISCOVER_SHOWS_PLATFORMS: addShows,
  FETCH_FAVORITE_SHOWS: addListedShows,
  FETCH_MEMBER_SHOWS: addListedShows,
  ADD_SHOW: addShow,
  REMOVE_SHOW: addShow,
  ADD_SHOW_FAVORITE: addShow,
  REMOVE_SHOW_FAVORITE: addShow,
  ADD_SHOW_ARCHIVE: addShow,
  REMOVE_SHOW_ARCHIVE: addShow,
  RATE_SHOW: addShow,
  FETCH_USER: addShowsOfMember,
  FETCH_MEMBER: addShowsOfMember,
});

const addEpisode = (held: HeldEpisodes, {episode}: {episode?: Episode}) =>
  episode ? withEpisodes(held, [episode]) : held;
const addEpisodes = (held: HeldEpisodes, payload: {episodes: Episode[]}) =>
  withEpisodes(held, payload.episodes);

/** Changes the member's data in the episodes that are held. */
const withUserPart = (held: HeldEpisodes, episodeIds: readonly number[], part: EpisodeUser) =>
  withEpisodes(
    held,
    episodeIds
      .flatMap(id => episodeOf(held, id) ?? [])
      .map(episode => ({...episode, user: {...episode.user, ...part}})),
  );
const mark =
  (seen: boolean) =>
  (held: HeldEpisodes, {episodeIds}: {episodeIds: number[]}) =>
    withUserPart(held, episodeIds, {seen});

/** A show newly followed or left starts over. */
const startOver =
  (inAccount: boolean) =>
  (held: HeldEpisodes, {showId}: {showId: number}) =>
    withEpisodes(
      held,
      episodesOfShow(held, showId).map(episode => ({
        ...episode,
        show: {...episode.show, in_account: inAccount},
        user: {...episode.user, seen: false},
      })),
    );

export const showsEpisodes = slice<HeldEpisodes>(
  {byShow: {}, showOf: {}},
  {
    FETCH_SHOW_EPISODES: addEpisodes,
    FETCH_MANY_EPISODES: addEpisodes,
    FETCH_EPISODE: addEpisode,
    FETCH_EPISODE_BY_CODE: addEpisode,
    FETCH_LATEST_EPISODE: addEpisode,
    FETCH_EPISODES_LIST: (held, payload) =>
      withEpisodes(
        held,
        payload.shows.flatMap(({unseen}) => unseen),
      ),
    EPISODES_CHANGED: (held, {episodeIds, user}) => withUserPart(held, episodeIds, user),
    EPISODE_NOTE_CHANGED: (held, {episodeId, note}) => {
      const episode = episodeOf(held, episodeId);
      return episode
        ? withEpisodes(held, [{...episode, note: {mean: 0, ...episode.note, user: note}}])
        : held;
    },
    SEASON_CHANGED: (held, {episodeIds = [], seen}) =>
      seen === undefined ? held : withUserPart(held, episodeIds, {seen}),
    MARK_EPISODE_AS_WATCHED: addEpisode,
    MARK_MANY_EPISODE_AS_WATCHED: mark(true),
    UNMARK_MANY_EPISODE_AS_WATCHED: mark(false),
    RATE_EPISODE: addEpisode,
    ADD_SHOW: startOver(true),
    REMOVE_SHOW: startOver(false),
  },
);

type Members = ById<ShowInfos[]>;

function toShowInfos(list: readonly Show[] = []): ShowInfos[] {
  return list.map(({id, notes, user: part}) => ({id, infos: {note: notes?.user, ...part}}));
}

/** The newest come first, and replace what was held of the same shows. */
function withInfos(held: Members, memberId: number | null, list: readonly Show[]): Members {
  if (memberId === null) return held;
  return {...held, [memberId]: uniqueById([...toShowInfos(list), ...(held[memberId] ?? [])])};
}
/** The signed-in member follows these no more. */
function leave(held: Members, showIds: readonly number[], me: number | null): Members {
  return showIds.length > 0
    ? withMine(held, me, mine => mine?.filter(({id}) => !showIds.includes(id)))
    : held;
}
/** Shows can also be rated by members who don't follow them. */
function addMine(held: Members, {show}: {show?: Show}, me: number | null): Members {
  if (!show) return held;
  return show.in_account === false ? leave(held, [show.id], me) : withInfos(held, me, [show]);
}
const addTheirs = (held: Members, payload: {memberId: number | null; shows: Show[]}) =>
  withInfos(held, payload.memberId, payload.shows);
const replaceTheirs = (held: Members, {memberId, member}: {memberId: number; member: Member}) =>
  member.shows ? {...held, [memberId]: toShowInfos(member.shows)} : held;

/** Member to that member's shows. */
export const showsMembers = slice<Members>(EMPTY, {
  FETCH_USER: replaceTheirs,
  FETCH_MEMBER: replaceTheirs,
  FETCH_FAVORITE_SHOWS: addTheirs,
  FETCH_MEMBER_SHOWS: (held, payload) => (payload.shows.length > 0 ? addTheirs(held, payload) : held),
  SHOW_CHANGED: (held, {showId: id, user}, me) =>
    user === null
      ? leave(held, [id], me)
      : withMine(held, me, (mine = []) =>
          mine.some(one => one.id === id)
            ? mine.map(one => (one.id === id ? {id, infos: {...one.infos, ...user}} : one))
            : [{id, infos: user}, ...mine],
        ),
  FETCH_MANY_SHOWS: (held, payload, me) => {
    const followed = payload.shows.filter(show => show.in_account === true);
    const others = payload.shows.filter(show => show.in_account === false);
    const left = leave(held, pluckIds(others), me);
    return followed.length > 0 ? withInfos(left, me, followed) : left;
  },
  ADD_SHOW: addMine,
  ADD_SHOW_FAVORITE: addMine,
  REMOVE_SHOW_FAVORITE: addMine,
  ADD_SHOW_ARCHIVE: addMine,
  REMOVE_SHOW_ARCHIVE: addMine,
  RATE_SHOW: addMine,
  REMOVE_SHOW: (held, {showId}, me) => leave(held, [showId], me),
});

const withoutShow = (held: Show[], {showId}: {showId: number}) =>
  held.some(({id}) => id === showId) ? held.filter(({id}) => id !== showId) : held;

/** The first page takes the place of what was held. */
const withPage = (held: Show[], {offset, shows}: {offset?: number; shows: Show[]}) =>
  offset ? [...held, ...shows] : shows;

export const showsDiscover = slice<Show[]>([], {
  FETCH_DISCOVER_SHOWS: withPage,
  CLEAR_DISCOVER_SHOWS: () => [],
  ADD_SHOW: withoutShow,
});

export const showsDiscoverPlatforms = slice<Show[]>([], {
  FETCH_DISCOVER_SHOWS_PLATFORMS: withPage,
  CLEAR_DISCOVER_SHOWS_PLATFORMS: () => [],
  ADD_SHOW: withoutShow,
});

export const showsGenres = slice<Genres>(EMPTY, {
  FETCH_SHOW_GENRES: (_, payload) => payload.genres,
});

const replaceTags = (_: Tag[], payload: {tags: Tag[]}) => uniqueBy(payload.tags, ({tag}) => tag);

export const showsTags = slice<Tag[]>([], {
  FETCH_TAGS_LIST: replaceTags,
  SHOW_TAGGED: (held, {tags}) => (tags ? replaceTags(held, {tags}) : held),
});

// From here on by show

const replaceSeasons = (held: ById<Season[]>, payload: {showId: number; seasons: Season[]}) => ({
  ...held,
  [payload.showId]: payload.seasons,
});

export const showsSeasons = slice<ById<Season[]>>(EMPTY, {
  FETCH_SEASONS: replaceSeasons,
  SEASONS_ANSWERED: (held, {showId, seasons}) => (seasons ? replaceSeasons(held, {showId, seasons}) : held),
  SEASON_CHANGED(held, {showId, season, episodeIds, note, ...changes}) {
    const seasons = held[showId]?.map(one => {
      if (one.number !== season) return one;
      return {
        ...one,
        ...changes,
        ...(note === undefined ? {} : {notes: {mean: 0, ...one.notes, user: note}}),
      };
    });
    return seasons ? {...held, [showId]: seasons} : held;
  },
});

export const showsCharacters = slice<ById<Character[]>>(EMPTY, {
  FETCH_SHOW_CHARACTERS: (held, payload) => ({...held, [payload.showId]: payload.characters}),
});

/** Adds pages, since the gallery loads one after the other. */
export const showsPhotos = slice<ById<Picture[]>>(EMPTY, {
  FETCH_SHOW_PHOTOS: (held, payload) => ({
    ...held,
    [payload.showId]: uniqueById([...(held[payload.showId] ?? []), ...payload.photos]),
  }),
});

export const showsVideos = slice<ById<Video[]>>(EMPTY, {
  FETCH_SHOW_VIDEOS: (held, payload) => ({...held, [payload.showId]: payload.videos}),
});

export const showsSimilars = slice<ById<SimilarShow[]>>(EMPTY, {
  FETCH_SIMILAR_SHOWS: (held, payload) => ({...held, [payload.showId]: payload.similars}),
});

export const showsArticles = slice<ById<Article[]>>(EMPTY, {
  FETCH_SHOW_ARTICLES: (held, payload) => ({...held, [payload.showId]: payload.articles}),
});

export const showsInterests = slice<ById<Show[]>>(EMPTY, {
  FETCH_SHOW_INTERESTS: (held, payload) => ({...held, [payload.showId]: payload.shows}),
});

export const showsInterestGenres = slice<ById<Genres>>(EMPTY, {
  FETCH_SHOW_INTEREST_GENRES: (held, payload) => ({...held, [payload.showId]: payload.genres}),
});

// By member

export const showsUnratedEpisodes = slice<ById<Episode[]>>(EMPTY, {
  FETCH_UNRATED_EPISODES: (held, payload) =>
    payload.userId === null ? held : {...held, [payload.userId]: payload.episodes},
});

export const showsUnratedShows = slice<ById<(Show & {totalShows: number})[]>>(EMPTY, {
  FETCH_UNRATED_SHOWS: (held, {userId, totalShows, shows: unrated}) =>
    userId === null ? held : {...held, [userId]: unrated.map(show => ({...show, totalShows}))},
});
