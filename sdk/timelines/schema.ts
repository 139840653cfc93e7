import {comment} from '../comments/schema';
import {list, needed, number, record, text, word} from '../core/schema';
import type {TimelineEvent} from './types';

export const event = record<TimelineEvent>({
  id: needed(number()),
  type: needed(word()),
  ref_id: number(0),
  ref: text(),
  user: text(''),
  user_id: number(0),
  date: text(''),
  comments: number(0),
  comments_by_user: number(0),
  data: record<TimelineEvent['data']>({note: number(), type: text(), id: number()})({}),
  html: text(''),
  first_comments: list(comment())([]),
});
