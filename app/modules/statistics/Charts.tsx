import type {ReactElement} from 'react';
import {PagedStrip} from '#/app/components/ui/pagedStrip';
import {formatString, getString} from '#/app/i18n';
import {inSentence, titleOf} from '#/app/services/format';
import type {MemberStats} from '#/sdk/members/types';
import {BarChart} from './charts/BarChart';
import {ChartCard} from './charts/frame';
import {GenresChart} from './charts/GenresChart';
import {Pace} from './charts/Pace';
import {type Bar, genreSlices, ratingBars, type Year, yearBars} from './figures';

interface ChartsProps {
  stats: MemberStats;
  /** Nothing while they are loading. */
  years?: readonly Year[];
}

interface ShowChartsProps extends ChartsProps {
  months: Bar[];
  onPage: (page: number) => void;
}

/** What a member has watched of shows, in pictures to leaf through. */
export function ShowCharts({stats, years, months, onPage}: ShowChartsProps) {
  const {global = {}, ratings, showsGenres, year} = stats;
  const title = titleOf('Feed.episode.type');
  const seen = getString('Word.seen-plural');
  const watched = inSentence(getString('Profile.stat.episodesWatched-plural'));
  const added = getString('Onboarding.shows.navBar.plural');
  const notes = ratingBars(ratings);
  const spent = getString('Profile.stats.time.spent');
  const remaining = getString('Profile.stats.time.remaining');
  const cards = [
    <ChartCard key="months" title={title} count={sum(months)} subtitle={seen}>
      <BarChart bars={months} word={watched} />
    </ChartCard>,
    <ChartCard
      key="years"
      title={title}
      count={global.episodes}
      subtitle={seen}
      caption={formatString('Profile.stat.timeOnTv', spent)}
      minutes={global.time}
    >
      <BarChart bars={years && yearBars(years, 'watchedEps', year)} word={watched} />
    </ChartCard>,
    <ChartCard
      key="left"
      title={title}
      count={global.remaining_eps}
      subtitle={getString('Word.remaining-plural')}
      caption={formatString('Profile.stat.timeOnTv', remaining)}
      minutes={global.remaining_time}
    >
      <Pace kind="episode" left={global.remaining_eps} monthly={global.episodes_per_month} />
    </ChartCard>,
    <ChartCard key="genres" title={added} count={global.shows}>
      <GenresChart slices={genreSlices(showsGenres)} word={added} />
    </ChartCard>,
    <ChartCard key="notes" title={getString('Profile.stats.chart.stars.title')} count={sum(notes)}>
      <BarChart bars={notes} word={getString('Profile.stats.chart.stars')} />
    </ChartCard>,
  ];
  return <PagedStrip data={cards} keyOf={keyOf} renderItem={itself} onPage={onPage} />;
}

/** And of movies. */
export function MovieCharts({stats, years}: ChartsProps) {
  const {global = {}, moviesGenres, year} = stats;
  const title = titleOf('Feed.movie.type');
  const added = getString('Profile.stats.movies.added');
  const spent = getString('Profile.stats.time.spent');
  const remaining = getString('Profile.stats.time.remaining');
  const cards = [
    <ChartCard
      key="years"
      title={title}
      count={global.movies}
      subtitle={getString('Word.seen-plural')}
      caption={formatString('Profile.stat.timeOnMovies', spent)}
      minutes={global.movie_time}
    >
      <BarChart
        bars={years && yearBars(years, 'watchedMovies', year)}
        word={inSentence(getString('Profile.movies.watched'))}
      />
    </ChartCard>,
    <ChartCard
      key="left"
      title={title}
      count={global.movies_to_watch}
      subtitle={getString('Agenda.agenda.emptyState2')}
      caption={formatString('Profile.stat.timeOnMovies', remaining)}
      minutes={global.movie_remaining_time}
    >
      <Pace kind="movie" left={global.movies_to_watch} monthly={global.movies_per_month} />
    </ChartCard>,
    <ChartCard key="genres" title={added} count={global.movies}>
      <GenresChart slices={genreSlices(moviesGenres)} word={added} />
    </ChartCard>,
  ];
  return <PagedStrip data={cards} keyOf={keyOf} renderItem={itself} />;
}

const sum = (bars: readonly Bar[]) => bars.reduce((total, {value}) => total + value, 0);
const keyOf = (card: ReactElement) => `${card.key}`;
const itself = (card: ReactElement) => card;
