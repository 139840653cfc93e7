import {addPolls} from '../catalogue/polls';
import {addPosts} from '../catalogue/posts';
import {threadOf} from '../comments';
import {createRandom} from '../random';
import {type Account, refOf, type World} from '../types';
import {addComments, commentEvents} from './comments';
import {tellPast} from './events';
import {addNotifications} from './notifications';

/** What editors and members say about all that was watched, and who hears of it. Last of all in a seed. */
export function addVoices(world: World, {ada, ben}: Record<'ada' | 'ben', Account>): void {
  addPosts(world);
  addPolls(world);
  vote(world, ada);
  addComments(world, [ada, ben]);
  ada.threads.add(refOf('show', 1));
  threadOf(world, 'show', 2).isClosed = true;
  for (const member of [ada, ben]) addNotifications(world, member);
  tellPast(world);
  commentEvents(world, ada);
}

/** Has answered the closed polls but for one in four, and the first that is open. */
function vote(world: World, member: Account): void {
  const random = createRandom('votes', member.id);
  const polls = [...world.polls.values()].filter(({language}) => language === member.locale);
  const firstOpen = polls.find(({active}) => active);
  for (const poll of polls) {
    if (poll !== firstOpen && (poll.active || poll.id % 4 === 0)) continue;
    member.votes.set(poll.id, random.between(1, poll.choices.length));
  }
}
