import {useEffect, useEffectEvent} from 'react';
import {shallowEqual} from 'react-redux';
import {showToast} from '#/app/components/ui/toast';
import {useEvent} from '#/app/services/events';
import {AppStore, type RootState, useSelector} from '#/app/store';
import type {PagedIds} from '#/app/store/pagedIds';
import {usePages} from '#/app/store/usePages';

interface ToWatch {
  /** Where the list is kept. It takes in every answer, whoever asked. */
  getList: (state: RootState) => PagedIds;
  /** The order that the member wants. */
  getOrder: (state: RootState) => string;
  /** Asks for the first page or the next one. */
  read: (isFirst: boolean) => Promise<object | undefined>;
}

/** Loads one of the lists to watch while its screen is mounted, behind what is shown. */
export function useToWatchPages({getList, getOrder, read}: ToWatch) {
  const now = () => getList(AppStore.getState());
  const pages = usePages({
    async ask(isFirst) {
      const isOutdated = now().order !== getOrder(AppStore.getState());
      let answer = await read(isFirst || isOutdated);
      // As far as the member has scrolled, so that the place stays.
      while (answer && now().coming) answer = await read(false);
      return answer;
    },
    hasMore: () => !now().isComplete || now().coming !== null,
  });

  const wanted = useSelector(getOrder);
  const begin = useEffectEvent(() => pages.refreshSoon(0));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another order begins anew
  useEffect(() => begin(), [wanted]);

  // Also when the tab is opened.
  useEvent('refreshEpisodesListEvent', () => pages.refreshSoon());

  const held = useSelector(state => summaryOf(getList(state)), shallowEqual);
  const isSorting = held.hasTitles && held.order !== wanted && pages.state === 'loading';
  useEffect(() => (isSorting ? showToast({type: 'spinner'}) : undefined), [isSorting]);

  // Other screens only ask for the first page.
  const goOn = useEffectEvent(pages.next);
  useEffect(() => {
    if (held.isPart) goOn();
  }, [held.isPart]);

  return {
    ...pages,
    /** Until the first answer, the list will be as it is wanted. */
    order: held.order || wanted,
    /** An empty list that is read again stays an empty list. */
    load: {state: held.isComplete ? ('ready' as const) : pages.state, again: pages.again},
  };
}

const summaryOf = ({ids, coming, isComplete, order}: PagedIds) => ({
  hasTitles: Boolean(ids?.length),
  isPart: coming !== null,
  isComplete,
  order,
});
