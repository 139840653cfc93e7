import {byMost, found, viewerOf} from '../lookup';
import {articlesAbout, posterOf} from '../records/parts';
import type {Call, Routes} from '../route';
import type {StoredPerson, World} from '../world';
import {startOf} from '../world/progress';

export const persons: Routes = {
  'GET persons/person': call => {
    const {world} = call;
    const person = personIn(call);
    const shows = person.roles.flatMap(({name, showId}) => {
      const show = world.shows.get(showId ?? 0);
      return show ? [{name, show: posterOf(show)}] : [];
    });
    const movies = person.roles.flatMap(({name, movieId}) => {
      const movie = world.movies.get(movieId ?? 0);
      return movie ? [{name, movie: posterOf(movie)}] : [];
    });
    const created = person.createdShowIds.map(id => posterOf(found(world.shows, id)));
    return {
      person: {...person.facts, showrunner_shows: created, shows, movies, last: lastWorkOf(world, person)},
    };
  },
  'GET persons/articles': call => ({
    articles: articlesAbout(call.world, `person.${personIn(call).id}`, viewerOf(call)),
  }),
};

const personIn = ({world, ids}: Call): StoredPerson => found(world.persons, ids[0]);

/** The latest title of a person that is out already. */
export function lastWorkOf(world: World, {roles, createdShowIds}: StoredPerson) {
  const showIds = new Set([...roles.map(({showId}) => showId), ...createdShowIds]);
  const shows = [...showIds].flatMap(id => world.shows.get(id ?? 0) ?? []);
  const movies = roles.flatMap(({movieId}) => world.movies.get(movieId ?? 0) ?? []);
  const works = [
    ...shows.map(show => ({
      at: startOf(show),
      last: {show: {id: show.id, title: show.title}, movie: undefined},
    })),
    ...movies.map(({id, title, released}) => ({at: released, last: {movie: {id, title}, show: undefined}})),
  ];
  return works.filter(({at}) => at <= world.now()).sort(byMost(({at}) => at))[0]?.last;
}
