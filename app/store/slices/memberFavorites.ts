/*
 * Stores favourite shows and movies by member. Both actions pass the whole state to
 * `withMemberList`, so the two kinds share the single `latest` array.
 */
import {type ById, uniqueById} from '#/sdk/core/records';
import type {Movie} from '#/sdk/movies/types';
import type {Show} from '#/sdk/shows/types';
import {withMemberList} from '../latestMembers';
import {slice} from '../slice';

/** The first of members' favourites, kept between runs. */
interface MemberFavoritesState {
  latest: number[];
  memberFavoriteShows: ById<Show[]>;
  memberFavoriteMovies: ById<Movie[]>;
}

export interface MemberFavoritesActions {
  SAVE_MEMBER_FAVORITE_SHOWS: {userId: number; shows?: Show[]};
  SAVE_MEMBER_FAVORITE_MOVIES: {userId: number; movies?: Movie[]};
}

export const memberFavorites = slice<MemberFavoritesState>(
  {latest: [], memberFavoriteShows: {}, memberFavoriteMovies: {}},
  {
    // A missing list counts as empty and is still passed on, so this member's entry is handled as
    // for any other answer.
    SAVE_MEMBER_FAVORITE_SHOWS: (state, {userId, shows = []}) =>
      withMemberList(state, 'memberFavoriteShows', userId, uniqueById(shows)),
    SAVE_MEMBER_FAVORITE_MOVIES: (state, {userId, movies = []}) =>
      withMemberList(state, 'memberFavoriteMovies', userId, uniqueById(movies)),
  },
);
