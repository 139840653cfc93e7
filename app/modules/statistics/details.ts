/*
 * Turns a member's raw counters, or the figures of one year, into lists of tiles with an icon, a
 * readable value and words around it. Both builders have a small helper of their own that makes a
 * tile from a number and picks the singular or plural words for it. Texts such as genres are put
 * in by hand, with a substitute where there is none. Nothing is fetched or kept here, and the
 * order of each array is the order of its tiles.
 */
import {getString} from '#/app/i18n';
import {plural, readableNumber, readablePercent} from '#/app/services/format';
import type {MemberCounters} from '#/sdk/members/types';
import type {Year} from './figures';
import type {Tile} from './Tiles';

/** What the service has counted about a member. */
export function detailsOf(counters: MemberCounters): Tile[] {
  // Missing counters become 0, fractions are rounded and negatives are raised to 0: 2.6 gives 3,
  // and -3 gives 0.
  const count = (value?: number) => Math.max(0, Math.round(Number(value ?? 0)));
  // The words are chosen by the same rounded number that is shown, so 1.2 reads as "1" with the
  // singular.
  const counted = (
    icon: Tile['icon'],
    value: number | undefined,
    words: (count: number) => string,
  ): Tile => ({
    icon,
    value: readableNumber(count(value)),
    after: words(count(value)),
  });
  // Puts the word for shows before the rest of the phrase. It returns a function, since the number
  // is only known once `counted` calls it, and both halves then agree with that number.
  const shows = (about: (count: number) => string) => (count: number) =>
    `${plural('Feed.show.type', count)} ${about(count)}`;
  const toWatch = getString('Profile.stat.toWatch');
  // Somebody who joined today has 0 days, which is shown as 1.
  const days = count(counters.member_since_days) || 1;
  // Tiles with words before the value are written out, since `counted` only sets those after it. A
  // favourite that is missing or empty shows a dash. The share of five stars is written out too,
  // because it needs a percent format, but it still passes through `count`.
  return [
    {
      icon: 'calendar',
      before: getString('Profile.stat.memberSinceDays'),
      value: readableNumber(days),
      after: plural('Date.day', days),
    },
    {icon: 'heart', before: getString('Profile.stat.favoriteDay'), value: counters.favorite_day || '–'},
    counted('eye', counters.episodes_per_month, () => getString('Profile.stat.episodesMonth')),
    {icon: 'tag', before: getString('Profile.stat.favoriteGenre'), value: counters.favorite_genre || '–'},
    counted('movie', counters.movies_to_watch, count => `${plural('Feed.movie.type', count)} ${toWatch}`),
    counted(
      'show',
      counters.shows_to_watch,
      shows(() => toWatch),
    ),
    counted(
      'play',
      counters.shows_current,
      shows(() => getString('Profile.stat.showsCurrent')),
    ),
    counted(
      'checkCircle',
      counters.shows_finished,
      shows(count => plural('Profile.stat.showsCompleted', count)),
    ),
    counted(
      'archive',
      counters.shows_abandoned,
      shows(count => plural('Profile.stat.showsAbandoned', count)),
    ),
    counted(
      'star',
      counters['four-five_stars_total'],
      count => `${plural('Profile.stat.note', count)} ${getString('Profile.stat.fourFiveStarsTotal')}`,
    ),
    {
      icon: 'sparkles',
      value: readablePercent(count(counters.five_stars_percent)),
      after: getString('Profile.stat.moviesPercent'),
    },
    counted('eyeOff', counters.without_days, count => plural('Profile.stat.withoutDays', count)),
    counted(
      'clock',
      counters.streak_days,
      count => `${plural('Profile.stat.streakDays', count)} ${getString('Profile.stat.streakDays2')}`,
    ),
    counted(
      'friends',
      counters.friends_of_friends,
      count => `${plural('Feed.friend.type', count)} ${getString('Profile.stat.friendsNumber')}`,
    ),
    counted('edit', counters.written_words, count => plural('Profile.stat.commentsNumber', count)),
  ];
}

/** What a member did in a year. */
export function reviewOf(year: Year): Tile[] {
  // Unlike its namesake in `detailsOf`, this one neither rounds nor raises negatives. A missing
  // figure becomes 0, and one translation key is enough for the words.
  const counted = (
    icon: Tile['icon'],
    count: number | undefined = 0,
    key: Parameters<typeof plural>[0],
  ): Tile => ({
    icon,
    value: readableNumber(count),
    after: plural(key, Number(count)),
  });
  // Stands in for an empty genre as well as a missing one.
  const none = getString('Profile.stat.noneGenre');
  return [
    counted('play', year.watchedEps, 'Profile.stat.watchedEps'),
    counted('plus', year.addedShows, 'Profile.stat.addedShows'),
    counted('archive', year.archivedShows, 'Profile.stat.archivedShows'),
    counted('sparkles', year.xp, 'Profile.stat.yearXp'),
    counted('star', year.fiveStars, 'Profile.stat.fiveStars'),
    counted('medal', year.badges, 'Profile.statYear.badges'),
    counted('comment', year.comments, 'Profile.stat.comments'),
    counted('movie', year.watchedMovies, 'Profile.stat.watchedMovies'),
    {
      icon: 'tag',
      value: year.favoriteShowsGenre || none,
      after: getString('Profile.stat.favoriteShowsGenre'),
    },
    {
      icon: 'tag',
      value: year.favoriteMoviesGenre || none,
      after: getString('Profile.stat.favoriteMoviesGenre'),
    },
  ];
}
