/*
 * Turns the marks, badges, friends and comments that members already have into events of the last
 * six weeks, so it has to run after those are in place. Candidates are first gathered for each
 * member as a time and a function to call. They are then sorted over all members and only then
 * added, oldest first.
 */
import type {EventType} from '#/sdk/timelines/types';
import {becomesEvent} from '../comments';
import {addEvent, ratingOf} from '../marks';
import {createRandom} from '../random';
import {DAY, HOUR} from '../time';
import type {Account, StoredEpisode, World} from '../types';

const WEEKS = 6;

/** Adds the events of what members did in the last weeks. */
export function addPastEvents(world: World): void {
  const since = world.now() - WEEKS * 7 * DAY;
  const events = [...world.members.values()]
    .flatMap(member => eventsOf(world, member, since))
    .sort((one, other) => one.at - other.at);
  for (const {add} of events) add();
}

interface PastEvent {
  at: number;
  add: () => void;
}

function eventsOf(world: World, member: Account, since: number): PastEvent[] {
  const random = createRandom('events', member.id);
  const events: PastEvent[] = [];
  // Drops what lies outside the window, so the code below may pass dates that are too old or still
  // ahead. The time is spread in last and wins over one in more.
  const add = (at: number, type: EventType, refId: number, more?: Parameters<typeof addEvent>[4]) => {
    if (at > since && at < world.now())
      events.push({at, add: () => addEvent(world, member, type, refId, {...more, at})});
  };

  for (const [id, at] of member.seen) {
    const episode = at > since && world.episodes.get(id); // most lie further back
    if (!episode) continue;
    // The last episode of a season gives one event for the season in place of its own, with a ref
    // such as 12.3 for show 12, season 3.
    if (isLastOfSeason(episode)) {
      const note = ratingOf(member, 'season', episode.show.id, episode.season);
      const ref = `${episode.show.id}.${episode.season}`;
      add(at, 'season_watched', episode.show.id, {ref, data: {note}});
    } else {
      add(at, 'markas', id, {data: {note: ratingOf(member, 'episode', id)}});
    }
  }
  for (const [id, {since: followed, archived}] of member.shows) {
    add(followed, 'add_serie', id);
    // Invents an archive date after the follow: followed 30 days ago, a draw of 20 gives 10 days
    // ago, while 40 lies ahead and gives no event. A few shows that are not archived get a pair of
    // events, ending in unarchive so that it agrees with the mark.
    const later = followed + random.between(5, 60) * DAY;
    if (archived && later < world.now()) add(later, 'archive', id);
    else if (later < world.now() && random.chance(0.03)) {
      add(later - HOUR, 'archive', id);
      add(later, 'unarchive', id);
    }
  }
  for (const [id, {state, since: added, watched}] of member.movies) {
    if (state === 0) add(added, 'film_add', id, {isWish: true});
    if (state === 1) add(watched, 'film_add', id, {data: {note: ratingOf(member, 'movie', id)}});
  }
  const lately = () => world.now() - random.next() * (random.chance(0.4) ? 2 : WEEKS * 7) * DAY;
  for (const id of member.badges.keys()) if (random.chance(0.12)) add(lately(), 'badge', id);
  for (const id of member.friends) if (random.chance(0.2)) add(lately(), 'friend_add', id);
  const left = random.between(1, world.shows.size);
  if (member.shows.size > 0 && !member.shows.has(left)) add(lately(), 'del_serie', left);
  for (const {memberId, type, ref_id, at} of world.comments.values()) {
    if (memberId === member.id && becomesEvent(type)) add(at, 'comment', ref_id, {data: {type, id: ref_id}});
  }
  return events;
}

/**
 * Goes by the order of the show's list. Episodes in it that are still to come count too, so a
 * running season is not taken as finished.
 */
function isLastOfSeason({show, season, special, id}: StoredEpisode): boolean {
  return !special && show.episodes.findLast(episode => episode.season === season)?.id === id;
}
