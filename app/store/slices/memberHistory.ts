import {type ById, uniqueById} from '#/sdk/core/records';
import type {Movie} from '#/sdk/movies/types';
import type {Show} from '#/sdk/shows/types';
import {slice} from '../slice';

/** What each member watched last, kept between runs. */
export interface MemberHistoryState {
  shows: ById<Show[]>;
  movies: ById<Movie[]>;
}

export interface MemberHistoryActions {
  SAVE_MEMBER_HISTORY_SHOWS: {userId: number; shows?: Show[]};
  SAVE_MEMBER_HISTORY_MOVIES: {userId: number; movies?: Movie[]};
}

export const memberHistory = slice<MemberHistoryState>(
  {shows: {}, movies: {}},
  {
    SAVE_MEMBER_HISTORY_SHOWS: (held, {userId, shows = []}) => ({
      ...held,
      shows: {...held.shows, [userId]: uniqueById(shows)},
    }),
    SAVE_MEMBER_HISTORY_MOVIES: (held, {userId, movies = []}) => ({
      ...held,
      movies: {...held.movies, [userId]: uniqueById(movies)},
    }),
  },
);
