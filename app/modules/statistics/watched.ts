import {formatString, getString} from '#/app/i18n';
import {titleOf} from '#/app/services/format';
import type {MemberCounters, MemberStats} from '#/sdk/members/types';
import type {FigureProps} from './Figure';

/** Takes from the member's own record what it counts, too: that follows each mark, also without a connection. */
export function withCounters(stats: MemberStats, counters: MemberCounters = {}): MemberStats {
  const {global = {}} = stats;
  return {
    ...stats,
    global: {
      ...global,
      episodes: counters.episodes ?? global.episodes,
      remaining_eps: counters.episodes_to_watch ?? global.remaining_eps,
      movies: counters.movies ?? global.movies,
      movies_to_watch: counters.movies_to_watch ?? global.movies_to_watch,
    },
  };
}

/** How many episodes or movies a member has watched, how many are left, and the time for both. */
export function watchedOf(
  kind: 'episode' | 'movie',
  global: MemberStats['global'] = {},
): Record<'watched' | 'left', FigureProps> {
  const isEpisode = kind === 'episode';
  const title = titleOf(`Feed.${kind}.type`);
  const time = isEpisode ? 'Profile.stat.timeOnTv' : 'Profile.stat.timeOnMovies';
  return {
    watched: {
      title,
      count: isEpisode ? global.episodes : global.movies,
      subtitle: getString('Word.seen-plural'),
      caption: formatString(time, getString('Profile.stats.time.spent')),
      minutes: isEpisode ? global.time : global.movie_time,
    },
    left: {
      title,
      count: isEpisode ? global.remaining_eps : global.movies_to_watch,
      subtitle: getString(isEpisode ? 'Word.remaining-plural' : 'Agenda.agenda.emptyState2'),
      caption: formatString(time, getString('Profile.stats.time.remaining')),
      minutes: isEpisode ? global.remaining_time : global.movie_remaining_time,
    },
  };
}
