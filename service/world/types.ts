import type {Post} from '#/sdk/blog/types';
import type {Comment, CommentTarget} from '#/sdk/comments/types';
import type {MemberOptions, Notification, SocioDemo} from '#/sdk/members/types';
import type {Movie, MovieState} from '#/sdk/movies/types';
import type {Person} from '#/sdk/persons/types';
import type {Platform} from '#/sdk/platforms/types';
import type {Poll} from '#/sdk/polls/types';
import type {Character, Show} from '#/sdk/shows/types';
import type {TimelineEvent} from '#/sdk/timelines/types';

/**
 * Everything the local service knows, held in memory: the catalogue, its members, and what they did.
 * Moments are milliseconds, 0 when unknown. What follows from something else is not stored: how far a
 * member is in a show, how many comments a thing has.
 */
export interface World {
  seed: string;
  /** The service's clock, which tests set. */
  now(): number;
  /** Where the service answers. Its records name pictures by full address. */
  host: string;

  shows: Map<number, StoredShow>;
  episodes: Map<number, StoredEpisode>;
  movies: Map<number, StoredMovie>;
  persons: Map<number, StoredPerson>;
  /** Country to those who play there. */
  troupes: Map<string, StoredPerson[]>;
  platforms: Map<number, StoredPlatform>;

  members: Map<number, Account>;
  /** Token to member. */
  tokens: Map<string, number>;

  /** In the order they happened, as the comments. */
  events: Map<number, StoredEvent>;
  comments: Map<number, StoredComment>;
  /** Goes up with each comment, and stays when one is removed. */
  lastCommentId: number;
  /** What was said under each thing, by `refOf`. */
  threads: Map<string, Thread>;
  polls: Map<number, StoredPoll>;
  posts: Map<number, StoredPost>;
  reports: {memberId: number; type: string; targetId: number; reason: string}[];
}

/** A show as the service stores it. What is the same for every member stands in `facts`, as it is answered. */
export interface StoredShow {
  id: number;
  title: string;
  slug: string;
  country: string;
  facts: Show;
  /** In the order of the story; specials, as season 0, come first. */
  episodes: StoredEpisode[];
  cast: Character[];
  platformIds: {svods: number[]; vod: number[]; forced: number[]};
}

export interface StoredEpisode {
  id: number;
  show: StoredShow;
  season: number;
  episode: number;
  /** Number within the whole show, 0 when unknown. */
  global: number;
  special: boolean;
  title: string;
  airs: number;
  /** Everybody's rating. */
  mean: number;
}

export interface StoredMovie {
  id: number;
  title: string;
  slug: string;
  facts: Movie;
  released: number;
  cast: Character[];
  platformIds: number[];
}

export interface StoredPerson {
  id: number;
  country: string;
  facts: Person;
  /** What the person played in, and as whom. */
  roles: {name: string; showId?: number; movieId?: number}[];
  createdShowIds: number[];
}

export interface StoredPlatform extends Platform {
  kind: 'svod' | 'vod';
  /** Country codes where it is offered. */
  countries: string[];
}

/** A member with all marks. A mark that was never made takes no room. */
export interface Account {
  id: number;
  login: string;
  email: string;
  /** MD5 digest: the only form in which the app sends one. */
  password: string;
  token: string;
  joined: number;
  locale: string;
  xp: number;
  isPrivate: boolean;
  isAdmin: boolean;
  hasValidEmail: boolean;
  /** The views that show ads; none do without it. */
  ads?: Record<string, boolean>;
  avatar: Portrait;
  banner: Portrait;
  options: Required<MemberOptions>;
  sociodemo: SocioDemo;
  links: {
    facebook?: string;
    apple?: string;
    twitter?: string;
    tvtime?: string;
    netflix?: string;
  };

  shows: Map<number, Following>;
  movies: Map<number, MovieMark>;
  /** Episode to the moment of watching. */
  seen: Map<number, number>;
  hiddenEpisodes: Set<number>;
  downloaded: Set<number>;
  /** Named as `refOf('season', …)` does. */
  hiddenSeasons: Set<string>;
  /** Stars from 1 to 5, by `refOf`. */
  ratings: Map<string, number>;

  friends: Set<number>;
  blocked: Set<number>;
  /** Badge to level. */
  badges: Map<number, number>;
  /** Streaming services the member pays for. */
  services: Set<number>;
  notifications: Notification[];
  /** Threads whose news the member wants, by `refOf`. */
  threads: Set<string>;
  /** Poll to answer, from 1. */
  votes: Map<number, number>;
  /** Kinds of push message by subscription. */
  pushes: Map<number, string>;
}

/** A picture that the service draws, one that the member sent, or none. */
export type Portrait = 'drawn' | Blob | null;

export interface Following {
  since: number;
  archived: boolean;
  favorited: boolean;
  tags: string[];
}

export interface MovieMark {
  state: MovieState;
  since: number;
  watched: number;
  favorited: boolean;
  tags: string[];
}

/** An event as the service stores it. Counts, text and first comments follow from the rest when it is answered. */
export interface StoredEvent extends Pick<TimelineEvent, 'id' | 'type' | 'ref_id' | 'ref' | 'data'> {
  memberId: number;
  at: number;
  /** Of an added movie: the member wants to see it, and has not yet. */
  isWish?: boolean;
}

export interface StoredComment
  extends Pick<Comment, 'id' | 'inner_id' | 'ref_id' | 'type' | 'in_reply_to' | 'text'> {
  memberId: number;
  at: number;
}

export interface Thread {
  comments: StoredComment[];
  isClosed: boolean;
}

export interface StoredPoll extends Pick<Poll, 'id' | 'title' | 'question' | 'active' | 'video_slug'> {
  language: string;
  /** The answers offered, each with its votes. */
  choices: {answer: string; votes: number}[];
}

export interface StoredPost {
  id: number;
  /** Plain; in `facts` the blog has encoded both. */
  title: string;
  excerpt: string;
  facts: Post;
  language: string;
  tags: string[];
  isSticky: boolean;
  /** How often it was read. */
  views: number;
  /** What the post is about, by `refOf`; a person as "person.7". */
  about: string[];
}

type Ref = CommentTarget | 'season';

/** Names anything that can be rated or commented on. A season is named by its show and its number. */
export const refOf = (type: Ref, id: number | string, season?: number): string =>
  season === undefined ? `${type}.${id}` : `${type}.${id}.${season}`;
