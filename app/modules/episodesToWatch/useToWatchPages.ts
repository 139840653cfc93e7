import {useFocusEffect} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {shallowEqual} from 'react-redux';
import {showToast} from '#/app/components/ui/toast';
import {useEvent} from '#/app/services/events';
import {AppStore, type RootState, useSelector} from '#/app/store';
import {useOnAction} from '#/app/store/onAction';
import {oldPageOf, type PagedIds} from '#/app/store/pagedIds';
import {usePages} from '#/app/store/usePages';
import {getCounters} from '#/sdk/members/selectors';

/** One of the lists to watch. The store takes in every answer, whoever asked. */
export interface ToWatch {
  getList: (state: RootState) => PagedIds;
  /** The order that the member wants. */
  getOrder: (state: RootState) => string;
  /** Asks for a page, from 1. */
  read: (page: number) => Promise<object | undefined>;
  /** The pages that are being read again. */
  underWay: Set<number>;
}

/** When a list that is shown already is read again after a failure, in milliseconds. */
const RETRY_AFTER = 15_000;

/** Loads one of the lists to watch while its screen is mounted, behind what is shown. */
export function useToWatchPages({getList, getOrder, read}: ToWatch) {
  const now = () => getList(AppStore.getState());
  /** How many marks there were so far, and how many when the last page was read. */
  const marks = useRef({made: 0, known: 0});
  useOnAction('CHANGE_MADE', ({now}) => {
    if (now && getCounters(now)) marks.current.made++;
  });

  /** How many times in a row the list couldn't be read again. */
  const [failures, setFailures] = useState(0);
  async function readFirst() {
    const {made} = marks.current;
    const answer = await read(1);
    setFailures(count => (answer || !now().ids ? 0 : count + 1));
    if (now().pages.length === 1) marks.current.known = made;
    return answer;
  }
  /** Marks move titles from the next page to the last one, which is then read again. */
  async function readNext(last: number): Promise<object | undefined> {
    let answer: object | undefined;
    let made: number;
    do {
      made = marks.current.made;
      const isOutdated = made !== marks.current.known || Number(now().pages[last - 1]?.age) > 0;
      if (isOutdated && !(await read(last))) return undefined;
      answer = now().isComplete ? now() : await read(last + 1);
      if (answer) marks.current.known = made;
    } while (answer && marks.current.made !== made);
    return answer;
  }
  const pages = usePages({
    ask(isFirst) {
      const {order, pages} = now();
      const isOther = order !== getOrder(AppStore.getState());
      return isFirst || isOther || pages.length === 0 ? readFirst() : readNext(pages.length);
    },
    hasMore: () => !now().isComplete,
  });
  const {refresh} = pages;
  // Nobody sees that what is shown is old, and so nobody would ask again.
  useFocusEffect(() => {
    if (failures === 0) return;
    const timer = setTimeout(refresh, RETRY_AFTER);
    return () => clearTimeout(timer);
  });

  const wanted = useSelector(getOrder);
  const begin = useEffectEvent(() => pages.refreshSoon(0));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another order begins anew
  useEffect(() => begin(), [wanted]);

  // Also when the tab is opened.
  useEvent('refreshEpisodesListEvent', () => pages.refreshSoon());

  const list = useSelector(state => summaryOf(getList(state)), shallowEqual);
  const isSorting = list.hasTitles && list.order !== wanted && pages.state === 'loading';
  useEffect(() => (isSorting ? showToast({type: 'spinner'}) : undefined), [isSorting]);

  return {
    ...pages,
    /** Until the first answer, the list will be as it is wanted. */
    order: list.order || wanted,
    /** An empty list that is read again stays an empty list. */
    load: {state: list.isComplete ? ('ready' as const) : pages.state, again: pages.again},
  };
}

const summaryOf = ({ids, isComplete, order}: PagedIds) => ({
  hasTitles: Boolean(ids?.length),
  isComplete,
  order,
});

/**
 * Stands beside the row of a title, and reads its page again if the list was begun anew since. Rows are drawn some way
 * before they come into sight.
 */
export function Renewal({of: {getList, read, underWay}, id}: {of: ToWatch; id: number}) {
  const {page, age} = useSelector(state => oldPageOf(getList(state), id), shallowEqual) ?? {};
  const renew = useEffectEvent(async (page: number) => {
    if (underWay.has(page)) return;
    underWay.add(page);
    await read(page);
    underWay.delete(page);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: after a failure, the next beginning tries again
  useEffect(() => {
    if (page) void renew(page);
  }, [page, age]);
  return null;
}
