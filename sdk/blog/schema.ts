import {encodedText, filledText, flag, list, needed, number, record, text} from '../core/schema';
import type {Author, BlogTag, Category, HotTopic, Post, PostExtras} from './types';

const id = needed(number());

/** What an editor left empty comes as null, false or "". */
const extras = record<PostExtras>({
  podcast_url: filledText(),
  podcast_is_live: flag(),
  podcast_title: filledText(),
  podcast_picture: filledText(),
  timecode: filledText(),
  external_link: filledText(),
  youtube_url: filledText(),
  comments: number(),
});

const rendered = record<{rendered: string}>({rendered: text('')});
const markup = rendered({rendered: ''});
export const post = record<Post>({
  id,
  date: text(''),
  link: text(''),
  title: markup,
  excerpt: markup,
  content: markup,
  author: number(0),
  categories: list(number())([]),
  jetpack_featured_media_url: text(),
  'jetpack-related-posts': list(record<{id: number}>({id})())(),
  acf: value => extras()(value) ?? false,
});

export const author = record<Author>({id, name: encodedText('')});
export const category = record<Category>({id, name: encodedText('')});
export const blogTag = record<BlogTag>({id});
export const hotTopic = record<HotTopic>({ID: id});
