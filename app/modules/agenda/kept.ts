import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import type {ReleaseKind, TimelineDay} from '#/sdk/planning/types';
import {today} from './days';

/** What the agenda stores of itself, beside other things that earlier versions stored. */
interface KeptList {
  /** Null in earlier versions until there were some. */
  days?: TimelineDay[] | null;
  type?: ReleaseKind;
}
interface KeptCalendar {
  shrinkCalendar?: boolean;
}

const MOST = 60;

/** Stores the list for the next start, which begins with today again. */
export function keepDays(days: readonly TimelineDay[], type: ReleaseKind) {
  AppStorage.agenda.set({days: days.slice(0, MOST), type} satisfies KeptList);
}

/** Shows the stored list until the service has answered, if it has what is wanted now. */
export function restoreDays(wanted: ReleaseKind) {
  const {days, type = 'all'} = AppStorage.agenda.get() as KeptList;
  const isFitting = type === wanted || type === 'all';
  void AppStore.dispatch({
    type: 'FETCH_PLANNING_TIMELINE',
    payload: {date: today(), days: isFitting ? (days ?? []).filter(({date}) => date >= today()) : []},
  });
}

export const keepFolded = (shrinkCalendar: boolean) =>
  AppStorage.calendar.set({shrinkCalendar} satisfies KeptCalendar);
export const wasFolded = () => (AppStorage.calendar.get() as KeptCalendar).shrinkCalendar;
