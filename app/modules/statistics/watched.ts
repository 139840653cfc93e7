import {formatString, getString} from '#/app/i18n';
import {titleOf} from '#/app/services/format';
import type {MemberStats} from '#/sdk/members/types';
import type {FigureProps} from './Figure';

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
