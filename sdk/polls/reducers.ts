import {type ById, withRecords} from '../core/records';
import {slice} from '../core/slice';
import type {Poll} from './types';

/** The service doesn't say which poll came as the latest one, so that mark stays through later answers. */
const addPolls = (held: ById<Poll>, list: Poll[]) =>
  withRecords(
    held,
    list.map(poll => {
      const last = held[poll.id];
      return last ? {...poll, last: last.last ?? false} : poll;
    }),
  );
const addPoll = (held: ById<Poll>, {poll}: {poll: Poll}) => addPolls(held, [poll]);

export const polls = slice<ById<Poll>>(
  {},
  {
    FETCH_LAST_POLL: (held, {poll}) => withRecords(held, [poll]),
    FETCH_POLL: addPoll,
    ANSWER_POLL: addPoll,
    FETCH_POLLS: (held, payload) => addPolls(held, payload.polls),
  },
);
