import {flag, list, needed, number, record, text} from '../core/schema';
import type {Platform, Platforms, Service} from './types';

const id = needed(number());

const platform = record<Platform>({id, name: text(''), logo: text('')});
export const platforms = record<Platforms>({svod: list(platform())(), vod: list(platform())()});
export const service = record<Service>({
  id,
  name: text(''),
  logo: text(''),
  subscribed: flag(false),
  filter: text(),
});
