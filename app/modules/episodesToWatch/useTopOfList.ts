import type {RefObject} from 'react';
import type {ListHandle} from '#/app/components/ui/list';
import {useOnChange} from '#/app/components/ui/onChange';
import {useOnAction} from '#/app/store/onAction';
import {useHeaderHeight} from './ListHeader';

/**
 * Starts the list at its first title, with the header scrolled out of view. The returned function scrolls back there,
 * unless the member is scrolling. So does a press on the open tab.
 */
export function useTopOfList(list: RefObject<ListHandle | null>, hasRows: boolean) {
  const headerHeight = useHeaderHeight();
  function scroll(isAnimated = true) {
    if (hasRows && !list.current?.isMoving()) list.current?.scrollPastHeader(headerHeight, isAnimated);
  }
  useOnChange(hasRows, () => scroll(false));

  useOnAction('UPDATE_CURRENT_TAB', ({tab}, {router}) => {
    if (tab === 'EpisodesListPage' && router.currentTab === tab) scroll();
  });
  return scroll;
}
