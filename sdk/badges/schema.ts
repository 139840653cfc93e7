import {needed, number, record, text} from '../core/schema';
import type {Badge} from './types';

export const badge = record<Badge>({
  id: needed(number()),
  name: text(''),
  description: text(''),
  picture_url: text(''),
  level: number(0),
  width: number(0),
  height: number(0),
  date: text(),
});
