/*
 * Casts titles with people who can turn up again in other titles from the same country. For each
 * role, a person is either picked from the country's troupe or invented and added to it. The
 * troupes and persons live in the world, so the order in which titles are cast decides who is
 * there to be picked.
 */
import type {Character} from '#/sdk/shows/types';
import type {Random} from '../random';
import {DAY, dateOf} from '../time';
import type {StoredPerson, World} from '../types';
import {LIVES, nameOf} from './material/people';
import type {Title} from './titles';

/** The cast of a title. First names are unique in it, since stories use them alone. */
export function castOf(
  world: World,
  {country, genres}: Title,
  random: Random,
  count: number,
  place: {showId?: number; movieId?: number},
): Character[] {
  // Documentaries get these two roles whatever the count.
  const names = genres.includes('documentary') ? ['Narrator', 'Guide'] : rolesFor(country, random, count);
  const playing = new Set<StoredPerson>();
  return names.map((name, index) => {
    let person = personFor(world, country, random);
    // Nobody plays twice in one title. The loop comes to an end even with a small troupe, since
    // about three draws in ten invent someone new.
    while (playing.has(person)) person = personFor(world, country, random);
    playing.add(person);
    // The second role of show 12 is 1202, and the first of movie 3 is 500301. Ids stay distinct
    // while show ids are below 5000 and casts have at most 100 roles.
    const id = (place.showId ?? 5000 + (place.movieId ?? 0)) * 100 + index + 1;
    person.roles.push({name, ...place});
    return {
      id,
      name,
      actor: person.facts.name,
      picture: `${world.host}/pictures/characters?id=${id}`,
      person_id: person.id,
      ...(place.movieId ? {movie_id: place.movieId} : {}),
    };
  });
}

function rolesFor(country: string, random: Random, count: number): string[] {
  const roles = new Map<string, string>();
  // A repeated first name replaces the earlier full name and leaves the size as it was, so the
  // loop goes on until there are enough different ones. The country's names must offer at least
  // that many.
  while (roles.size < count) {
    const name = nameOf(country, random);
    roles.set(name.split(' ')[0] ?? '', name);
  }
  return [...roles.values()];
}

export function personFor(world: World, country: string, random: Random): StoredPerson {
  const troupe = world.troupes.get(country) ?? [];
  if (troupe.length > 0 && random.chance(0.7)) return random.pick(troupe);
  const id = world.persons.size + 1;
  const name = nameOf(country, random);
  const born = world.now() - random.between(22 * 365, 78 * 365) * DAY;
  const person: StoredPerson = {
    id,
    country,
    roles: [],
    createdShowIds: [],
    facts: {
      id,
      name,
      birthday: dateOf(born),
      deathday: random.chance(0.03) ? dateOf(world.now() - random.between(30, 2000) * DAY) : undefined,
      description: random.pick(LIVES),
      picture: `${world.host}/pictures/persons?id=${id}`,
    },
  };
  world.persons.set(id, person);
  // The troupe of a new country isn't in the map yet, so the longer list has to be set, not just
  // pushed to.
  world.troupes.set(country, [...troupe, person]);
  return person;
}
