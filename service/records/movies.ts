/*
 * Builds movie records in growing detail, each from the one before: the short form serves lists
 * and search, the listed form adds ratings, offers and friends, and the whole record adds facts,
 * comments and the viewer's mark. The member is optional throughout, and without one the personal
 * parts fall back to neutral values.
 */
import type {Movie, MovieState} from '#/sdk/movies/types';
import type {Friend} from '#/sdk/shows/types';
import {type Account, refOf, type StoredMovie, type World} from '../world';
import {ratingOf} from '../world/marks';
import {dateTimeOf} from '../world/time';
import {commentCountOf, friendsWho, offersOf} from './parts';

/**
 * A `released` of 0 doesn't count as out, although it lies before now.
 */
export const isOut = (world: World, {released}: StoredMovie) => released > 0 && released <= world.now();

/** In most lists: where it stands with a member, and little else. */
export function shortMovie({id, title, facts: {poster}}: StoredMovie, member?: Account) {
  // -1 means that the member has no mark. State 0 is a real mark, a movie still to watch, so `??`
  // must not become `||`.
  const status = member?.movies.get(id)?.state ?? -1;
  return {id, title, poster, user: {in_account: status !== -1, status}} satisfies Movie;
}

/** To discover, and to find. */
export function foundMovie(movie: StoredMovie, viewer?: Account): Movie {
  const {followers, release_date} = movie.facts;
  return {...shortMovie(movie, viewer), followers, release_date};
}

/** In a member's list: what its rows show. */
export function listedMovie(world: World, movie: StoredMovie, member?: Account) {
  const {id, facts, platformIds, slug} = movie;
  const {release_date, resource_url, genres, length, notes} = facts;
  const offers = offersOf(world, platformIds, `film/${id}-${slug}`, member);
  const short = shortMovie(movie, member);
  // Later entries win: `notes` starts from zeros, takes the movie's figures, and ends with the
  // member's own rating. `user` replaces the short one, so that is spread into it again.
  return {
    ...short,
    release_date,
    resource_url,
    genres,
    length,
    notes: {mean: 0, total: 0, ...notes, user: ratingOf(member, 'movie', id)},
    platforms_svod: offers,
    platform_links: offers.map(({name, link_url}) => ({platform: name, link: link_url})),
    user: {
      ...short.user,
      favorited: member?.movies.get(id)?.favorited ?? false,
      friends_watched: friendsAt(world, movie, 1, member),
    },
  } satisfies Movie;
}

/** The whole movie, as one member sees it. */
export function movieRecord(world: World, movie: StoredMovie, viewer?: Account): Movie {
  const mark = viewer?.movies.get(movie.id);
  const listed = listedMovie(world, movie, viewer);
  // The facts come first, so that the listed values, such as `notes` with the viewer's rating,
  // override the raw ones.
  return {
    ...movie.facts,
    ...listed,
    comments: commentCountOf(world, 'movie', movie.id),
    user: {
      ...listed.user,
      date: mark?.watched ? dateTimeOf(mark.watched) : '',
      tags: mark?.tags.join(',') ?? '',
      friends_want_to_watch: friendsAt(world, movie, 0, viewer),
    },
  };
}

/**
 * State 1 finds friends who watched the movie, state 0 those who want to.
 */
const friendsAt = (world: World, {id}: StoredMovie, state: MovieState, member?: Account): Friend[] =>
  friendsWho(world, member, friend => friend.movies.get(id)?.state === state, refOf('movie', id));
