/*
 * Derives a member's statistics from their marks, ratings, events and comments each time they are
 * asked for; nothing is stored or changed here. The profile counters come first, and the wider
 * statistics reuse them, adding months, ratings and genres. The figures of one year are counted
 * separately from what falls within it. Small helpers at the end do the counting, rounding and
 * month arithmetic for them all.
 */
import type {MemberCounters, MemberStats, YearStats} from '#/sdk/members/types';
import type {Account, World} from '../world';
import {ratingOf} from '../world/marks';
import {followedShows, progressOf, standingOf} from '../world/progress';
import {DAY, dateOf, weekdayOf} from '../world/time';
import {isOut} from './movies';

/** The statistics of a member's profile, all derived from the marks. */
export function countersOf(world: World, member: Account): MemberCounters {
  const shows = {current: 0, active: 0, not_started: 0, completed: 0};
  let minutesLeft = 0;
  let left = 0;
  for (const show of followedShows(world, member)) {
    const progress = progressOf(world, member, show);
    // The standing is used as the key, so `shows` needs an entry for each value that `standingOf`
    // can return.
    shows[standingOf(show, progress)] += 1;
    left += progress.remaining;
    minutesLeft += progress.remaining * Number(show.facts.length);
  }
  const minutesSeen = sum(
    [...member.seen.keys()].map(id => Number(world.episodes.get(id)?.show.facts.length)),
  );
  const ratings = [...member.ratings.values()];
  // Whole day numbers, so several episodes on one day count once and neighbouring days differ by
  // 1, as `longestRun` needs.
  const days = new Set([...member.seen.values()].map(at => Math.floor(at / DAY)));
  // At least 1, since it divides below and a member may have joined today.
  const age = Math.max(1, Math.floor((world.now() - member.joined) / DAY));
  // A set, so that someone reached through two friends counts once.
  const friendsOfFriends = new Set(
    [...member.friends].flatMap(id => [...(world.members.get(id)?.friends ?? [])]),
  );
  const movies = moviesOf(world, member);
  // `progress` is rounded down, so that 100 means nothing is left: 299 seen and 1 left give 99.
  // For `episodes_per_month`, 45 episodes in 90 days give 15.
  return {
    shows: member.shows.size,
    shows_current: shows.current,
    shows_to_watch: shows.not_started,
    shows_finished: shows.completed,
    shows_abandoned: [...member.shows.values()].filter(({archived}) => archived).length,
    episodes: member.seen.size,
    episodes_to_watch: left,
    movies: movies.filter(({state}) => state === 1).length,
    movies_to_watch: movies.filter(({isToWatch}) => isToWatch).length,
    badges: member.badges.size,
    friends: member.friends.size,
    friends_of_friends: friendsOfFriends.size,
    time_on_tv: minutesSeen,
    time_to_spend: minutesLeft,
    progress:
      member.seen.size + left === 0 ? 0 : Math.floor((100 * member.seen.size) / (member.seen.size + left)),
    member_since_days: age,
    episodes_per_month: Math.round((member.seen.size * 30) / age),
    five_stars_percent: percent(ratings.filter(rating => rating === 5).length, ratings.length),
    'four-five_stars_total': ratings.filter(rating => rating >= 4).length,
    streak_days: longestRun(days),
    without_days: Math.max(0, age - days.size),
    written_words: wordsOf(world, member),
    favorite_day: favoriteDay(member),
    favorite_genre: mostOf(genresOfShows(world, member)) ?? '',
  };
}

/** What is still to come can't be watched yet. */
function moviesOf(world: World, member: Account) {
  return [...member.movies].flatMap(([id, mark]) => {
    const movie = world.movies.get(id);
    // Marks of movies that the world doesn't have are dropped, so they are missing from the counts
    // as well as from the times.
    if (!movie) return [];
    const isToWatch = mark.state === 0 && isOut(world, movie);
    // A movie's length is divided by 60 to get minutes, while a show's length is used as minutes
    // directly.
    return [{...mark, movie, isToWatch, minutes: Number(movie.facts.length) / 60}];
  });
}

export function statsOf(world: World, member: Account): MemberStats {
  const counters = countersOf(world, member);
  const months = monthsUpTo(world.now(), 16);
  // Keyed like "2026-03", the form that `monthsUpTo` returns; the two must match or each month
  // would show 0.
  const watched = countBy([...member.seen.values()], at => dateOf(at).slice(0, 7));
  const year = dateOf(world.now()).slice(0, 4);
  // In months of 30 days and at least 1, so that a member of ten days with 4 movies gets 4 per
  // month, not 12.
  const age = Math.max(1, (counters.member_since_days ?? 0) / 30);
  const movies = moviesOf(world, member);
  const seen = movies.filter(({state}) => state === 1);
  const toWatch = movies.filter(({isToWatch}) => isToWatch);
  return {
    global: {
      episodes: counters.episodes,
      time: counters.time_on_tv,
      remaining_eps: counters.episodes_to_watch,
      remaining_time: counters.time_to_spend,
      episodes_per_month: counters.episodes_per_month,
      shows: counters.shows,
      movies: seen.length,
      movie_time: sum(seen.map(({minutes}) => minutes)),
      movies_to_watch: toWatch.length,
      movie_remaining_time: sum(toWatch.map(({minutes}) => minutes)),
      movies_per_month: Math.round(seen.length / age),
    },
    months: months.map(month => ({month: `${month}-01`, watchedEps: watched.get(month) ?? 0})),
    ratings: [1, 2, 3, 4, 5].map(rating => ({
      rating,
      total: [...member.ratings.values()].filter(given => given === rating).length,
    })),
    showsGenres: Object.fromEntries(genresOfShows(world, member)),
    moviesGenres: Object.fromEntries(
      countBy(
        seen.flatMap(({movie}) => movie.facts.genres ?? []),
        genre => genre,
      ),
    ),
    year: {
      watchedEps: [...member.seen.values()].filter(at => dateOf(at).startsWith(year)).length,
      watchedMovies: seen.filter(({watched: at}) => dateOf(at).startsWith(year)).length,
    },
  };
}

