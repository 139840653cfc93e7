import {createSelector, weakMapMemoize} from 'reselect';
import {type ById, pluckIds, uniqueBy} from '#/sdk/core/records';
import {isSameList} from '#/sdk/core/select';
import {episodeOf} from '#/sdk/shows/episodes';
import type {Episode, EpisodeShow, ShowToWatch} from '#/sdk/shows/types';
import {slice} from '../slice';
import type {RootState} from '../state';

/** A show with what was left of it, as the service answered. */
interface Listed {
  /** The progress from this list's answer, since other answers about an episode lack it. */
  show: EpisodeShow;
  /** At least one, the next to watch first. */
  episodeIds: readonly number[];
}
/** What the member has left of it now. */
export interface ShowLeft extends Listed {
  /** Even the last known episode was watched. It stays, ticked, until the next answer. */
  isWatched: boolean;
}

/** The episodes to watch, page after page as the member scrolled through them. */
interface EpisodesToWatchState {
  /** One per row, in the service's order. Null before the first answer. */
  showIds: readonly number[] | null;
  shows: ById<Listed>;
  /** How many episodes of each show the list shows. With one, its tick marks at once; of several, it picks. */
  perShow: PerShow;
  /** The last page read, from 1. */
  page: number;
  /** No further page exists. */
  isComplete: boolean;
  /** The list had shows once, so an empty list means that all was watched. */
  hadShows: boolean;
  /** Picked to be marked together. */
  picked: readonly number[];
  /** Whether the member has unfolded a show's further episodes, or folded them. */
  unfolded: ById<boolean>;
  /** Came out while the app was away. Other answers about an episode don't say that. */
  newIds: readonly number[];
  /** Episodes that the member watched and did not rate. */
  unrated: number;
}

export type PerShow = 1 | 3 | 5;
/** What the service is asked for at a time. */
export const SHOWS_PER_PAGE = 20;

export interface EpisodesToWatchActions {
  /** A page has come. The first one begins the list anew. */
  EPISODES_TO_WATCH_LOADED: Pick<EpisodesToWatchState, 'page' | 'perShow'> & {
    shows: readonly Pick<ShowToWatch, 'unseen'>[];
    /** Known of an earlier run of the app. */
    hadShows?: boolean;
  };
  /** Picks an episode, or lets it go. */
  EPISODE_TO_WATCH_PICKED: {episodeId: number};
  PICKS_TO_WATCH_DROPPED: undefined;
  SHOW_TO_WATCH_UNFOLDED: {showId: number; isUnfolded: boolean};
  UNRATED_EPISODES_COUNTED: {total: number};
}

const initial: EpisodesToWatchState = {
  showIds: null,
  shows: {},
  perShow: 1,
  page: 1,
  isComplete: false,
  hadShows: false,
  picked: [],
  unfolded: {},
  newIds: [],
  unrated: 0,
};

function toListed({unseen}: Pick<ShowToWatch, 'unseen'>): Listed[] {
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
  // With several episodes per show, a hidden one stays in the list, marked as hidden.
  const isLeft = (id: number) => {
    const {seen, hidden} = episodes[id]?.user ?? {};
    return !seen && !(perShow === 1 && hidden);
  };
  const episodeIds = listed.episodeIds.filter(isLeft);
  const watched = listed.episodeIds.length - episodeIds.length;
  if (watched === 0) return {...listed, isWatched: false};
  if (episodeIds.length === 0) return {...listed, episodeIds: listed.episodeIds.slice(-1), isWatched: true};
  return {show: lessOf(listed.show, watched), episodeIds, isWatched: false};
});

/** What is left of a show in the list, by what the member has watched since the service answered. */
export function getShowLeft(
  {episodesToWatch, showsEpisodes}: RootState,
  showId: number,
): ShowLeft | undefined {
  const {shows, perShow} = episodesToWatch;
  const listed = shows[showId];
  return listed && leftOf(listed, showsEpisodes.byShow[showId] ?? NO_EPISODES, perShow);
}

/** Those that weren't watched since. */
export const getPicked = createSelector(
  [(state: RootState) => state.episodesToWatch.picked, (state: RootState) => state.showsEpisodes],
  (picked, episodes) => picked.filter(id => !episodeOf(episodes, id)?.user?.seen),
  {memoizeOptions: {resultEqualityCheck: isSameList}},
);

const byShow = (list: readonly Listed[]): ById<Listed> =>
  Object.fromEntries(list.map(listed => [listed.show.id, listed]));

const toggle = (list: readonly number[], id: number) =>
  list.includes(id) ? list.filter(held => held !== id) : [...list, id];

const drop = (held: EpisodesToWatchState, episodeIds: readonly number[]) =>
  held.picked.some(id => episodeIds.includes(id))
    ? {...held, picked: held.picked.filter(id => !episodeIds.includes(id))}
    : held;

export const episodesToWatch = slice<EpisodesToWatchState>(initial, {
  EPISODES_TO_WATCH_LOADED(held, {page, perShow, shows, hadShows = held.hadShows}) {
    const list = uniqueBy(shows.flatMap(toListed), ({show}) => show.id);
    const before = page === 1 ? initial : held;
    const showIds = new Set([...(before.showIds ?? []), ...list.map(({show}) => show.id)]);
    const news = shows.flatMap(({unseen}) => unseen.filter(({is_new}) => is_new));
    const offered = perShow === 1 ? [] : list.flatMap(({episodeIds}) => episodeIds.slice(0, perShow));
    return {
      ...held,
      page,
      perShow,
      showIds: [...showIds],
      shows: {...before.shows, ...byShow(list)},
      isComplete: shows.length < SHOWS_PER_PAGE,
      hadShows: hadShows || showIds.size > 0,
      newIds: [...before.newIds, ...pluckIds(news)],
      // Picked while the list was on its way.
      picked: page === 1 ? held.picked.filter(id => offered.includes(id)) : held.picked,
    };
  },
  EPISODES_CHANGED: (held, {episodeIds, user}) => (user.hidden ? drop(held, episodeIds) : held),
  MARK_MANY_EPISODE_AS_WATCHED: (held, {episodeIds}) => drop(held, episodeIds),
  EPISODE_TO_WATCH_PICKED: (held, {episodeId}) => ({...held, picked: toggle(held.picked, episodeId)}),
  PICKS_TO_WATCH_DROPPED: held => (held.picked.length > 0 ? {...held, picked: []} : held),
  SHOW_TO_WATCH_UNFOLDED: (held, {showId, isUnfolded}) => ({
    ...held,
    unfolded: {...held.unfolded, [showId]: isUnfolded},
  }),
  UNRATED_EPISODES_COUNTED: (held, {total}) => ({...held, unrated: total}),

  // Otherwise the list would be stored as that of the account just added.
  SIGNED_IN: () => initial,
});
