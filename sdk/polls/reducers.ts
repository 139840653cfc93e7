import {type ById, withRecords} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {Poll} from './types';

/** The service doesn't mark the latest poll in other answers, so the mark is kept. */
const addPolls = (held: ById<Poll>, payload: {polls: Poll[]}) =>
  withRecords(
    held,
    payload.polls.map(poll => (held[poll.id]?.last ? {...poll, last: true} : poll)),
  );
const addPoll = (held: ById<Poll>, {poll}: {poll: Poll}) => addPolls(held, {polls: [poll]});

function withComment(held: ById<Poll>, pollId: number | undefined, change: 1 | -1) {
  const poll = pollId === undefined ? undefined : held[pollId];
  return poll ? withRecords(held, [{...poll, comments: poll.comments + change}]) : held;
}

export const polls = slice<ById<Poll>>(EMPTY, {
  FETCH_LAST_POLL: addPoll,
  FETCH_POLL: addPoll,
  ANSWER_POLL: addPoll,
  FETCH_POLLS: addPolls,
  COMMENT_POLL: (held, {pollId}) => withComment(held, pollId, 1),
  REMOVE_COMMENT: (held, {comment}) =>
    comment?.type === 'sondage' ? withComment(held, Number(comment.ref_id), -1) : held,
});
