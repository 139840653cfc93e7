import {addPolls} from '../catalogue/polls';
import {addPosts} from '../catalogue/posts';
import {threadOf} from '../comments';
import {createRandom} from '../random';
import {type Account, refOf, type World} from '../types';
import {addComments, commentEvents} from './comments';
import {addPastEvents} from './events';
import {addNotifications} from './notifications';

/** Articles, polls, comments, events and notifications. They depend on what was watched, so a seed adds them last. */
export function addContent(world: World, {ada, ben, lea}: Record<'ada' | 'ben' | 'lea', Account>): void {
  addPosts(world);
  addPolls(world);
  vote(world, ada);
  addComments(world, [ada, ben]);
  ada.threads.add(refOf('show', 1));
  threadOf(world, 'show', 2).isClosed = true;
  addPastEvents(world);
  commentEvents(world, ada);
  for (const member of [ada, ben, lea]) addNotifications(world, member);
}

/** Votes in three of four closed polls and in the first open one. */
function vote(world: World, member: Account): void {
  const random = createRandom('votes', member.id);
  const polls = [...world.polls.values()].filter(({language}) => language === member.locale);
  const firstOpen = polls.find(({active}) => active);
  for (const poll of polls) {
    if (poll !== firstOpen && (poll.active || poll.id % 4 === 0)) continue;
    member.votes.set(poll.id, random.between(1, poll.choices.length));
  }
}
