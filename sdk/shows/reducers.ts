/*
 * Turns action payloads into cached slices: shows, their episodes, each member's progress,
 * discovery lists, tags and the parts of a show's page. One action can reach several slices.
 * SHOW_CHANGED, for example, updates the show, its episodes, its seasons and the signed-in
 * member's list, each from its own state without seeing the others' results. Handlers that need
 * the signed-in member get that id as a third argument, `me`. Changes are made on copies, and many
 * handlers hand back the same state object when a change doesn't concern them.
 */
import {isOutAt} from '../core/dates';
import {
  type ById,
  pluckIds,
  uniqueBy,
  uniqueById,
  withMine,
  withOwnRating,
  withRecords,
} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import {withTags} from '../core/tags';
import type {Member} from '../members/types';
import {episodeOf, episodesOfShow, episodesUpTo, isWhole, withEpisodes, withUserPart} from './episodes';
import type {
  Article,
  Character,
  Episode,
  EpisodesByShow,
  Genres,
  Picture,
  Season,
  Show,
  ShowInfos,
  ShowUser,
  SimilarShow,
  Tag,
  Video,
} from './types';

const addShow = (state: ById<Show>, {show}: {show?: Show}) => (show ? withRecords(state, [show]) : state);
const addShows = (state: ById<Show>, {shows}: {shows: Show[]}) => withRecords(state, shows);
/** Another member's list says how far that one is. */
const addShowsOf = (state: ById<Show>, memberId: number | null, list: readonly Show[], me: number | null) =>
  withRecords(
    state,
    memberId === me ? list : list.map(({user, in_account, ...show}) => withOwnRating(show, state[show.id])),
  );
/**
 * The `memberId` in the payload decides how much is taken over. The signed-in member's own list
 * goes in whole, while another member's loses `user` and `in_account`, which would otherwise be
 * filed as if they were the signed-in member's.
 */
const addListedShows = (
  state: ById<Show>,
  payload: {memberId: number | null; shows: Show[]},
  me: number | null,
) => addShowsOf(state, payload.memberId, payload.shows, me);
/**
 * Either list may be absent. A show that is both followed and a favorite is passed twice, which is
 * harmless as records are kept by id.
 */
const addShowsOfMember = (
  state: ById<Show>,
  {memberId, member}: {memberId: number; member: Member},
  me: number | null,
) => addShowsOf(state, memberId, [...(member.shows ?? []), ...(member.favorites ?? [])], me);

/** Shows can also be rated by members who don't follow them. */
const isFollowing = ({archived, favorited}: ShowUser) => archived !== undefined || favorited !== undefined;

export const shows = slice<ById<Show>>(EMPTY, {
  FETCH_MANY_SHOWS: addShows,
  FETCH_SHOWS_LIST: addShows,
  FETCH_DISCOVER_SHOWS: addShows,
  FETCH_DISCOVER_SHOWS_PLATFORMS: addShows,
  FETCH_FAVORITE_SHOWS: addListedShows,
  FETCH_MEMBER_SHOWS: addListedShows,
  SHOW_CHANGED: (state, {showId, user}) => {
    const show = state[showId];
    // Without a cached record there is nothing to lay the change over, so it is dropped here.
    if (!show) return state;
    const next = {...show};
    // `null` means the show was left. A user part with only a note, such as {note: 4}, says
    // nothing about following and leaves `in_account` as it was. {archived: false} does count as
    // following, since only undefined is tested.
    if (user === null || isFollowing(user)) next.in_account = user !== null;
    // The zeros are only defaults for a show without notes. With {mean: 4.2, total: 10, user: 0}
    // and a note of 5 the result is {mean: 4.2, total: 10, user: 5}: the mean isn't counted anew.
    if (user?.note !== undefined) next.notes = {mean: 0, total: 0, ...show.notes, user: user.note};
    return {...state, [showId]: next};
  },
  ADD_SHOW: addShow,
  // The flag is set to false whatever the answer says of it. If the answer has no show, `show &&`
  // passes undefined on and addShow keeps the state.
  REMOVE_SHOW: (state, {show}) => addShow(state, {show: show && {...show, in_account: false}}),
  ADD_SHOW_FAVORITE: addShow,
  REMOVE_SHOW_FAVORITE: addShow,
  ADD_SHOW_ARCHIVE: addShow,
  REMOVE_SHOW_ARCHIVE: addShow,
  RATE_SHOW: addShow,
  FETCH_USER: addShowsOfMember,
  FETCH_MEMBER: addShowsOfMember,
});

const addEpisode = (state: EpisodesByShow, {episode}: {episode?: Episode}) =>
  episode ? withEpisodes(state, [episode]) : state;
const addEpisodes = (state: EpisodesByShow, payload: {episodes: Episode[]}) =>
  withEpisodes(state, payload.episodes);

