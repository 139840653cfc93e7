import {type ById, uniqueById} from '#/sdk/core/records';
import type {Movie} from '#/sdk/movies/types';
import type {Show} from '#/sdk/shows/types';
import {slice} from '../slice';

/** Each member's favourites, kept between runs. */
export interface MemberFavoritesState {
  memberFavoriteShows: ById<Show[]>;
  memberFavoriteMovies: ById<Movie[]>;
}

export interface MemberFavoritesActions {
  SAVE_MEMBER_FAVORITE_SHOWS: {userId: number; shows?: Show[]};
  SAVE_MEMBER_FAVORITE_MOVIES: {userId: number; movies?: Movie[]};
}

/** Pages gather, and an empty answer empties the list. */
const gather = <T extends {id: number}>(lists: ById<T[]>, userId: number, found: T[] = []) => ({
  ...lists,
  [userId]: found.length > 0 ? uniqueById([...(lists[userId] ?? []), ...found]) : [],
});

export const memberFavorites = slice<MemberFavoritesState>(
  {memberFavoriteShows: {}, memberFavoriteMovies: {}},
  {
    SAVE_MEMBER_FAVORITE_SHOWS: (held, {userId, shows}) => ({
      ...held,
      memberFavoriteShows: gather(held.memberFavoriteShows, userId, shows),
    }),
    SAVE_MEMBER_FAVORITE_MOVIES: (held, {userId, movies}) => ({
      ...held,
      memberFavoriteMovies: gather(held.memberFavoriteMovies, userId, movies),
    }),
  },
);
