/*
 * Answers with events of members, shows or friends, latest first. Each list route gives `eventsOf`
 * a test for the events it wants, cuts one page out of the result, and has `answerOf` turn that
 * page into records for the viewer. The feed is paged by number, the other lists by the last id
 * shown.
 */
import {found, isYes, listIn, numberedPage, numberIn, ownerOf, selfOf, sliceOf, viewerOf} from '../lookup';
import {eventRecord} from '../records/events';
import type {Call, Routes} from '../route';
import type {StoredEvent} from '../world';
import {isStillTrue} from '../world/marks';

export const timelines: Routes = {
  /** What the member and the member's friends did. */
  'GET timeline/feed': call => {
    const {id, friends} = selfOf(call);
    const events = eventsOf(call, ({memberId}) => memberId === id || friends.has(memberId));
    return answerOf(call, events, numberedPage(call, events));
  },
  'GET timeline/friends': call => {
    const {id, friends} = selfOf(call);
    const isWanted = (memberId: number) =>
      friends.has(memberId) || (isYes(call.query.self) && memberId === id);
    return since(call, ({memberId}) => isWanted(memberId));
  },
  'GET timeline/member': call => {
    const {id} = ownerOf(call);
    return since(call, ({memberId}) => memberId === id);
  },
  'GET timeline/show': call => {
    const {id, episodes} = found(call.world.shows, call.ids[0]);
    const ids = new Set(episodes.map(episode => episode.id));
    // A `markas` event refers to an episode, the kinds in `ABOUT_SHOWS` to the show itself. The
    // type must be checked first, as the number alone does not tell which is meant.
    return since(call, ({type, ref_id}) =>
      type === 'markas' ? ids.has(ref_id) : ABOUT_SHOWS.has(type) && ref_id === id,
    );
  },
  'GET timeline/event': call => {
    const {world, ids} = call;
    return {event: eventRecord(world, found(world.events, ids[0]), viewerOf(call))};
  },
};

const ABOUT_SHOWS = new Set(['season_watched', 'add_serie', 'archive', 'unarchive', 'del_serie']);

/** The latest first. `types` names the kinds that are wanted. */
function eventsOf({world, query}: Call, isWanted: (event: StoredEvent) => boolean): StoredEvent[] {
  const types = listIn(query.types);
  // A map keeps the order of insertion, so reversing puts the event added last first. `filter` has
  // made a new array, which can be reversed without touching the world.
  return [...world.events.values()]
    .filter(
      event =>
        (types.length === 0 || types.includes(event.type)) && isWanted(event) && isStillTrue(world, event),
    )
    .reverse();
}

/** Pages that begin after the last event shown. */
function since(call: Call, isWanted: (event: StoredEvent) => boolean) {
  const last = numberIn(call.query.since_id, Number.POSITIVE_INFINITY);
  const events = eventsOf(call, isWanted);
  // The event with the id `since_id` is itself left out, so it is not repeated.
  const older = events.filter(({id}) => id < last);
  return answerOf(call, events, sliceOf(older, 0, numberIn(call.query.nbpp, 20)));
}

function answerOf(call: Call, all: StoredEvent[], page: StoredEvent[]) {
  const viewer = viewerOf(call);
  // `total` counts all matching events, also those before the page, so paging does not lower it.
  return {total: all.length, events: page.map(event => eventRecord(call.world, event, viewer))};
}
