import type {Movie, MovieUser} from '#/sdk/movies/types';
import {type Account, refOf, type StoredMovie, type World} from '../world';
import {ratingOf} from '../world/marks';
import {dateTimeOf} from '../world/time';
import {commentCountOf, friendsWho, offersOf} from './parts';

export const isOut = (world: World, {released}: StoredMovie) => released > 0 && released <= world.now();

/** A movie as one member sees it. In somebody's list, `owner` is whose it is. */
export function movieRecord(world: World, movie: StoredMovie, viewer?: Account, owner = viewer): Movie {
  const {id, facts, platformIds, slug} = movie;
  const offers = offersOf(world, platformIds, `film/${id}-${slug}`, viewer);
  return {
    ...facts,
    comments: commentCountOf(world, 'movie', id),
    notes: {mean: 0, total: 0, ...facts.notes, user: ratingOf(owner, 'movie', id)},
    platforms_svod: offers,
    platform_links: offers.map(({name, link_url}) => ({platform: name, link: link_url})),
    user: relationOf(world, movie, owner),
    auth_user: relationOf(world, movie, viewer),
  };
}

function relationOf(world: World, {id}: StoredMovie, member?: Account): MovieUser {
  const mark = member?.movies.get(id);
  const state = mark?.state ?? -1;
  const friendsAt = (wanted: number) =>
    friendsWho(world, member, friend => friend.movies.get(id)?.state === wanted, refOf('movie', id));
  return {
    in_account: state !== -1,
    status: state,
    favorited: mark?.favorited ?? false,
    date: mark?.watched ? dateTimeOf(mark.watched) : '',
    tags: mark?.tags.join(',') ?? '',
    friends_watched: friendsAt(1),
    friends_want_to_watch: friendsAt(0),
  };
}
