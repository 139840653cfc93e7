import type {Dayjs} from 'dayjs';
import {inParis, readDate} from '#/app/i18n/dates';
import {plural} from '#/app/services/format';
import type {MemberStats, YearStats} from '#/sdk/members/types';

/** One column of a chart. */
export interface Bar {
  /** Below it. */
  lines: string[];
  /** The same in one, for screen readers and headings. */
  name: string;
  value: number;
  /** It still grows. */
  isNow?: boolean;
}

/** The service sends three months more than a chart has room for. */
const EARLIER = 3;

export const monthBars = (months: MemberStats['months'] = []): Bar[] =>
  months.slice(EARLIER).map(({month, watchedEps}) => {
    const date = readDate(month);
    return {
      lines: [date.format('MMM').replace('.', ''), date.format('YY')],
      name: date.format('MMMM YYYY'),
      value: watchedEps,
      isNow: date.isSame(inParis(), 'month'),
    };
  });

export interface Year extends YearStats {
  year: number;
}

/** The years to review since a member joined, the newest first. The current one joins them when it is nearly over. */
export function yearsSince(joined: number, now: Dayjs = inParis()): number[] {
  const isNearlyOver = now.month() === 11 && now.date() > 21;
  const last = isNearlyOver ? now.year() : now.year() - 1;
  return Array.from({length: Math.max(0, last - (joined || last) + 1)}, (_, back) => last - back);
}

const PAST_YEARS = 9;

/** The years that are over, newest first, and what the current one has so far. */
export function yearBars(
  years: readonly Year[],
  count: 'watchedEps' | 'watchedMovies',
  sinceJanuary: MemberStats['year'],
  now = inParis(),
): Bar[] {
  const past = years.filter(({year}) => year < now.year()).slice(0, PAST_YEARS);
  return [...past.reverse(), {...sinceJanuary, year: now.year()}].map(({year, ...figures}) => ({
    lines: [`${year}`],
    name: `${year}`,
    value: Number(figures[count] ?? 0),
    isNow: year === now.year(),
  }));
}

export const ratingBars = (ratings: MemberStats['ratings'] = []): Bar[] =>
  [1, 2, 3, 4, 5].map(stars => ({
    lines: [`${stars}★`],
    name: `${stars}★`,
    value: ratings.find(({rating}) => Number(rating) === stars)?.total ?? 0,
  }));

export interface Slice {
  name: string;
  /** Of the whole, from 0 to 1. */
  share: number;
}

const NAMED = 5;

/** The genres that a member watches most, and all others together. */
export function genreSlices(genres: Record<string, number> = {}): Slice[] {
  const sorted = Object.entries(genres).sort(([, one], [, other]) => other - one);
  const sum = (counts: typeof sorted) => counts.reduce((total, [, count]) => total + count, 0);
  const others = sum(sorted.slice(NAMED));
  const shown = sorted.slice(0, NAMED);
  if (others > 0) shown.push([plural('Search.filters.other', others), others]);
  const total = sum(sorted);
  return total === 0 ? [] : shown.map(([name, count]) => ({name, share: count / total}));
}

/** An average month has 30.417 days, and four weeks are near enough. */
const PARTS_OF_MONTH = {episode: 30.417, movie: 4};

/** How fast a member watches, by day or week, and when nothing will be left. Nothing if that can't be said. */
export function paceOf(kind: 'episode' | 'movie', left: number, monthly: number) {
  const pace = Math.round((10 * monthly) / PARTS_OF_MONTH[kind]) / 10;
  if (left === 0 || pace === 0) return undefined;
  return {pace, end: inParis().add(Math.round(left / monthly), 'month')};
}
