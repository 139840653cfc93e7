/*
 * Describes how answers of the service are read into the types for shows, episodes and what
 * belongs to them. Small readers are combined into records, and calling a record gives the reader
 * that a larger one nests: friends stand in a member's part, that part in a show, and a show in a
 * video. An argument such as the empty text in `text('')` is the fallback, and fields without one
 * may stay undefined. The nested readers are built while the module loads, so each has to be
 * defined above its first use.
 */
import {
  editedText,
  either,
  type Fields,
  filledList,
  filledText,
  flag,
  list,
  map,
  needed,
  number,
  orNull,
  record,
  text,
  word,
} from '../core/schema';
import {subtitle} from '../subtitles/schema';
import type {
  Article,
  Character,
  Episode,
  EpisodeShow,
  EpisodeUser,
  FoundEpisode,
  Friend,
  Picture,
  PlatformOffer,
  Season,
  Show,
  ShowToWatch,
  ShowUser,
  SimilarShow,
  Tag,
  Video,
} from './types';

const id = needed(number());

// Parts that movies have as well

export const friend = record<Friend>({id, login: text(''), note: number()});
export const offer = record<PlatformOffer>({
  id,
  name: text(''),
  logo: text(''),
  link_url: text(''),
  platform: text(),
  link: text(),
  available: record<{first: number; last: number}>({first: number(0), last: number(0)})(),
});
export const platformLink = record<{platform: string; link: string}>({
  platform: text(''),
  link: needed(text()),
});
export const ratings = record<{total: number; mean: number; user: number}>({
  total: number(0),
  mean: number(0),
  user: number(0),
});
/**
 * The id falls back to 0 here instead of being needed, so an actor without one still gets listed.
 */
const castMember = record<Character & {personId?: number}>({
  id: number(0),
  name: text(''),
  actor: text(''),
  picture: orNull(text('')),
  person_id: number(),
  personId: number(),
  movie_id: number(),
});
/** Who plays it is told under one of two names, or not at all. */
export const character = either<Character>(value => {
  const read = castMember()(value);
  // `person_id` wins where both are there. The spread keeps `personId` on the result too, although
  // the type Character doesn't promise it.
  return read && {...read, person_id: read.person_id ?? read.personId};
});
export const article = record<Article>({id, title: editedText(''), image: orNull(text('')), date: text('')});
export const tag = record<Tag>({tag: needed(text())});
/** The names of genres, by their keys. */
export const genres = map(text());

// Shows

export const season = record<Season>({
  number: needed(number()),
  episodes: number(0),
  seen: flag(false),
  hidden: flag(false),
  has_subtitles: flag(),
  note: number(),
  notes: record<{mean: number; user: number}>({mean: number(0), user: number(0)})(),
});

const next = record<NonNullable<ShowUser['next']>>({id, title: text(''), code: text(''), date: text('')});
/** Lists may say no more than how far the member is. */
const showUser = record<ShowUser>({
  remaining: number(),
  status: number(),
  note: number(),
  archived: flag(),
  favorited: flag(),
  last: text(),
  // Where nothing is left to watch, it comes without an id.
  next: value => (value === undefined ? undefined : (next()(value) ?? null)),
  tags: text(),
  friends_watching: list(friend())(),
});

const images = record<NonNullable<Show['images']>>({poster: orNull(text('')), show: orNull(text())});
/**
 * Called with an empty list where callers should always find one, and without where the field may
 * be missing.
 */
export const offers = list(offer());
/** Where a show can be watched. */
export const offered: Fields<Pick<Show, 'platforms' | 'svods'>> = {
  platforms: record<NonNullable<Show['platforms']>>({
    svods: offers([]),
    vod: offers([]),
    forced: offers([]),
  })(),
  svods: map(offers())(),
};
/**
 * Kept as plain fields rather than a record, so that showToWatch can spread them and add its own.
 * `seasons` is only a count, while the seasons themselves are in `seasons_details`.
 */
const ofShow: Fields<Show> = {
  id,
  title: text(''),
  original_title: text(),
  description: text(),
  status: word(),
  creation: number(),
  seasons: number(),
  episodes: number(),
  length: number(),
  network: text(),
  genres: genres(),
  showrunners: list(
    record<{id: number; name: string; picture: string | null}>({
      id,
      name: text(''),
      picture: orNull(text('')),
    })(),
  )(),
  followers: number(),
  comments: number(),
  notes: ratings(),
  images: images(),
  poster: orNull(text()),
  trailer: text(),
  next_trailer: text(),
  next_trailer_host: text(),
  resource_url: text(),
  thetvdb_id: number(),
  ...offered,
  seasons_details: list(season())(),
  in_account: flag(),
  user: orNull(showUser()),
};
export const show = record<Show>(ofShow);

/**
 * The short form of a show that travels inside each episode. Its `in_account` is the copy that the
 * episodes' SHOW_CHANGED handler keeps up to date.
 */
const episodeShow = record<EpisodeShow>({
  id,
  title: text(''),
  in_account: flag(),
  poster: text(),
  remaining: number(),
  progress: number(),
  minutes_remaining: number(),
});
const episodeUser = record<EpisodeUser>({
  seen: flag(),
  seen_date: text(),
  hidden: flag(),
  downloaded: flag(),
  friends_watched: list(friend())(),
});
/**
 * `show` is needed, since episodes are cached under their show. A missing season number becomes 0,
 * which files the episode among the specials.
 */
export const episode = record<Episode>({
  id,
  title: text(''),
  code: text(''),
  season: number(0),
  episode: number(0),
  global: number(0),
  special: number(0),
  date: text(''),
  description: text(),
  director: filledText(),
  writers: filledList(text())(),
  characters: filledList(character())(),
  youtube_id: text(),
  platform_links: list(platformLink())(),
  comments: number(),
  seen_total: number(),
  note: record<{mean: number; user: number}>({mean: number(0), user: number(0)})(),
  resource_url: text(),
  thetvdb_id: number(),
  subtitles: list(subtitle())(),
  watched_by: list(friend())(),
  is_new: flag(),
  hidden: flag(),
  show: needed(episodeShow()),
  user: episodeUser(),
});

/** A whole episode, or what a search promises of it. */
export const foundEpisode = either<FoundEpisode>(value => {
  const named = record<{id: number; title: string}>({id, title: text('')})()(value);
  // The whole episode has to be tried first, because the short form fits it as well and would drop
  // the rest. {id: 7, title: 'Pilot'} names no show, so only those two fields come back.
  return episode()(value) ?? (named && {id: named.id, title: named.title});
});
/**
 * `unseen` falls back to an empty list, so the reducer that flattens these lists needs no check.
 */
export const showToWatch = record<ShowToWatch>({...ofShow, unseen: list(episode())([])});

/** The address of a picture, alone or in a record. */
export const poster = either<string>(
  value => text()(value) ?? Object.values(map(text())({})(value)).find(each => /^https?:/.test(each)),
);

// What a show's page is made of

export const picture = record<Picture>({
  id,
  url: text(''),
  width: number(0),
  height: number(0),
  date: text(''),
});
/**
 * `season` has no fallback, so a video without one isn't taken for one of season 0, the specials.
 */
export const video = record<Video>({
  id,
  host: text(''),
  slug: text(''),
  url: text(''),
  title: text(''),
  date: text(''),
  season: number(),
  show: show(),
});
/**
 * `id` belongs to the entry itself and `show_id` to a show. Both are needed and can't stand in for
 * each other.
 */
export const similarShow = record<SimilarShow>({
  id,
  show_id: needed(number()),
  show_title: text(''),
  images: images(),
});
