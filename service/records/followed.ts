/*
 * Lists the shows that a member follows, then filters and sorts them as a query asks. Progress is
 * worked out once for each show and travels with it, so the filters and orders needn't derive it
 * again. The owner is passed along too, because tags, archiving, ratings and viewing times belong
 * to the member and not to the show.
 */
import {byMost, found, listIn} from '../lookup';
import type {Call} from '../route';
import type {Account, StoredShow, World} from '../world';
import {ratingOf} from '../world/marks';
import {hasEnded, type Progress, progressOf, standingOf} from '../world/progress';

/** A show that a member follows, with their progress. */
export interface Followed {
  show: StoredShow;
  progress: Progress;
}

type Query = Call['query'];

export const followed = (world: World, owner: Account): Followed[] =>
  [...owner.shows.keys()].map(id => {
    const show = found(world.shows, id);
    return {show, progress: progressOf(world, owner, show)};
  });

/** Applies the filters of a profile: state, tags, genres and networks. */
export function filtered(shows: Followed[], owner: Account, query: Query): Followed[] {
  const included = listIn(query.tags);
  const excluded = listIn(query.excluded_tags);
  const wanted = query.status ? listIn(query.status) : [];
  const genres = listIn(query.excluded_genres);
  const networks = listIn(query.excluded_networks);
  return shows.filter(({show, progress}) => {
    const following = owner.shows.get(show.id);
    const tags = following?.tags ?? [];
    // One shared tag is enough to be included, and one excluded tag is enough to be dropped, even
    // if another tag was asked for.
    if (included.length > 0 && !included.some(tag => tags.includes(tag))) return false;
    if (excluded.some(tag => tags.includes(tag))) return false;
    if (genres.some(genre => Object.values(show.facts.genres ?? {}).includes(genre))) return false;
    if (networks.includes(show.facts.network ?? '')) return false;
    // Several statuses widen the result: a show needs to match just one. No status lets archived
    // shows through as well.
    return (
      wanted.length === 0 || wanted.some(status => hasStatus(status, show, progress, following?.archived))
    );
  });
}

function hasStatus(status: string, show: StoredShow, progress: Progress, archived = false): boolean {
  const standing = standingOf(show, progress);
  switch (status) {
    case 'archived':
      return archived;
    case 'archived_and_completed':
      return archived && standing === 'completed';
    case 'archived_and_not_started':
      return archived && standing === 'not_started';
    case 'active_and_completed':
      return !archived && (standing === 'active' || standing === 'completed');
    case 'stopped':
      return !archived && hasEnded(show);
    default:
      // Here the status is the name of a standing, such as "not_started". Archived shows don't
      // match, and neither does an unknown status.
      return !archived && standing === status;
  }
}

type Order = (owner: Account) => (one: Followed, other: Followed) => number;

/**
 * The two `remaining` orders negate their figure, so they run the opposite way to the other
 * numeric ones.
 */
const ORDERS: Record<string, Order> = {
  // Sorts by when the last episode in the progress was seen; a show without one counts as 0.
  last_seen: owner => byMost(({progress}) => owner.seen.get(progress.last?.id ?? 0) ?? 0),
  last_added: owner => byMost(({show}) => owner.shows.get(show.id)?.since ?? 0),
  avg_rating: () => byMost(({show}) => show.facts.notes?.mean ?? 0),
  rating: owner => byMost(({show}) => ratingOf(owner, 'show', show.id)),
  alphabetical: () => (one, other) => one.show.title.localeCompare(other.show.title),
  progression: () => byMost(({progress}) => progress.percent),
  remaining_time: () => byMost(({show, progress}) => -progress.remaining * Number(show.facts.length)),
  remaining_episodes: () => byMost(({progress}) => -progress.remaining),
};

export function ordered(shows: Followed[], owner: Account, query: Query): Followed[] {
  const order = ORDERS[query.order ?? ''] ?? ORDERS.last_seen;
  // Sorts the given array in place and returns that same array, so a caller that needs the old
  // order must copy it first.
  return order ? shows.sort(order(owner)) : shows;
}