export function yearStatsOf(world: World, member: Account, year: string): YearStats {
  // Compares the start of the date, so `year` has to be text with four digits, such as "2026".
  const isThen = (at: number) => dateOf(at).startsWith(year);
  const episodes = [...member.seen].filter(([, at]) => isThen(at));
  const movies = [...member.movies].filter(([, {watched}]) => isThen(watched));
  const events = [...world.events.values()].filter(({memberId, at}) => memberId === member.id && isThen(at));
  const comments = [...world.comments.values()].filter(
    each => each.memberId === member.id && isThen(each.at),
  );
  // Counts episodes watched in the year that have five stars now; when they were rated plays no
  // part.
  const rated = episodes.filter(([id]) => ratingOf(member, 'episode', id) === 5).length;
  // A show's genres count once for each episode watched, so a long series weighs more.
  // `genresOfShows` counts each show once.
  const genresOfEpisodes = episodes.flatMap(([id]) =>
    Object.values(world.episodes.get(id)?.show.facts.genres ?? {}),
  );
  const genresOfMovies = movies.flatMap(([id]) => world.movies.get(id)?.facts.genres ?? []);
  // For `xp`, 10 episodes, 2 movies and 1 comment give 50 + 20 + 20 = 90.
  return {
    watchedEps: episodes.length,
    addedShows: [...member.shows.values()].filter(({since}) => isThen(since)).length,
    archivedShows: events.filter(({type}) => type === 'archive').length,
    xp: episodes.length * 5 + movies.length * 10 + comments.length * 20,
    fiveStars: rated,
    badges: events.filter(({type}) => type === 'badge').length,
    comments: comments.length,
    watchedMovies: movies.length,
    favoriteShowsGenre: mostOf(countBy(genresOfEpisodes, genre => genre)),
    favoriteMoviesGenre: mostOf(countBy(genresOfMovies, genre => genre)),
  };
}

function genresOfShows(world: World, member: Account): Map<string, number> {
  const genres = [...member.shows.keys()].flatMap(id =>
    Object.values(world.shows.get(id)?.facts.genres ?? {}),
  );
  return countBy(genres, genre => genre);
}

function wordsOf(world: World, member: Account): number {
  let words = 0;
  for (const {memberId, text} of world.comments.values()) {
    if (memberId === member.id) words += text.split(/\s+/).length;
  }
  return words;
}

/**
 * The position is the number that `weekdayOf` returns, so the order matters.
 */
const WEEKDAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];
const favoriteDay = (member: Account): string =>
  mostOf(countBy([...member.seen.values()], at => WEEKDAYS[weekdayOf(at)] ?? '')) ?? '';

function longestRun(days: Set<number>): number {
  let longest = 0;
  for (const day of days) {
    // Only the first day of a run is followed, so no run is walked twice. For days 3, 4, 5 and 9
    // the walks start at 3 and 9, and the result is 3. An empty set gives 0.
    if (days.has(day - 1)) continue;
    let end = day;
    while (days.has(end + 1)) end += 1;
    longest = Math.max(longest, end - day + 1);
  }
  return longest;
}

/** "2026-03", the oldest first. */
function monthsUpTo(now: number, count: number): string[] {
  const {0: year = 0, 1: month = 0} = dateOf(now).split('-').map(Number);
  return Array.from({length: count}, (_, index) => {
    // Months are counted from year 0, so going back over a new year needs no special case. For
    // March 2026 and a count of 16, the first is 24314 - 15 = 24299, which is 2024 with remainder
    // 11: "2024-12".
    const months = year * 12 + month - 1 - (count - 1 - index);
    return `${Math.floor(months / 12)}-${String((months % 12) + 1).padStart(2, '0')}`;
  });
}

function countBy<T>(records: readonly T[], keyOf: (record: T) => string): Map<string, number> {
  const counts = new Map<string, number>();
  for (const record of records) counts.set(keyOf(record), (counts.get(keyOf(record)) ?? 0) + 1);
  return counts;
}

function mostOf(counts: Map<string, number>): string | undefined {
  // The sort is stable and a map keeps insertion order, so on a tie the key met first wins. An
  // empty map gives undefined.
  return [...counts].sort(([, one], [, other]) => other - one)[0]?.[0];
}

/**
 * Rounds the total and not the parts, so fractions of minutes don't add up to an error.
 */
const sum = (values: readonly number[]): number =>
  Math.round(values.reduce((total, value) => total + value, 0));
const percent = (part: number, whole: number): number => (whole === 0 ? 0 : Math.round((100 * part) / whole));
