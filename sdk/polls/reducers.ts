import {type ById, withRecords} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {Poll} from './types';

const addPoll = (state: ById<Poll>, {poll}: {poll: Poll}) => withRecords(state, [poll]);

function withComment(state: ById<Poll>, pollId: number, change: 1 | -1) {
  const poll = state[pollId];
  return poll ? withRecords(state, [{...poll, comments: poll.comments + change}]) : state;
}

export const polls = slice<ById<Poll>>(EMPTY, {
  FETCH_LAST_POLL: addPoll,
  FETCH_POLL: addPoll,
  ANSWER_POLL: addPoll,
  FETCH_POLLS: (state, payload) => withRecords(state, payload.polls),
  ADD_COMMENT: (state, {kind, id}) => (kind === 'poll' ? withComment(state, id, 1) : state),
  REMOVE_COMMENT: (state, {comment}) =>
    comment?.type === 'sondage' ? withComment(state, comment.ref_id, -1) : state,
});
