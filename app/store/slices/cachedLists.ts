import {type ById, withMine} from '#/sdk/core/records';
import {slice} from '../slice';

/** All shows or movies of a member, as far as they were read. */
export interface Collection {
  /** The settings with which it was read. With others it is another list. */
  choice: string;
  /** In the order in which they are read. */
  sections: readonly CollectionSection[];
}

/** Shows until it has been read again, page by page, so that the list doesn't shrink under the member. */
export interface CollectionSection {
  name: string;
  ids: readonly number[];
  /** As the service counts them. */
  total: number;
  /** How many of the ids, from the first on, are from the latest reading. */
  read: number;
  /** Whether that reading has come to the end. */
  isRead: boolean;
  /** Whether any reading has: nothing is missing, but for the latest changes. */
  isComplete: boolean;
}

type CachedListsState = ById<Collection>;
interface Save {
  userId: number;
  state: Collection;
}

export interface CachedListsActions {
  SAVE_CACHED_SHOWS: Save;
  SAVE_CACHED_MOVIES: Save;
}

const save = (lists: CachedListsState, {userId, state}: Save) => ({...lists, [userId]: state});

/** Has a list read again from the beginning. */
export const outdated = (list: Collection): Collection => ({
  ...list,
  sections: list.sections.map(section => ({...section, read: 0, isRead: false})),
});

/** What the member has removed leaves their list at once. */
const without = (list: Collection, id: number): Collection => ({
  ...list,
  sections: list.sections.map(section => {
    const place = section.ids.indexOf(id);
    return place === -1
      ? section
      : {
          ...section,
          ids: section.ids.filter(other => other !== id),
          total: section.total - 1,
          read: section.read - Number(place < section.read),
        };
  }),
});

const changeMine = (lists: CachedListsState, me: number | null, change: (mine: Collection) => Collection) =>
  withMine(lists, me, mine => mine && change(mine));

export const cachedShows = slice<CachedListsState>(
  {},
  {
    SAVE_CACHED_SHOWS: save,
    SHOW_CHANGED: (lists, {showId, user}, me) =>
      user === null ? changeMine(lists, me, mine => without(mine, showId)) : lists,
    CHANGE_ENDED: (lists, {change: {now}}, me) =>
      now && ['SHOW_CHANGED', 'SEASON_CHANGED', 'EPISODES_CHANGED'].includes(now.type)
        ? changeMine(lists, me, outdated)
        : lists,
  },
);
export const cachedMovies = slice<CachedListsState>(
  {},
  {
    SAVE_CACHED_MOVIES: save,
    MOVIE_CHANGED: (lists, {movieId, user: {in_account, status}}, me) =>
      in_account === false || status === 2 ? changeMine(lists, me, mine => without(mine, movieId)) : lists,
    CHANGE_ENDED: (lists, {change: {now}}, me) =>
      now?.type === 'MOVIE_CHANGED' ? changeMine(lists, me, outdated) : lists,
  },
);
