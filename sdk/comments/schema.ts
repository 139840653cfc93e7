/*
 * States which fields of a comment and of a thread are read, and as what. Only a comment's id and
 * a thread's list are needed; the others have a default or may be absent.
 */
import {type Fields, flag, list, needed, number, record, text, wordOr} from '../core/schema';
import type {Comment, Thread} from './types';

export const comment = record<Comment>({
  id: needed(number()),
  inner_id: number(0),
  ref_id: number(0),
  type: wordOr('show'),
  in_reply_to: number(),
  user_id: number(0),
  login: text(''),
  text: text(''),
  date: text(''),
  replies: number(0),
  user_note: number(),
});

/** The fields of a thread, which is the answer itself. */
export const thread: Fields<Thread> = {
  comments: needed(list(comment())()),
  is_subscribed: flag(),
  total: number(),
  status: text(),
};
