import type {World} from '../types';
import {addCatalogue, addHistoryOfCases} from './cases';
import {addContent} from './content';
import {addHistory, addMovieHistory} from './history';
import {addKnownMembers} from './members';

/** The known members and the cases, nothing else: opens in milliseconds, and tests can name what is in it. */
export function fillSmall(world: World): void {
  addCatalogue(world, false);
  const {ada, ben, lea, max, mia} = addKnownMembers(world);
  addHistoryOfCases(world, ada);

  for (const member of [ben, mia]) {
    for (const id of [1, 2, 4, 9]) {
      const show = world.shows.get(id);
      if (show) addHistory(world, member, show, {seen: 5, last: id, rating: 4});
    }
  }
  const heist = world.movies.get(1);
  if (heist) {
    addMovieHistory(world, max, heist, {state: 0});
    addMovieHistory(world, ben, heist, {state: 1, rating: 4});
  }
  addContent(world, {ada, ben, lea});
}
