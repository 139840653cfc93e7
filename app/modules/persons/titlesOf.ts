import type {Person} from '#/sdk/persons/types';

/** A show or movie of somebody, with whom they play in it. */
export interface OwnTitle {
  id: number;
  title: string;
  role?: string;
}

export type TitlesKind = 'showrunner' | 'shows' | 'movies';

/** What somebody makes, and what they play in. */
export const titlesOf = ({
  showrunner_shows = [],
  shows = [],
  movies = [],
}: Partial<Person>): Record<TitlesKind, OwnTitle[]> => ({
  showrunner: showrunner_shows.map(({id, title}) => ({id, title})),
  shows: shows.map(({name: role, show: {id, title}}) => ({id, title, role})),
  movies: movies.map(({name: role, movie: {id, title}}) => ({id, title, role})),
});