/**
 * Two indexes that must agree: `byShow` holds the episodes under their show, `showOf` leads from
 * an episode's id to its show's. The handlers leave writing to withEpisodes and withUserPart
 * instead of touching either index themselves.
 */
export const showsEpisodes = slice<EpisodesByShow>(
  {byShow: {}, showOf: {}},
  {
    FETCH_SHOW_EPISODES: addEpisodes,
    FETCH_MANY_EPISODES: addEpisodes,
    FETCH_EPISODE: addEpisode,
    // A search may answer with no more than an id and a title. Such a stub names no show to be
    // filed under, so it stays out of the cache.
    FETCH_EPISODE_BY_CODE: (state, {episode}) => (isWhole(episode) ? addEpisode(state, {episode}) : state),
    FETCH_LATEST_EPISODE: addEpisode,
    FETCH_EPISODES_LIST: (state, payload) =>
      withEpisodes(
        state,
        payload.shows.flatMap(({unseen}) => unseen),
      ),
    // Episodes can be named by id, by `upTo`, or both. Ids that aren't cached fall out through the
    // empty array in flatMap.
    EPISODES_CHANGED: (state, {episodeIds, upTo, user}) =>
      withUserPart(
        state,
        [...episodeIds.flatMap(id => episodeOf(state, id) ?? []), ...(upTo ? episodesUpTo(state, upTo) : [])],
        user,
      ),
    EPISODE_NOTE_CHANGED: (state, {episodeId, note}) => {
      const episode = episodeOf(state, episodeId);
      return episode
        ? withEpisodes(state, [{...episode, note: {mean: 0, ...episode.note, user: note}}])
        : state;
    },
    // Episodes are picked from the cache by season number, so those not loaded yet aren't touched.
    // Marking as seen is limited by date, but taking the mark back applies to all cached episodes
    // of the season.
    SEASON_CHANGED: (state, {showId, season, seen, hidden, at}) => {
      const episodes = episodesOfShow(state, showId).filter(one => one.season === season);
      if (hidden !== undefined) return withUserPart(state, episodes, {hidden});
      if (seen === undefined) return state;
      // Nobody has watched those that are still to come.
      return withUserPart(state, seen ? episodes.filter(({date}) => isOutAt(at ?? 0, date)) : episodes, {
        seen,
      });
    },
    SHOW_CHANGED: (state, {showId, user}) => {
      const isFollowed = user !== null;
      if (isFollowed && !isFollowing(user)) return state;
      // Each episode carries its own copy of the show's `in_account`. Only copies that disagree
      // with the change are rewritten.
      const episodes = episodesOfShow(state, showId)
        .filter(({show}) => show.in_account !== isFollowed)
        .map(episode => ({...episode, show: {...episode.show, in_account: isFollowed}}));
      // The reset below has to read its episodes from `next`, not from `state`, because only
      // `next` holds the copies with the new `in_account`.
      const next = withEpisodes(state, episodes);
      // A show that is left starts over.
      return isFollowed ? next : withUserPart(next, episodesOfShow(next, showId), {seen: false});
    },
    MARK_EPISODE_AS_WATCHED: addEpisode,
    RATE_EPISODE: addEpisode,
  },
);

type Members = ById<ShowInfos[]>;

/** The rating may stand beside the member's part, and a short part says nothing of the rest. */
function toShowInfos(list: readonly Show[], known: readonly ShowInfos[] = []): ShowInfos[] {
  const before = new Map(known.map(({id, infos}) => [id, infos]));
  return list.map(({id, notes, user}) => {
    // With `||` a note of 0 gives way to the one beside it: a `user.note` of 0 and a `notes.user`
    // of 4 make 4. If neither is there, no `note` key is added below, so a known one isn't
    // overwritten with undefined.
    const note = user?.note || notes?.user;
    // A part without `remaining` counts as short and is laid over what was known: {remaining: 5,
    // favorited: true} and {note: 4} make all three. A part with `remaining` replaces the old one
    // entirely, and a `user` of null starts from nothing.
    const rest = user !== null && user?.remaining === undefined ? before.get(id) : undefined;
    return {id, infos: {...rest, ...user, ...(note !== undefined && {note})}};
  });
}

/** The newest come first, and replace what was cached of the same shows. */
function withInfos(state: Members, memberId: number | null, list: readonly Show[]): Members {
  if (memberId === null) return state;
  const known = state[memberId] ?? [];
  return {...state, [memberId]: uniqueById([...toShowInfos(list, known), ...known])};
}
/** The signed-in member follows these no more. */
function leave(state: Members, showIds: readonly number[], me: number | null): Members {
  return showIds.length > 0
    ? withMine(state, me, mine => mine?.filter(({id}) => !showIds.includes(id)))
    : state;
}
/** Shows can also be rated by members who don't follow them. */
function addMine(state: Members, {show}: {show?: Show}, me: number | null): Members {
  if (!show) return state;
  // Only an explicit false takes the show off the list. One without the flag is filed like a
  // followed one.
  return show.in_account === false ? leave(state, [show.id], me) : withInfos(state, me, [show]);
}
const addTheirs = (state: Members, payload: {memberId: number | null; shows: Show[]}) =>
  withInfos(state, payload.memberId, payload.shows);
