import {createSelector, weakMapMemoize} from 'reselect';
import type {Doing} from '#/sdk/core/outbox';
import {type ById, pluckIds} from '#/sdk/core/records';
import {sentLength} from '#/sdk/core/schema';
import {isSameList} from '#/sdk/core/select';
import {getUser} from '#/sdk/members/selectors';
import {episodeOf} from '#/sdk/shows/episodes';
import type {Episode, EpisodeShow, ShowToWatch, ToWatchParams} from '#/sdk/shows/types';
import {NO_PAGES, type PagedIds, startWith, withoutIds, withPage} from '../pagedIds';
import {slice} from '../slice';
import type {RootState} from '../state';

/** A show with what was left of it, as the service answered. */
interface Listed {
  /** The progress from this list's answer, since other answers about an episode lack it. */
  show: EpisodeShow;
  /** At least one, the next to watch first. */
  episodeIds: readonly number[];
}
/** A show of the list, with what the member has left of it now. */
export interface ShowLeft extends Listed {
  /**
   * Once even the last known episode was watched, it stays for a while. Then the show leaves the list, unless the
   * service has more episodes of it.
   */
  status: 'toWatch' | 'hasMore' | 'finished';
}

/** The episodes to watch: an id for each show, page after page as the member scrolled through them. */
interface EpisodesToWatchState extends PagedIds {
  /** Also those that have left the list, since their rows may still be shown. */
  shows: ById<Listed>;
  /** Archived or left by the member since the service answered. */
  away: readonly number[];
  /** How many episodes of each show the list shows. With one, its tick marks at once; of several, it picks. */
  perShow: PerShow;
  /** How many shows the service has counted. */
  total: number;
  /** The list had shows once, so an empty list means that all was watched. */
  hadShows: boolean;
  /** Picked to be marked together. */
  picked: readonly number[];
  /** Whether the member has unfolded a show's further episodes, or folded them. */
  unfolded: ById<boolean>;
  /** When the app was left, in seconds, until the list was read again: what came out since is new. */
  newSince: number | null;
  newIds: readonly number[];
  /** Episodes that the member watched and did not rate. */
  unrated: number;
}

export type PerShow = 1 | 3 | 5;
/** How many shows the service is asked for at a time. */
export const SHOWS_PER_PAGE = 20;

type Answer = Pick<ShowToWatch, 'unseen'>;

export interface EpisodesToWatchActions {
  /** From an earlier run of the app. */
  EPISODES_TO_WATCH_RESTORED: Pick<ToWatchParams, 'order' | 'limit'> & {
    shows: readonly Answer[];
    hadShows: boolean;
  };
  /** The service has answered without them, and counts without them from then on. */
  GONE_SHOWS_LEFT_OUT: {showIds: readonly number[]};
  /** Picks an episode, or lets it go. */
  EPISODE_TO_WATCH_PICKED: {episodeId: number};
  SHOW_TO_WATCH_UNFOLDED: {showId: number; isUnfolded: boolean};
  LAST_EPISODES_REFRESH_DATE: {date: number};
  NEW_EPISODES_SEEN: undefined;
  UNRATED_EPISODES_COUNTED: {total: number};
}

const initial: EpisodesToWatchState = {
  ...NO_PAGES,
  shows: {},
  away: [],
  perShow: 1,
  total: 0,
  hadShows: false,
  picked: [],
  unfolded: {},
  newSince: null,
  newIds: [],
  unrated: 0,
};

function toListed({unseen}: Answer): Listed[] {
  const [next] = unseen;
  return next ? [{show: next.show, episodeIds: pluckIds(unseen)}] : [];
}

/** Estimates the service's next count: 10 left at 50 % become 9 at 55 %. */
function lessOf(show: EpisodeShow, watched: number): EpisodeShow {
  const {remaining = 0, progress = 0, minutes_remaining = 0} = show;
  // Specials are listed but not counted, so more may be listed than `remaining` says.
  if (remaining <= 1) return show;
  const left = Math.max(1, remaining - watched);
  const share = left / remaining;
  return {
    ...show,
    remaining: left,
    progress: Math.round(100 * (100 - (100 - progress) * share)) / 100,
    minutes_remaining: Math.round(minutes_remaining * share),
  };
}

