import type {ReactElement} from 'react';
import {PagedStrip} from '#/app/components/ui/pagedStrip';
import {getString} from '#/app/i18n';
import {inSentence} from '#/app/services/format';
import type {MemberStats} from '#/sdk/members/types';
import {BarChart} from './charts/BarChart';
import {ChartCard} from './charts/frame';
import {GenresChart} from './charts/GenresChart';
import {Pace} from './charts/Pace';
import {type Bar, genreSlices, ratingBars, type Year, yearBars} from './figures';
import {watchedOf} from './watched';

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
export function ShowCharts({months, onPage, ...props}: ShowChartsProps) {
  const {global, ratings} = props.stats;
  const {title, subtitle} = watchedOf('episode', global).watched;
  const notes = ratingBars(ratings);
  const cards = [
    <ChartCard key="months" title={title} count={sum(months)} subtitle={subtitle}>
      <BarChart bars={months} word={wordOf('episode')} />
    </ChartCard>,
    ...cardsOf('episode', props),
    <ChartCard key="notes" title={getString('Profile.stats.chart.stars.title')} count={sum(notes)}>
      <BarChart bars={notes} word={getString('Profile.stats.chart.stars')} />
    </ChartCard>,
  ];
  return <PagedStrip data={cards} keyOf={keyOf} renderItem={itself} onPage={onPage} />;
}

/** What a member has watched of movies, in pictures. */
export const MovieCharts = (props: ChartsProps) => (
  <PagedStrip data={cardsOf('movie', props)} keyOf={keyOf} renderItem={itself} />
);

const kinds = {
  episode: {
    word: 'Profile.stat.episodesWatched-plural',
    inYear: 'watchedEps',
    inMonth: 'episodes_per_month',
    titles: 'shows',
    added: 'Onboarding.shows.navBar.plural',
    genres: 'showsGenres',
  },
  movie: {
    word: 'Profile.movies.watched',
    inYear: 'watchedMovies',
    inMonth: 'movies_per_month',
    titles: 'movies',
    added: 'Profile.stats.movies.added',
    genres: 'moviesGenres',
  },
} as const;

const wordOf = (kind: keyof typeof kinds) => inSentence(getString(kinds[kind].word));

function cardsOf(kind: keyof typeof kinds, {stats, years}: ChartsProps) {
  const {global = {}, year} = stats;
  const {watched, left} = watchedOf(kind, global);
  const {inYear, inMonth, titles, genres, ...texts} = kinds[kind];
  const added = getString(texts.added);
  return [
    <ChartCard key="years" {...watched}>
      <BarChart bars={years && yearBars(years, inYear, year)} word={wordOf(kind)} />
    </ChartCard>,
    <ChartCard key="left" {...left}>
      <Pace kind={kind} left={left.count} monthly={global[inMonth]} />
    </ChartCard>,
    <ChartCard key="genres" title={added} count={global[titles]}>
      <GenresChart slices={genreSlices(stats[genres])} word={added} />
    </ChartCard>,
  ];
}

const sum = (bars: readonly Bar[]) => bars.reduce((total, {value}) => total + value, 0);
const keyOf = (card: ReactElement) => `${card.key}`;
const itself = (card: ReactElement) => card;
