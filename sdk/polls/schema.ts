import {flag, list, needed, number, orNull, record, text} from '../core/schema';
import type {Poll} from './types';

export const poll = record<Poll>({
  id: needed(number()),
  title: text(''),
  question: orNull(text('')),
  answers: list(record<Poll['answers'][0]>({answer: text(''), percentage: number(0)})())([]),
  total_answers: number(0),
  user_answer: value => number()(value) ?? null,
  comments: number(0),
  active: flag(false),
  video_slug: text(),
});
