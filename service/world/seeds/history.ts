/*
 * Writes into a member's maps when shows, episodes and movies were followed, watched and rated,
 * counting back from the world's present. A random history draws the numbers for a show and hands
 * them to the function that spreads the episodes over time. Adjusting the total left to watch and
 * rating episodes both work on marks already made, so they come after the histories.
 */
import {followedShows, isOut, progressOf} from '../progress';
import {createRandom, type Random} from '../random';
import {DAY, HOUR} from '../time';
import {type Account, type MovieMark, refOf, type StoredMovie, type StoredShow, type World} from '../types';

export interface History {
  /** Regular episodes watched, from the first one on. */
  seen: number;
  /** Days since the member follows the show, and since the last episode watched. */
  since?: number;
  last?: number;
  rating?: number;
  archived?: boolean;
  favorited?: boolean;
  tags?: string[];
}

/** Follows a show and marks episodes as watched, one per evening and none before it came out. */
export function addHistory(world: World, member: Account, show: StoredShow, history: History): void {
  const {seen, since = 400, last = 3, rating = 0, archived = false, favorited = false, tags = []} = history;
  const now = world.now();
  const from = now - since * DAY;
  const until = now - last * DAY;
  member.shows.set(show.id, {since: from, archived, favorited, tags});
  if (rating) member.ratings.set(refOf('show', show.id), rating);
  const watched = show.episodes.filter(episode => !episode.special && isOut(episode, now)).slice(0, seen);
  watched.forEach(({id, airs}, index) => {
    // Spreads the evenings evenly, with the last one at until: three episodes between 100 and 10
    // days ago land 70, 40 and 10 days ago.
    const evening = from + ((until - from) * (index + 1)) / watched.length;
    const at = Math.max(airs + 2 * HOUR, evening);
    // A moment that is not yet past, as for an episode that came out within the last two hours,
    // becomes a point between its airing and now.
    member.seen.set(id, at < now ? at : airs + (now - airs) * createRandom(member.id, id).next());
  });
}

export function addMovieHistory(
  world: World,
  member: Account,
  movie: StoredMovie,
  mark: Partial<MovieMark> & {rating?: number; days?: number},
): void {
  // Rating and days are taken out because they are not stored in the mark itself. What remains
  // overrides the defaults below.
  const {rating, days = 30, ...change} = mark;
  const at = world.now() - days * DAY;
  member.movies.set(movie.id, {
    state: 0,
    since: at,
    watched: change.state === 1 ? at : 0,
    favorited: false,
    tags: [],
    ...change,
  });
  if (rating) member.ratings.set(refOf('movie', movie.id), rating);
}

/** Marks or unmarks single episodes across the shows until exactly so many are left to watch. */
export function leaveToWatch(
  world: World,
  member: Account,
  wanted: number,
  shows: readonly StoredShow[],
): void {
  // The filters make new lists, so taking episodes out of them below leaves the show itself
  // untouched. Archived shows are not adjusted.
  const running = shows.flatMap(show => {
    if (member.shows.get(show.id)?.archived) return [];
    const regular = show.episodes.filter(({special}) => !special);
    return {
      seen: regular.filter(({id}) => member.seen.has(id)),
      unseen: progressOf(world, member, show).unseen.filter(({special}) => !special),
    };
  });
  let left = 0;
  // Counts all followed shows, though only those passed in can be changed.
  for (const show of followedShows(world, member)) left += progressOf(world, member, show).remaining;
  while (left !== wanted) {
    const before = left;
    // Moves one episode per show and round, which spreads the change: with 3005 left and 3000
    // wanted, the first five shows that qualify get one more episode marked each.
    for (const {seen, unseen} of running) {
      if (seen.length < 2 || unseen.length < 2) continue; // stays not started, or nearly done
      const latest = member.seen.get(seen.at(-1)?.id ?? 0) ?? 0;
      if (left > wanted) {
        const next = unseen.shift();
        // Dated no earlier than the last episode seen before and no earlier than its own airing.
        if (next) member.seen.set(next.id, Math.max(latest, next.airs));
        left -= 1;
      } else if (left < wanted) {
        const last = seen.pop();
        if (last) member.seen.delete(last.id);
        left += 1;
      }
    }
    // A round without any change means that no show can give or take another episode. Without this
    // error the loop would never end.
    if (left === before) throw new Error(`${member.login} cannot have ${wanted} episodes left to watch.`);
  }
}

/** Follows shows, with a random progress in each. */
export function addRandomHistory(
  world: World,
  member: Account,
  shows: readonly StoredShow[],
  random: Random,
): void {
  const now = world.now();
  for (const show of shows) {
    const out = show.episodes.filter(episode => !episode.special && isOut(episode, now)).length;
    const mood = random.next();
    // A tenth is not started, about a third is up to date, and the others lack up to 18 episodes.
    // With nothing out, the fallback to 1 keeps the range valid, and the resulting -1 is raised to
    // 0.
    const seen =
      mood < 0.1 ? 0 : mood < 0.45 ? out : Math.max(0, out - random.between(1, Math.min(out, 18) || 1));
    const last = mood < 0.6 ? 40 * random.next() ** 1.3 : random.between(20, 600);
    const watching = random.chance(0.2) ? random.between(1, 25) : random.between(25, 1500);
    addHistory(world, member, show, {
      seen,
      last,
      since: seen > 0 ? last + watching : last,
      rating: seen > 2 && random.chance(0.45) ? random.pick([2, 3, 3, 4, 4, 4, 5, 5]) : 0,
      archived: random.chance(0.08),
      favorited: seen > 0 && random.chance(0.07),
    });
    // Specials, which addHistory leaves out, are added for nine in ten of the shows that were
    // started.
    if (seen === 0 || random.chance(0.1)) continue;
    for (const {id, special, airs} of show.episodes)
      if (special && airs < now) member.seen.set(id, airs + DAY);
  }
}

/** Stars for a share of what was watched before a moment. */
export function rateEpisodes(member: Account, random: Random, share: number, until: number): void {
  for (const [id, at] of member.seen) {
    if (at < until && random.chance(share)) {
      member.ratings.set(refOf('episode', id), random.pick([1, 2, 3, 3, 4, 4, 4, 5, 5]));
    }
  }
}
