/*
 * Describes how the sections and banners of the home are read, field by field.
 */
import {encodedText, flag, number, record, text, word} from '../core/schema';
import type {HomeBanner, HomeBlock} from './types';

/**
 * No field is needed, so even an empty record gives a section, and whoever draws it has to cope
 * with gaps.
 */
export const block = record<HomeBlock>({
  type: word(),
  id: number(),
  slug: text(),
  title: encodedText(),
  post_title: encodedText(),
  endpoint: word(),
  config: record<NonNullable<HomeBlock['config']>>({banner_id: number(), platform_id: number()})(),
  partner: flag(),
  logo: text(),
});
/**
 * Each field falls back to an empty text, so only a value that isn't a record counts as a missing
 * banner.
 */
export const banner = record<HomeBanner>({
  title: encodedText(''),
  text: encodedText(''),
  image_url: text(''),
  dest_url: text(''),
});