/**
 * Unlike addTheirs this replaces the whole list, so shows missing from the answer disappear and no
 * earlier infos are carried over.
 */
const replaceTheirs = (state: Members, {memberId, member}: {memberId: number; member: Member}) =>
  member.shows ? {...state, [memberId]: toShowInfos(member.shows)} : state;

/** Estimates the progress until the service has counted again: 10 left at 50 % become 9 at 55 %. */
const progressWith = (left: number, {status = 0, remaining = 0}: Partial<ShowUser>) =>
  left === 0 ? 100 : Math.min(99, Math.floor(100 - ((100 - status) * left) / Math.max(1, remaining)));

/** Counts what a change adds to what is left of the member's shows. */
const countEpisodes = (state: Members, {left = {}}: {left?: ById<number>}, me: number | null) =>
  withMine(state, me, mine => {
    if (!mine?.some(({id}) => left[id])) return undefined;
    return mine.map(one => {
      const added = left[one.id];
      // `added` is a difference, so it needs a known count to start from.
      if (!added || one.infos.remaining === undefined) return one;
      // Stops at 0 when more is marked than was left. The status is then worked out from the old
      // infos: 10 left at 50 % plus 2 gives 12 left at 40 %.
      const remaining = Math.max(0, one.infos.remaining + added);
      return {...one, infos: {...one.infos, remaining, status: progressWith(remaining, one.infos)}};
    });
  });

/** The shows of each member, by member. */
export const showsMembers = slice<Members>(EMPTY, {
  FETCH_USER: replaceTheirs,
  FETCH_MEMBER: replaceTheirs,
  FETCH_FAVORITE_SHOWS: addTheirs,
  // An empty answer isn't filed, so a member without a cached list doesn't get an empty one.
  FETCH_MEMBER_SHOWS: (state, payload) => (payload.shows.length > 0 ? addTheirs(state, payload) : state),
  SHOW_CHANGED: (state, {showId: id, user, tags, remaining}, me) => {
    if (user === null) return leave(state, [id], me);
    return withMine(state, me, (mine = []) => {
      if (!mine.some(one => one.id === id)) {
        // A rating alone doesn't put a show on the list. A followed one goes to the front, and a
        // `remaining` within `user` wins over the one beside it.
        return isFollowing(user) ? [{id, infos: {remaining, ...user}}, ...mine] : mine;
      }
      return mine.map(one => {
        if (one.id !== id) return one;
        const infos = {...one.infos, ...user};
        return {id, infos: tags ? {...infos, tags: withTags(infos.tags, tags)} : infos};
      });
    });
  },
  EPISODES_CHANGED: countEpisodes,
  SEASON_CHANGED: countEpisodes,
  FETCH_MANY_SHOWS: (state, payload, me) => {
    const followed = payload.shows.filter(show => show.in_account === true);
    const others = payload.shows.filter(show => show.in_account === false);
    // Shows without the flag are in neither group and change nothing. The additions below build on
    // `left`, otherwise the removals would be lost.
    const left = leave(state, pluckIds(others), me);
    return followed.length > 0 ? withInfos(left, me, followed) : left;
  },
  ADD_SHOW: addMine,
  ADD_SHOW_FAVORITE: addMine,
  REMOVE_SHOW_FAVORITE: addMine,
  ADD_SHOW_ARCHIVE: addMine,
  REMOVE_SHOW_ARCHIVE: addMine,
  RATE_SHOW: addMine,
});

/**
 * Takes a show out once it is followed. Ratings and leaving a show keep the list as it is, so a
 * show that is left doesn't come back before the next fetch.
 */
const withoutShow = (state: Show[], {showId, user}: {showId: number; user: ShowUser | null}) =>
  user && isFollowing(user) && state.some(({id}) => id === showId)
    ? state.filter(({id}) => id !== showId)
    : state;

/** The first page takes the place of what was cached. */
const withPage = (state: Show[], {offset, shows}: {offset?: number; shows: Show[]}) =>
  offset ? [...state, ...shows] : shows;

/**
 * An `offset` of 0 or none starts the list afresh, while one of 20 appends to what is there.
 */
export const showsDiscoverPlatforms = slice<Show[]>([], {
  FETCH_DISCOVER_SHOWS_PLATFORMS: withPage,
  SHOW_CHANGED: withoutShow,
});

