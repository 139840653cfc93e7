/*
 * Lists and changes the tags a member has put on shows or movies. The tags live on the marks of
 * the account, so the list is gathered from those marks on every call.
 */
import type {Tag} from '#/sdk/shows/types';
import {listIn, selfOf} from '../lookup';
import {type Call, Refusal, type Routes} from '../route';
import type {Account} from '../world';

/** Tags are a member's own labels. Every answer holds all of a kind. */
export const tags: Routes = {
  'GET tags/list': call => ({tags: allTags(selfOf(call), call.query.type === 'movie')}),
  'POST tags/tag': call => changed(call, (held, given) => [...new Set([...held, ...given])]),
  'DELETE tags/tag': call => changed(call, (held, given) => held.filter(tag => !given.includes(tag))),
};

function allTags(member: Account, isOfMovies: boolean): Tag[] {
  const marks = isOfMovies ? member.movies : member.shows;
  // The set merges a tag used on several titles into one entry.
  const names = new Set([...marks.values()].flatMap(mark => mark.tags));
  return [...names].sort((one, other) => one.localeCompare(other)).map(tag => ({tag}));
}

function changed(call: Call, change: (held: string[], given: string[]) => string[]) {
  const {query} = call;
  const member = selfOf(call);
  // The mere presence of `movie_id` chooses movies.
  const isOfMovies = query.movie_id !== undefined;
  const mark = isOfMovies
    ? member.movies.get(Number(query.movie_id))
    : member.shows.get(Number(query.show_id));
  if (!mark) throw new Refusal(4001, 'Only what is in the account can be tagged.');
  // Stored before `allTags` reads the marks, so the answer includes the change.
  mark.tags = change(mark.tags, listIn(query.tag));
  return {tags: allTags(member, isOfMovies)};
}
