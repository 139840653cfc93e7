/*
 * Stores the shows and movies that members watched, by member. Both actions work through
 * `withMemberList` on the whole state, with one `latest` array for the two kinds.
 */
import {type ById, uniqueById} from '#/sdk/core/records';
import type {Movie} from '#/sdk/movies/types';
import type {Show} from '#/sdk/shows/types';
import {withMemberList} from '../latestMembers';
import {slice} from '../slice';

/** What members watched last, kept between runs. */
interface MemberHistoryState {
  latest: number[];
  shows: ById<Show[]>;
  movies: ById<Movie[]>;
}

export interface MemberHistoryActions {
  SAVE_MEMBER_HISTORY_SHOWS: {userId: number; shows?: Show[]};
  SAVE_MEMBER_HISTORY_MOVIES: {userId: number; movies?: Movie[]};
}

export const memberHistory = slice<MemberHistoryState>(
  {latest: [], shows: {}, movies: {}},
  {
    // Without `shows` in the payload, an empty list is passed on instead of skipping the member.
    SAVE_MEMBER_HISTORY_SHOWS: (state, {userId, shows = []}) =>
      withMemberList(state, 'shows', userId, uniqueById(shows)),
    SAVE_MEMBER_HISTORY_MOVIES: (state, {userId, movies = []}) =>
      withMemberList(state, 'movies', userId, uniqueById(movies)),
  },
);
