import {addMember} from '../members';
import {createRandom} from '../random';
import {DAY} from '../time';
import type {World} from '../types';
import {addCatalogue, rememberCases} from './cases';
import {addKnownMembers, befriend} from './members';
import {leaveToWatch, rememberMovie, wander} from './past';

/** A living service: a long catalogue, a crowd of members, and a past for each of them. */
export function fillDefault(world: World): void {
  const random = createRandom(world.seed);
  addCatalogue(world, true);
  const known = addKnownMembers(world);
  const {ada, ben, max, mia, root, lea, orion} = known;
  const shows = [...world.shows.values()];
  const movies = [...world.movies.values()];

  const crowd = CROWD.map(login =>
    addMember(world, {
      login,
      joined: world.now() - random.between(40, 4000) * DAY,
      xp: random.between(10, 20_000),
      avatar: random.chance(0.7) ? 'drawn' : null,
    }),
  );
  befriend(ada, ...crowd.slice(0, 14));
  befriend(ben, ...crowd.slice(8, 16));

  rememberCases(world, ada);
  const others = shows.filter(({id}) => !ada.shows.has(id) && id > 26);
  wander(world, ada, random.some(others, 400 - ada.shows.size), random);
  leaveToWatch(world, ada, 3000);

  for (const member of [ben, mia, root, lea, orion, ...crowd]) {
    wander(world, member, random.some(shows, member === ben ? 70 : random.between(5, 90)), random);
  }
  for (const member of [ada, ben, mia, root, lea, orion, ...crowd]) {
    for (const movie of random.some(movies, member === ada ? 150 : random.between(3, 60))) {
      if (member.movies.has(movie.id)) continue;
      const isOut = movie.released > 0 && movie.released < world.now();
      const state = isOut && random.chance(0.65) ? 1 : 0;
      const note = state === 1 && random.chance(0.5) ? random.between(2, 5) : 0;
      rememberMovie(world, member, movie, {state, note, days: random.between(1, 900)});
    }
  }
  const first = movies[0];
  if (first) rememberMovie(world, max, first, {state: 0});
}

const CROWD =
  'juniper_w marlo k8lynn pixelpaul sofasophie lumi oktavian tess.h dachshund42 maribel hibernaut cinecleo yannick nightowl_ivy bingebert hazelnut rosalie_m captain_ravioli mikko tvtilda popcornpete elodie.b grumpygus saffron zuzanna quietlight harold_j nandini bo_ra fjordfan marcelline reruns_only tobi_k lucia.v sleepy_sam ines_q walnut dorothea rewindrita osk4r plumtree cato fernando_r belle_epoque jaspers_mum ohana_k subtitlesplease winnie_t couchcaptain theodora'.split(
    ' ',
  );