export const showsGenres = slice<Genres>(EMPTY, {
  FETCH_SHOW_GENRES: (_, payload) => payload.genres,
});

const replaceTags = (_: Tag[], payload: {tags: Tag[]}) => uniqueBy(payload.tags, ({tag}) => tag);

export const showsTags = slice<Tag[]>([], {
  FETCH_TAGS_LIST: replaceTags,
  SHOW_TAGGED: (state, {tags}) => (tags ? replaceTags(state, {tags}) : state),
});

// From here on by show

const replaceSeasons = (state: ById<Season[]>, payload: {showId: number; seasons: Season[]}) => ({
  ...state,
  [payload.showId]: payload.seasons,
});

/**
 * Returns the same object when the flag already stands as asked, so running it over many seasons
 * copies only for real changes.
 */
function withSeen(state: ById<Season[]>, of: {showId: number; season: number; seen: boolean}) {
  const isOther = ({number, seen}: Season) => number === of.season && seen !== of.seen;
  const seasons = state[of.showId];
  if (!seasons?.some(isOther)) return state;
  const next = seasons.map(season => (isOther(season) ? {...season, seen: of.seen} : season));
  return {...state, [of.showId]: next};
}

export const showsSeasons = slice<ById<Season[]>>(EMPTY, {
  FETCH_SEASONS: replaceSeasons,
  SEASONS_ANSWERED: (state, {showId, seasons}) =>
    seasons ? replaceSeasons(state, {showId, seasons}) : state,
  // `??` lets an explicit false through and keeps the old value only where the change says
  // nothing.
  SEASON_CHANGED(state, {showId, season, seen, hidden, note}) {
    const seasons = state[showId]?.map(one =>
      one.number === season
        ? {
            ...one,
            seen: seen ?? one.seen,
            hidden: hidden ?? one.hidden,
            notes: note === undefined ? one.notes : {mean: 0, ...one.notes, user: note},
          }
        : one,
    );
    return seasons ? {...state, [showId]: seasons} : state;
  },
  // The seasons named outright are settled first, and `upTo` then works on that result. It only
  // ever sets `seen` to true, so a change that unmarks or hides ends after the first step.
  EPISODES_CHANGED(before, {upTo, user, seasons: others = []}) {
    const state = others.reduce(withSeen, before);
    const seasons = upTo && state[upTo.showId];
    if (!seasons || !user.seen) return state;
    // Shadows the imported isWhole and asks something else: whether the mark covers the whole
    // season. Up to season 3, episode 10, it covers seasons 1 and 2, and season 3 if that has 10
    // episodes but not if it has 12. Specials never count.
    const isWhole = ({number, episodes}: Season) =>
      number > 0 && (number < upTo.season || (number === upTo.season && Number(episodes) <= upTo.episode));
    if (!seasons.some(season => isWhole(season) && !season.seen)) return state;
    return {
      ...state,
      [upTo.showId]: seasons.map(season => (isWhole(season) ? {...season, seen: true} : season)),
    };
  },
  // A show that is left starts over.
  SHOW_CHANGED: (state, {showId, user}) =>
    user === null && state[showId]
      ? {...state, [showId]: state[showId].map(season => ({...season, seen: false}))}
      : state,
});

export const showsCharacters = slice<ById<Character[]>>(EMPTY, {
  // Replaces the show's list, as the videos, similar shows and articles below do. Only photos are
  // added page by page.
  FETCH_SHOW_CHARACTERS: (state, payload) => ({...state, [payload.showId]: payload.characters}),
});

/** The photos of each show. Pages are added, since the gallery loads one after the other. */
export const showsPhotos = slice<ById<Picture[]>>(EMPTY, {
  FETCH_SHOW_PHOTOS: (state, payload) => ({
    ...state,
    [payload.showId]: uniqueById([...(state[payload.showId] ?? []), ...payload.photos]),
  }),
});

export const showsVideos = slice<ById<Video[]>>(EMPTY, {
  FETCH_SHOW_VIDEOS: (state, payload) => ({...state, [payload.showId]: payload.videos}),
});

export const showsSimilars = slice<ById<SimilarShow[]>>(EMPTY, {
  FETCH_SIMILAR_SHOWS: (state, payload) => ({...state, [payload.showId]: payload.similars}),
});

export const showsArticles = slice<ById<Article[]>>(EMPTY, {
  FETCH_SHOW_ARTICLES: (state, payload) => ({...state, [payload.showId]: payload.articles}),
});

// By member

export const showsUnratedShows = slice<ById<(Show & {totalShows: number})[]>>(EMPTY, {
  // The total is copied onto each show because the slice holds plain lists. With an empty list it
  // isn't kept at all.
  FETCH_UNRATED_SHOWS: (state, {userId, totalShows, shows: unrated}) =>
    userId === null ? state : {...state, [userId]: unrated.map(show => ({...show, totalShows}))},
});
