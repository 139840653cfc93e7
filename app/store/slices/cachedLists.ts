import {type ById, withMine} from '#/sdk/core/records';
import {slice} from '../slice';

/** All shows or movies of a member, as far as they were read. */
export interface Collection {
  /** The settings with which it was read. With others it is another list. */
  choice: string;
  /** The member has changed something since. It shows until it has been read again. */
  isOutdated?: boolean;
  /** In the order in which they are read. */
  sections: readonly CollectionSection[];
}

export interface CollectionSection {
  name: string;
  ids: readonly number[];
  /** As the service counts them. */
  total: number;
  /** How many the service has sent. */
  read: number;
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

const save = (held: CachedListsState, {userId, state}: Save) => ({...held, [userId]: state});

/** What the member has removed leaves their list at once. */
const without = (held: CachedListsState, id: number, me: number | null) =>
  withMine(held, me, mine => mine && {...mine, sections: mine.sections.map(section => take(section, id))});

const take = (section: CollectionSection, id: number): CollectionSection =>
  section.ids.includes(id)
    ? {
        ...section,
        ids: section.ids.filter(other => other !== id),
        total: section.total - 1,
        read: section.read - 1,
      }
    : section;

const outdated = (held: CachedListsState, me: number | null) =>
  withMine(held, me, mine => mine && {...mine, isOutdated: true});

export const cachedShows = slice<CachedListsState>(
  {},
  {
    SAVE_CACHED_SHOWS: save,
    SHOW_CHANGED: (held, {showId, user}, me) => (user === null ? without(held, showId, me) : held),
    CHANGE_ENDED: (held, {change: {now}}, me) =>
      now && ['SHOW_CHANGED', 'SEASON_CHANGED', 'EPISODES_CHANGED'].includes(now.type)
        ? outdated(held, me)
        : held,
  },
);
export const cachedMovies = slice<CachedListsState>(
  {},
  {
    SAVE_CACHED_MOVIES: save,
    MOVIE_CHANGED: (held, {movieId, user}, me) =>
      user.in_account === false ? without(held, movieId, me) : held,
    CHANGE_ENDED: (held, {change: {now}}, me) => (now?.type === 'MOVIE_CHANGED' ? outdated(held, me) : held),
  },
);
