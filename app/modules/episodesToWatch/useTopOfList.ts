import type {RefObject} from 'react';
import type {ListHandle} from '#/app/components/ui/list';
import {useOnChange} from '#/app/components/ui/onChange';
import {useOnAction} from '#/app/store/onAction';
import {useHeaderHeight} from './ListHeader';

/**
 * Starts the list at its first title, or what stands for it, with the header scrolled out of view, and so again in
 * another order. A press on the open tab scrolls back there, unless the member is scrolling. An empty list, which may
 * be too short to hide the header, shows the whole of it.
 */
export function useTopOfList(
  list: RefObject<ListHandle | null>,
  isFilled: boolean,
  order: string,
  bannerHeight = 0,
) {
  const headerHeight = useHeaderHeight() + bannerHeight;
  function scroll(isAnimated: boolean) {
    if (isFilled) list.current?.scrollPastHeader(headerHeight, isAnimated);
    else list.current?.scrollTo(0, isAnimated);
  }
  useOnChange(isFilled && order, () => scroll(false));
  useOnAction('UPDATE_CURRENT_TAB', ({tab}, {router}) => {
    const isPressedAgain = tab === 'EpisodesListPage' && router.currentTab === tab;
    if (isPressedAgain && Number(list.current?.getRest()) > 100) scroll(true);
  });
}
