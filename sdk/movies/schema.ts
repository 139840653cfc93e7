/*
 * Describes how a movie in an answer is parsed, both in full and in the short form of a similar
 * one. The planning and persons answers have shapes of their own, and the latter embed the full
 * record. Fields without a default may be absent, as lists tell less than a movie's own page, and
 * the reducers rely on that when they merge.
 */
import {flag, list, needed, number, orNull, record, text} from '../core/schema';
import {friend, offer, platformLink, ratings} from '../shows/schema';
import type {Movie, MovieState, MovieUser, SimilarMovie} from './types';

/**
 * Shared by both records; the reducers look movies up by this number.
 */
const id = needed(number());

const movieUser = record<MovieUser>({
  in_account: flag(false),
  // The cast only gives the number the union's type. The default of -1 means that the movie stands
  // nowhere with the member.
  status: value => number(-1)(value) as MovieState,
  favorited: flag(),
  date: text(),
  tags: text(),
  friends_watched: list(friend())(),
  friends_want_to_watch: list(friend())(),
});
/**
 * `user` and `auth_user` have the same shape: in another member's list the first is that one's
 * part and the second the signed-in member's, which the reducers then store as `user`.
 */
export const movie = record<Movie>({
  id,
  title: text(''),
  other_title: record<{language: string; title: string}>({language: text(''), title: text('')})(),
  tagline: text(),
  synopsis: text(),
  director: text(),
  language: text(),
  genres: list(text())(),
  length: number(),
  release_date: text(),
  original_release_date: text(),
  followers: number(),
  comments: number(),
  notes: ratings(),
  poster: text(),
  backdrop: text(),
  trailer: text(),
  tmdb_id: number(),
  resource_url: text(),
  platforms_svod: list(offer())(),
  platform_links: list(platformLink())(),
  user: movieUser(),
  auth_user: movieUser(),
});

export const similarMovie = record<SimilarMovie>({
  id,
  movie_id: needed(number()),
  movie_title: text(''),
  poster: orNull(text()),
});
