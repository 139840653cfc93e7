import {type RefObject, useEffectEvent, useLayoutEffect} from 'react';
import type {ListHandle} from '#/app/components/ui/list';
import {useOnAction} from '#/app/store/onAction';
import {useHeaderHeight} from './ListHeader';

/**
 * The list begins with its first title. What stands over that comes into view when the member pulls it down. Gives what
 * scrolls back there, as a press on the open tab does, but never against the finger.
 */
export function useTopOfList(list: RefObject<ListHandle | null>, hasRows: boolean) {
  const headerHeight = useHeaderHeight();
  function scroll(isAnimated = true) {
    if (hasRows && !list.current?.isMoving()) list.current?.scrollToOffset(headerHeight, isAnimated);
  }
  const begin = useEffectEvent(() => scroll(false));
  // biome-ignore lint/correctness/useExhaustiveDependencies: it begins when the first rows come
  useLayoutEffect(() => begin(), [hasRows]);

  useOnAction('UPDATE_CURRENT_TAB', ({tab}, {router}) => {
    if (tab === 'EpisodesListPage' && router.currentTab === tab) scroll();
  });
  return scroll;
}
