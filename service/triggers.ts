/*
 * Changes the world behind the app's back: counters, a friend's progress, new articles. Each route
 * works directly on the `world` of the request and stores its changes there, so the next ordinary
 * request sees them. Members are looked up by login, and an unknown one is refused before anything
 * changes.
 */
import {Hono} from 'hono';
import type {Env} from './hosts/env';
import {Refusal} from './route';
import type {Account, World} from './world';
import {addEvent} from './world/marks';
import {findMember} from './world/members';
import {notify} from './world/notices';
import {followedShows, progressOf} from './world/progress';
import {dateTimeOf} from './world/time';

/** What others do while the app runs, for tests and developers to trigger. */
export const triggers = new Hono<Env>()
  /** Sets a member's counters: unread notifications, episodes to watch. */
  .post('/counters', async ({req, json, var: {world}}) => {
    const {login, unread, toWatch} = await req.json<{login: string; unread?: number; toWatch?: number}>();
    const member = memberNamed(world, login);
    // Compared with `undefined`, because 0 is a valid wish and clears the counter.
    if (unread !== undefined) leaveUnread(world, member, unread);
    if (toWatch !== undefined) leaveToWatch(world, member, toWatch);
    return json({});
  })
  /** A member watches their next episode, which appears in friends' feeds. */
  .post('/event', async ({req, json, var: {world}}) => {
    const member = memberNamed(world, (await req.json<{login: string}>()).login);
    // Takes the first show that has an unseen episode and stops there, so one call adds one event.
    for (const show of followedShows(world, member)) {
      const [next] = progressOf(world, member, show).unseen;
      if (!next) continue;
      member.seen.set(next.id, world.now());
      return json({id: addEvent(world, member, 'markas', next.id, {data: {note: 0}}).id});
    }
    throw new Refusal(4001, `${member.login} has nothing left to watch.`);
  })
  /** The blog publishes an article in each of its languages. */
  .post('/article', ({json, var: {world}}) => {
    // Later entries replace earlier ones under the same language, which leaves the post added last
    // in each.
    const latest = new Map([...world.posts.values()].map(post => [post.language, post]));
    for (const post of latest.values()) {
      // Computed anew in each round, since the post just added has raised the maximum: after 12
      // come 13 and 14.
      const id = Math.max(...world.posts.keys()) + 1;
      const facts = {...post.facts, id, date: dateTimeOf(world.now()).replace(' ', 'T')};
      world.posts.set(id, {...post, id, facts});
    }
    return json({});
  });

function memberNamed(world: World, login: string): Account {
  const member = findMember(world, login);
  if (!member) throw new Refusal(4001, `There is no member "${login}".`);
  return member;
}

function leaveUnread(world: World, member: Account, wanted: number): void {
  // Ends only because `notify` lengthens the member's list.
  while (member.notifications.length < wanted) {
    notify(world, member, {
      type: 'site',
      ref: 0,
      text: 'Something is new.',
      html: 'Du nouveau.',
    });
  }
  // Rewrites the whole list: of five with two wanted, the first two become unread and the other
  // three are stamped as seen.
  member.notifications.forEach((notification, index) => {
    notification.seen = index < wanted ? '' : dateTimeOf(world.now());
  });
}

/** Marks or unmarks episodes until so many are left, as far as possible. */
function leaveToWatch(world: World, member: Account, wanted: number): void {
  // With five left and three wanted, the last two are marked as seen. With two left and five
  // wanted, `slice(-3)` unmarks the last three seen, or fewer if there are not so many. Specials
  // count on neither side.
  const shows = [...followedShows(world, member)];
  const left = shows.flatMap(show => progressOf(world, member, show).unseen).filter(({special}) => !special);
  for (const {id} of left.slice(wanted)) member.seen.set(id, world.now());
  const seen = shows.flatMap(({episodes}) =>
    episodes.filter(({id, special}) => !special && member.seen.has(id)),
  );
  // The condition matters when the number already fits: `slice(0)` would unmark every episode.
  if (left.length < wanted) for (const {id} of seen.slice(left.length - wanted)) member.seen.delete(id);
}
