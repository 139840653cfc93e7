import type {World} from '../types';
import {addCatalogue, rememberCases} from './cases';
import {addKnownMembers} from './members';
import {remember, rememberMovie} from './past';
import {addVoices} from './voices';

/** The known members and the cases, nothing else: opens in milliseconds, and tests can name what is in it. */
export function fillSmall(world: World): void {
  addCatalogue(world, false);
  const {ada, ben, max, mia} = addKnownMembers(world);
  rememberCases(world, ada);

  for (const member of [ben, mia]) {
    for (const id of [1, 2, 4, 9]) {
      const show = world.shows.get(id);
      if (show) remember(world, member, show, {seen: 5, last: id, note: 4});
    }
  }
  const heist = world.movies.get(1);
  if (heist) {
    rememberMovie(world, max, heist, {state: 0});
    rememberMovie(world, ben, heist, {state: 1, note: 4});
  }
  addVoices(world, {ada, ben});
}