const NO_EPISODES: ById<Episode> = {};

const leftOf = weakMapMemoize((listed: Listed, episodes: ById<Episode>, perShow: PerShow): ShowLeft => {
  const {show, episodeIds} = listed;
  // With several episodes per show, a hidden one stays in the list, marked as hidden.
  const isLeft = (id: number) => {
    const {seen, hidden} = episodes[id]?.user ?? {};
    return !seen && !(perShow === 1 && hidden);
  };
  const left = episodeIds.filter(isLeft);
  if (left.length === episodeIds.length) return {...listed, status: 'toWatch'};
  // Specials are listed, but not counted.
  const count = (ids: readonly number[]) => ids.filter(id => !episodes[id]?.special).length;
  const counted = count(episodeIds);
  if (left.length > 0) {
    return {show: lessOf(show, counted - count(left)), episodeIds: left, status: 'toWatch'};
  }
  const hasMore = (show.remaining ?? 0) > counted;
  return {show, episodeIds: episodeIds.slice(-1), status: hasMore ? 'hasMore' : 'finished'};
});

/** What is left of a show in the list, by what the member has watched since the service answered. */
export function getShowLeft(
  {episodesToWatch, showsEpisodes}: Pick<RootState, 'episodesToWatch' | 'showsEpisodes'>,
  showId: number,
): ShowLeft | undefined {
  const {shows, perShow} = episodesToWatch;
  const listed = shows[showId];
  return listed && leftOf(listed, showsEpisodes.byShow[showId] ?? NO_EPISODES, perShow);
}

/** The shows that the member has neither finished nor put away since the last answer. Nothing before the first one. */
export const getShowsToWatch = createSelector(
  [(state: RootState) => state.episodesToWatch, (state: RootState) => state.showsEpisodes],
  (episodesToWatch, showsEpisodes) =>
    episodesToWatch.ids?.filter(
      id =>
        !episodesToWatch.away.includes(id) &&
        getShowLeft({episodesToWatch, showsEpisodes}, id)?.status !== 'finished',
    ),
  {memoizeOptions: {resultEqualityCheck: isSameList}},
);

/** The shows that the member has finished or put away since the last answer. */
export function getGoneShows(state: RootState): readonly number[] {
  const left = new Set(getShowsToWatch(state));
  return (state.episodesToWatch.ids ?? []).filter(id => !left.has(id));
}

/** Whether only the service knows what comes next of a show in the list. */
export const isShort = (state: RootState): boolean =>
  (state.episodesToWatch.ids ?? []).some(id => {
    const {status, episodeIds, show} = getShowLeft(state, id) ?? {};
    const count = episodeIds?.length ?? 0;
    return status !== 'toWatch' || (count < state.episodesToWatch.perShow && (show?.remaining ?? 0) > count);
  });

/**
 * Whether the rows of the list know all that a mark of episodes does to them. One that its show's row doesn't hold, as
 * of a later season, changes how many are left.
 */
export const isKnownToRows = ({episodesToWatch, showsEpisodes}: RootState, {type, payload}: Doing): boolean =>
  type === 'EPISODES_CHANGED' &&
  !payload.upTo &&
  payload.episodeIds.every(id => {
    const row = episodesToWatch.shows[showsEpisodes.showOf[id] ?? -1];
    return !row || row.episodeIds.includes(id);
  });

/** How many shows the member has left, by the service's count or, until it is known, that in the member's record. */
export function countShowsToWatch(state: RootState): number {
  const {total} = state.episodesToWatch;
  return total > 0 ? total - getGoneShows(state).length : Number(getUser(state)?.stats?.shows_current ?? 0);
}

