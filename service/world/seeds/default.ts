/*
 * Fills a large world: the catalogue first, then the known members and a crowd, then what many of
 * them watched, and last the badges and the content drawn from all that. One generator made from
 * the world's seed is handed through most steps, so a draw added or moved shifts the results of
 * those after it. The helpers choose shows, movies and dates, and leave the marking itself to the
 * history functions.
 */
import {BADGES, ELEVATOR_BADGE} from '../catalogue/material/badges';
import {addMember} from '../members';
import {isOut} from '../progress';
import {createRandom, type Random} from '../random';
import {DAY} from '../time';
import type {Account, StoredMovie, StoredShow, World} from '../types';
import {addCatalogue, addHistoryOfCases} from './cases';
import {addContent} from './content';
import {addHistory, addMovieHistory, addRandomHistory, leaveToWatch, rateEpisodes} from './history';
import {addKnownMembers, befriend} from './members';

/** A long catalogue and many members with a history. */
export function fillDefault(world: World): void {
  const random = createRandom(world.seed);
  const others = addCatalogue(world, true);
  const {ada, ben, lea, max, ...known} = addKnownMembers(world);
  const crowd = addCrowd(world, random);
  // The two slices overlap at 8 to 13, so ada and ben have six friends of the crowd in common.
  befriend(ada, ...crowd.slice(0, 14));
  befriend(ben, ...crowd.slice(8, 16));

  const shows = [...world.shows.values()];
  const movies = [...world.movies.values()];

  addHistoryOfCases(world, ada);
  // Tops ada up to 400 shows, so the size has to be read after addHistoryOfCases: if that gave 30,
  // another 370 are asked for here.
  const chosen = random.some(others, 400 - ada.shows.size);
  addRandomHistory(world, ada, chosen, random);
  // Has to run before the rating, since it also unmarks episodes: a rating given earlier could
  // stay on one that is no longer watched.
  leaveToWatch(world, ada, 3000, chosen);
  rateEpisodes(ada, random, 0.985, world.now() - 20 * DAY); // the latest are left to rate
  addMovieHistories(world, ada, random.some(movies, 150), random);

  followToWatch(world, ben, others, random);
  const out = movies.filter(({released}) => released > 0 && released < world.now());
  random.some(out, 65).forEach((movie, index) => {
    addMovieHistory(world, ben, movie, {state: index < 40 ? 0 : 1, days: random.between(1, 300)});
  });

  for (const member of [known.mia, known.root, lea, known.orion, ...crowd]) {
    addRandomHistory(world, member, random.some(shows, random.between(5, 90)), random);
    addMovieHistories(world, member, random.some(movies, random.between(3, 60)), random);
    rateEpisodes(member, random, 0.4, world.now());
  }
  for (const movie of movies.slice(0, 1)) addMovieHistory(world, max, movie, {state: 0});

  for (const member of world.members.values()) {
    // One badge per 600 points, at most 18: ben's 6240 give 10, while ada's 48,350 would give 80
    // and are cut to 18. addContent must come later, as past events are made from these badges.
    const won = random.some(BADGES, Math.min(18, Math.floor(member.xp / 600)));
    for (const {id} of won) if (id !== ELEVATOR_BADGE) member.badges.set(id, 1);
  }
  addContent(world, {ada, ben, lea});
}

function addCrowd(world: World, random: Random): Account[] {
  return CROWD.map(login =>
    addMember(world, {
      login,
      joined: world.now() - random.between(40, 4000) * DAY,
      xp: random.between(10, 20_000),
      avatar: random.chance(0.7) ? 'drawn' : null,
      banner: random.chance(0.4) ? 'drawn' : null,
      links: random.chance(0.15) ? {facebook: `fb-${login}`} : {},
    }),
  );
}

/** 45 shows with episodes left to watch fill three pages of the list. A few more are finished. */
function followToWatch(world: World, member: Account, shows: readonly StoredShow[], random: Random): void {
  const now = world.now();
  const countOut = ({episodes}: StoredShow) =>
    episodes.filter(each => !each.special && isOut(each, now)).length;
  // With six or more episodes out and at most five left, at least one is watched. Shows with
  // specials are passed over, because addHistory marks regular episodes only and the specials
  // would stay open.
  const long = shows.filter(show => countOut(show) >= 6 && show.episodes.every(({special}) => !special));
  const wanted = 45 - member.shows.size;
  random.some(long, wanted + 12).forEach((show, index) => {
    // The first shows, up to the wanted number, keep episodes open and the last 12 keep none: with
    // 8 out and 3 left, 5 are seen.
    const left = index < wanted ? random.between(1, 5) : 0;
    const last = random.between(1, 50);
    addHistory(world, member, show, {
      seen: countOut(show) - left,
      last,
      since: last + random.between(9, 600),
    });
  });
}

function addMovieHistories(
  world: World,
  member: Account,
  movies: readonly StoredMovie[],
  random: Random,
): void {
  for (const movie of movies) {
    if (member.movies.has(movie.id)) continue;
    const isReleased = movie.released > 0 && movie.released < world.now();
    const state = isReleased && random.chance(0.65) ? 1 : 0;
    // A rating of 0 stores none. About one movie in eight is dated within the last six days, the
    // others within 900.
    addMovieHistory(world, member, movie, {
      state,
      rating: state === 1 && random.chance(0.5) ? random.between(2, 5) : 0,
      favorited: state === 1 && random.chance(0.08),
      days: random.next() * (random.chance(0.12) ? 6 : 900),
    });
  }
}

/**
 * Split at single spaces, so a login cannot contain one. The order counts: the first 16 become
 * friends of ada, ben or both.
 */
const CROWD =
  'juniper_w marlo k8lynn pixelpaul sofasophie lumi oktavian tess.h dachshund42 maribel hibernaut cinecleo yannick nightowl_ivy bingebert hazelnut rosalie_m captain_ravioli mikko tvtilda popcornpete elodie.b grumpygus saffron zuzanna quietlight harold_j nandini bo_ra fjordfan marcelline reruns_only tobi_k lucia.v sleepy_sam ines_q walnut dorothea rewindrita osk4r plumtree cato fernando_r belle_epoque jaspers_mum ohana_k subtitlesplease winnie_t couchcaptain theodora'.split(
    ' ',
  );
