import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {AppStore, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {usePages} from '#/app/store/usePages';
import {NO_RECORDS} from '#/sdk/core/records';
import {getTimeline} from '#/sdk/planning/selectors';
import type {ReleaseKind, TimelineDay} from '#/sdk/planning/types';
import {keepDays} from '../kept';

/** The days with releases, page after page, from today or another day on. */
export function useTimeline(today: string, kind: ReleaseKind) {
  const days = useSelector(state => getTimeline(state)) ?? (NO_RECORDS as readonly TimelineDay[]);
  const [openedAt, setOpenedAt] = useState(today);
  /** The day that is being opened. */
  const wanted = useRef(today);
  const [isOpening, setIsOpening] = useState(false);
  /** Days after this one are from an earlier time, until their page has come. */
  const [knownTo, setKnownTo] = useState('');
  const [isComplete, setIsComplete] = useState(false);

  const pages = usePages<TimelineDay[]>({
    async ask(isFirst) {
      const from = isFirst ? {date: wanted.current} : {date: knownTo, selection: 'after' as const};
      const answer = await handle('planning').doFetchTimeline({...from, type: kind});
      return answer?.payload.days;
    },
    take(page, isFirst) {
      if (isFirst) setOpenedAt(wanted.current);
      const last = page.at(-1)?.date;
      setKnownTo(last ?? knownTo);
      setIsComplete(last === undefined || (!isFirst && last <= knownTo));
      reportShown(page);
    },
    hasMore: () => !isComplete && knownTo !== '',
  });
  const {refresh, getState} = pages;

  const begin = useEffectEvent(refresh);
  useEffect(() => void begin(), []);

  const isAnswered = isComplete || knownTo !== '';
  // After a pause, since pages may come quickly one after another.
  useEffect(() => {
    if (openedAt !== today || !isAnswered) return;
    const timer = setTimeout(() => keepDays(days, kind), 1000);
    return () => clearTimeout(timer);
  }, [days, kind, openedAt, today, isAnswered]);

  /** Begins the list anew, from another day on. What stands there stays until then, and if it fails. */
  async function open(day: string) {
    wanted.current = day;
    setIsOpening(true);
    await refresh();
    if (wanted.current !== day) return;
    setIsOpening(false);
    if (getState() === 'failed') wanted.current = openedAt;
    else void AppStore.dispatch({type: 'AGENDA_DAY_REACHED', payload: {day}});
  }

  return {...pages, days, openedAt, knownTo, isOpening, isComplete, open};
}

/** Tells the service which shows were displayed. */
function reportShown(days: TimelineDay[]) {
  const releases = days.flatMap(({events}) => events);
  if (releases.length === 0) return;
  const episodes = releases.flatMap(({type, payload}) => (type === 'episode_release' ? payload : []));
  void handle('shows').doAddShowReach({
    id: episodes.map(({show_id}) => show_id).join(','),
    source: 'agenda',
    source_id: episodes.map(({id}) => id).join(','),
  });
}