/** The picked episodes that can still be seen and marked. */
export const getPicked = createSelector(
  [(state: RootState) => state.episodesToWatch, (state: RootState) => state.showsEpisodes],
  (episodesToWatch, showsEpisodes) =>
    episodesToWatch.picked.filter(id => {
      const {show, user} = episodeOf(showsEpisodes, id) ?? {};
      const left = show && getShowLeft({episodesToWatch, showsEpisodes}, show.id);
      const isOffered = left?.episodeIds.slice(0, episodesToWatch.perShow).includes(id);
      return isOffered && !user?.seen && !user?.hidden;
    }),
  {memoizeOptions: {resultEqualityCheck: isSameList}},
);

const byShow = (list: readonly Listed[]): ById<Listed> =>
  Object.fromEntries(list.map(listed => [listed.show.id, listed]));

const toggle = (list: readonly number[], id: number) =>
  list.includes(id) ? list.filter(each => each !== id) : [...list, id];

/**
 * The order of the list, and how many episodes of a show it has. Where one episode of each show is shown, the service
 * is asked for those of its "season", which follow at once.
 */
export const orderOf = ({order, limit}: Pick<ToWatchParams, 'order' | 'limit'>) => ({
  order: `${order} ${limit}`,
  perShow: limit === 3 || limit === 5 ? limit : (1 as const),
});

export const episodesToWatch = slice<EpisodesToWatchState>(initial, {
  FETCH_EPISODES_LIST(state, {userId, page = 1, showsLimit, since, total, shows, ...rest}, me) {
    if (userId !== me || showsLimit !== SHOWS_PER_PAGE) return state;
    const {order, perShow} = orderOf(rest);
    const list = shows.flatMap(toListed);
    const pages = withPage(state, {
      order,
      page,
      ids: list.map(({show}) => show.id),
      isLast: sentLength(shows) < SHOWS_PER_PAGE,
    });
    const news = since ? shows.flatMap(({unseen}) => unseen.filter(({is_new}) => is_new)) : [];
    return {
      ...state,
      ...pages,
      perShow,
      total,
      shows: {...state.shows, ...byShow(list)},
      away: state.away.filter(id => !list.some(({show}) => show.id === id)),
      hadShows: state.hadShows || list.length > 0,
      newIds: [...new Set([...state.newIds, ...pluckIds(news)])],
      newSince: pages.pages.some(({age}) => age > 0) ? state.newSince : null,
      picked: perShow === 1 ? [] : state.picked,
    };
  },
  EPISODES_TO_WATCH_RESTORED(state, {shows, hadShows, ...order}) {
    const list = shows.flatMap(toListed);
    const {perShow, ...known} = orderOf(order);
    const ids = list.map(({show}) => show.id);
    return {...state, ...startWith(ids, known.order), perShow, hadShows, shows: byShow(list)};
  },
  GONE_SHOWS_LEFT_OUT: (state, {showIds}) => ({...state, ...withoutIds(state, showIds)}),
  EPISODES_CHANGED: (state, {episodeIds, user}) =>
    user.seen && state.picked.some(id => episodeIds.includes(id))
      ? {...state, picked: state.picked.filter(id => !episodeIds.includes(id))}
      : state,
  SHOW_CHANGED(state, {showId, user}) {
    const isAway = user === null || user.archived;
    return isAway === undefined || isAway === state.away.includes(showId)
      ? state
      : {...state, away: toggle(state.away, showId)};
  },
  EPISODE_TO_WATCH_PICKED: (state, {episodeId}) => ({...state, picked: toggle(state.picked, episodeId)}),
  SHOW_TO_WATCH_UNFOLDED: (state, {showId, isUnfolded}) => ({
    ...state,
    unfolded: {...state.unfolded, [showId]: isUnfolded},
  }),
  LAST_EPISODES_REFRESH_DATE: (state, {date}) => ({...state, newSince: date}),
  NEW_EPISODES_SEEN: state => ({...state, newIds: [], newSince: null}),
  UNRATED_EPISODES_COUNTED: (state, {total}) => ({...state, unrated: total}),
});
