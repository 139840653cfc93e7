import type {CommentTarget} from '#/sdk/comments/types';
import type {EventType} from '#/sdk/timelines/types';
import {
  type Account,
  type Following,
  type MovieMark,
  refOf,
  type StoredEpisode,
  type StoredEvent,
  type StoredMovie,
  type StoredShow,
  type World,
} from './types';

/** Everything a member can do to shows, episodes and movies. What others see of it becomes an event. */

export function addEvent(
  world: World,
  {id: memberId}: Account,
  type: EventType,
  refId: number,
  more: Partial<Pick<StoredEvent, 'ref' | 'data' | 'isWish' | 'at'>> = {},
): StoredEvent {
  const {at = world.now(), data = {}, ...rest} = more;
  const event = {id: world.events.size + 1, type, ref_id: refId, memberId, at, data, ...rest};
  world.events.set(event.id, event);
  return event;
}

/** The event of the member's latest action of this kind, which a later rating or comment belongs to. */
export function lastEvent(
  world: World,
  member: Account,
  type: EventType,
  refId: number,
  ref?: string,
): StoredEvent | undefined {
  for (let id = world.events.size; id > 0; id--) {
    const event = world.events.get(id);
    if (event?.memberId !== member.id || event.type !== type) continue;
    if (event.ref_id === refId && event.ref === ref) return event;
  }
  return undefined;
}

/** Whether an event is still true. Those whose action was undone are no longer listed. */
export function isStillTrue(world: World, {memberId, type, ref_id, ref, data}: StoredEvent): boolean {
  const member = world.members.get(memberId);
  if (!member) return false;
  switch (type) {
    case 'markas':
      return member.seen.has(ref_id);
    case 'season_watched': {
      const isOfSeason = ({season}: StoredEpisode) => ref === `${ref_id}.${season}`;
      const episodes = world.shows.get(ref_id)?.episodes ?? [];
      return episodes.some(episode => isOfSeason(episode) && member.seen.has(episode.id));
    }
    case 'film_add':
      return member.movies.has(ref_id);
    case 'friend_add':
      return member.friends.has(ref_id);
    case 'comment': {
      const thread = world.threads.get(refOf(data.type as CommentTarget, data.id ?? 0));
      return thread?.comments.some(comment => comment.memberId === memberId) ?? false;
    }
    default:
      return true;
  }
}

/** Whether a member has done what an event of this kind would tell. The past that they began with has few events. */
export function hasDone(
  world: World,
  member: Account,
  type: EventType,
  refId: number,
  ref?: string,
): boolean {
  if (type === 'archive') return member.shows.get(refId)?.archived === true;
  if (type === 'add_serie') return member.shows.has(refId);
  return isStillTrue(world, {id: 0, type, ref_id: refId, ref, memberId: member.id, at: 0, data: {}});
}

// Shows

export function follow(world: World, member: Account, show: StoredShow, at = world.now()): Following {
  const current = member.shows.get(show.id);
  if (current) return current;
  const following = {since: at, archived: false, favorited: false, tags: []};
  member.shows.set(show.id, following);
  show.facts.followers = Number(show.facts.followers) + 1;
  addEvent(world, member, 'add_serie', show.id, {at});
  return following;
}

/** Ends that a member follows a show, and forgets its marks. */
export function unfollow(world: World, member: Account, show: StoredShow): void {
  if (!member.shows.delete(show.id)) return;
  for (const {id} of show.episodes) member.seen.delete(id);
  show.facts.followers = Number(show.facts.followers) - 1;
  addEvent(world, member, 'del_serie', show.id);
}

export function archive(world: World, member: Account, show: StoredShow, archived: boolean): void {
  const following = follow(world, member, show);
  if (following.archived === archived) return;
  following.archived = archived;
  addEvent(world, member, archived ? 'archive' : 'unarchive', show.id);
}

// Episodes

/** Marks episodes and returns those that weren't marked before. Also follows their shows. */
export function watch(
  world: World,
  member: Account,
  episodes: readonly StoredEpisode[],
  at = world.now(),
): StoredEpisode[] {
  const changed = episodes.filter(({id}) => !member.seen.has(id));
  for (const episode of changed) {
    follow(world, member, episode.show, at);
    member.seen.set(episode.id, at);
    member.hiddenEpisodes.delete(episode.id);
  }
  return changed;
}

export function unwatch(member: Account, episodes: readonly StoredEpisode[]): StoredEpisode[] {
  return episodes.filter(({id}) => member.seen.delete(id));
}

/**
 * The episode and all before it, with the specials that were out by then. Before a special came what was out by then.
 */
export function upTo(episode: StoredEpisode): StoredEpisode[] {
  const {episodes} = episode.show;
  const before = episode.special ? episodes : episodes.slice(0, episodes.indexOf(episode) + 1);
  return before.filter(
    ({special, airs}) => !(special || episode.special) || (airs > 0 && airs <= episode.airs),
  );
}

export const ofSeason = (show: StoredShow, season: number): StoredEpisode[] =>
  show.episodes.filter(episode => episode.season === season);

// Movies

export function markMovie(
  world: World,
  member: Account,
  movie: StoredMovie,
  change: Partial<MovieMark>,
  at = world.now(),
): void {
  const old = member.movies.get(movie.id);
  const mark: MovieMark = {state: -1, since: at, watched: 0, favorited: false, tags: [], ...old, ...change};
  if (change.state === 1 && old?.state !== 1) mark.watched = at;
  member.movies.set(movie.id, mark);
  if (!old) movie.facts.followers = Number(movie.facts.followers) + 1;
  if (change.state !== undefined && change.state !== old?.state) {
    const isWish = change.state === 0;
    if (isWish || change.state === 1) addEvent(world, member, 'film_add', movie.id, {at, isWish});
  }
}

export function forgetMovie(member: Account, {id, facts}: StoredMovie): void {
  if (member.movies.delete(id)) facts.followers = Number(facts.followers) - 1;
}

// Ratings

type Rated = {notes?: {mean: number; total: number; user: number}};

/** Rates something with 1 to 5 stars; 0 takes them back. The mean of everybody's ratings moves along. */
export function rate(member: Account, ref: string, rating: number, {notes}: Rated = {}): void {
  const before = member.ratings.get(ref) ?? 0;
  if (rating > 0) member.ratings.set(ref, rating);
  else member.ratings.delete(ref);
  if (!notes) return;
  const total = notes.total + Number(rating > 0) - Number(before > 0);
  notes.mean = total > 0 ? Math.max(0, (notes.mean * notes.total - before + rating) / total) : 0;
  notes.total = total;
}

export const ratingOf = (member: Account | undefined, ...ref: Parameters<typeof refOf>): number =>
  member?.ratings.get(refOf(...ref)) ?? 0;
