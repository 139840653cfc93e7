import {needed, number, record, text} from '../core/schema';
import type {Subtitle} from './types';

export const subtitle = record<Subtitle>({
  id: needed(number()),
  file: text(''),
  url: text(''),
  source: text(''),
  language: text(''),
  quality: number(0),
});
