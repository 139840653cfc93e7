/*
 * Describes how a person in an answer is parsed, with the movies and shows nested in it read by
 * the same parsers as elsewhere.
 */
import {list, needed, number, record, text} from '../core/schema';
import {movie} from '../movies/schema';
import {show} from '../shows/schema';
import type {Person} from './types';

/**
 * A role pairs a name with a title, and the title is needed because a role without one has nothing
 * to point to. In `last` the show and the movie are both optional.
 */
export const person = record<Person>({
  id: number(0),
  name: text(''),
  birthday: text(),
  deathday: text(),
  description: text(),
  picture: text(),
  showrunner_shows: list(show())(),
  shows: list(record<NonNullable<Person['shows']>[0]>({name: text(''), show: needed(show())})())(),
  movies: list(record<NonNullable<Person['movies']>[0]>({name: text(''), movie: needed(movie())})())(),
  last: record<NonNullable<Person['last']>>({show: show(), movie: movie()})(),
});
