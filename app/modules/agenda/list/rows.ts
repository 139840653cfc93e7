import {MARGIN} from '#/app/theme/layout';
import type {Release, ReleaseKind, TimelineDay} from '#/sdk/planning/types';
import {monthOf} from '../days';

export type AgendaRow =
  | {kind: 'month'; month: string}
  | {
      kind: 'release';
      date: string;
      release: Release;
      /** Of its day: the day's name stands beside it. */
      isFirst: boolean;
      isLast: boolean;
      /** Below it, if the next day follows without a heading. */
      hasLine: boolean;
    };

const ofShows: Release['type'][] = ['episode_release', 'new_season'];
const ofMovies: Release['type'][] = ['film_release'];
/** The service may send others, which the app doesn't know. */
const wanted = {all: [...ofShows, ...ofMovies], show: ofShows, film: ofMovies};

/** The rows of the agenda. Months have a heading, but for the one that the list was opened at: the title names it. */
export function rowsOf(days: readonly TimelineDay[], kind: ReleaseKind, openedAt: string): AgendaRow[] {
  const shown = days
    .map(({date, events}) => ({date, releases: events.filter(({type}) => wanted[kind].includes(type))}))
    .filter(({releases}) => releases.length > 0);
  return shown.flatMap(({date, releases}, place) => {
    const month = monthOf(date);
    const isHeaded = month !== monthOf(shown[place - 1]?.date ?? openedAt);
    const isFollowed = month === monthOf(shown[place + 1]?.date ?? '');
    const rows = releases.map((release, index): AgendaRow => {
      const isLast = index === releases.length - 1;
      return {kind: 'release', date, release, isFirst: index === 0, isLast, hasLine: isLast && isFollowed};
    });
    return isHeaded ? [{kind: 'month', month}, ...rows] : rows;
  });
}

export const keyOf = (row: AgendaRow) =>
  row.kind === 'month' ? row.month : `${row.date} ${row.release.type} ${row.release.payload.id}`;

export const HEADING = 40;
export const LINE = 1;

/** The gap above a row, which belongs to the row. */
export function gapOf(row: AgendaRow, index: number) {
  if (row.kind === 'month') return index === 0 ? 0 : MARGIN / 2;
  return row.isFirst && index > 0 ? MARGIN / 2 : MARGIN;
}

/** The height of a row. `release` is that of a poster, or of the texts beside it where they are higher. */
export function heightOf(row: AgendaRow, index: number, release: number) {
  const gap = gapOf(row, index);
  if (row.kind === 'month') return gap + HEADING + MARGIN / 2;
  return gap + release + (row.isLast ? MARGIN / 2 : 0) + (row.hasLine ? LINE : 0);
}

/** The days of the list, and how far it is scrolled when each stands at the top, with its month's heading. */
export interface Places {
  days: string[];
  tops: number[];
}

export function placesOf(rows: readonly AgendaRow[], release: number): Places {
  const places: Places = {days: [], tops: []};
  let top = 0;
  let heading: number | null = null;
  rows.forEach((row, index) => {
    if (row.kind === 'month') heading = top + gapOf(row, index);
    else if (row.isFirst) {
      places.days.push(row.date);
      places.tops.push(heading ?? top);
      heading = null;
    }
    top += heightOf(row, index, release);
  });
  return places;
}

/** What may still be seen of the day before: the gap and the line below it. */
const REST = MARGIN / 2 + LINE + 1;

/** The index of the day at the top of a list that is scrolled to `offset`. */
export function dayAt(tops: readonly number[], offset: number): number {
  'worklet';
  let first = 0;
  let after = tops.length;
  while (after - first > 1) {
    const middle = Math.floor((first + after) / 2);
    if ((tops[middle] ?? 0) <= offset + REST) first = middle;
    else after = middle;
  }
  return first;
}
