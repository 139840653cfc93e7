import type {Poll} from '#/sdk/polls/types';
import {found, inLanguage, isYes, numberedPage, numberIn, selfOf, viewerOf} from '../lookup';
import {commentCountOf} from '../records/parts';
import {type Call, Refusal, type Routes} from '../route';
import type {Account, StoredPoll, World} from '../world';

export const polls: Routes = {
  /** The latest that the member can still answer; of those answered, the one whose answer is the oldest. */
  'GET polls/last': call => {
    const viewer = viewerOf(call);
    const open = pollsOf(call, true);
    const answered = [...(viewer?.votes.keys() ?? [])];
    const poll =
      open.find(({id}) => !answered.includes(id)) ??
      [...open].sort((one, other) => answered.indexOf(one.id) - answered.indexOf(other.id))[0];
    if (!poll) throw new Refusal(4001, 'There is no poll.');
    return {poll: pollRecord(call.world, poll, viewer)};
  },
  'GET polls/list': call => {
    const listed = pollsOf(call, !isYes(call.query.inactive));
    const viewer = viewerOf(call);
    return {
      total: listed.length,
      polls: numberedPage(call, listed).map(poll => pollRecord(call.world, poll, viewer)),
    };
  },
  'GET polls/poll': call => ({
    poll: pollRecord(call.world, found(call.world.polls, call.ids[0]), viewerOf(call)),
  }),
  /** Answers are counted from 1, and final. */
  'POST polls/answer': call => {
    const member = selfOf(call);
    const poll = found(call.world.polls, call.ids[0]);
    const answer = numberIn(call.query.answer, 0);
    const choice = poll.choices[answer - 1];
    if (!choice) throw new Refusal(1004, 'There is no such answer.');
    if (!poll.active || member.votes.has(poll.id))
      throw new Refusal(4300, 'This poll takes no more answers.');
    choice.votes += 1;
    member.votes.set(poll.id, answer);
    return {poll: pollRecord(call.world, poll, member)};
  },
};

/** The latest first. */
const pollsOf = ({world, query}: Call, active: boolean): StoredPoll[] =>
  inLanguage([...world.polls.values()], query.locale)
    .filter(poll => poll.active === active)
    .reverse();

function pollRecord(world: World, {choices, language: _, ...poll}: StoredPoll, viewer?: Account): Poll {
  const total = choices.reduce((sum, {votes}) => sum + votes, 0);
  return {
    ...poll,
    answers: choices.map(({answer, votes}) => ({answer, percentage: total ? (100 * votes) / total : 0})),
    total_answers: total,
    user_answer: viewer?.votes.get(poll.id) ?? null,
    comments: commentCountOf(world, 'sondage', poll.id),
  };
}
