import {useFirstWeekDay} from '#/app/services/firstWeekDay';
import {useWindow} from '#/app/theme/layout';
import {gridOf} from './grid';

/** The grid of the calendar, by the window and the first day of the week that the member chose. */
export function useGrid() {
  const {width, orientation, isWide} = useWindow();
  const weekStart = useFirstWeekDay();
  return gridOf(width, orientation, isWide, weekStart);
}
