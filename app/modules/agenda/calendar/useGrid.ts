import {useState} from 'react';
import {getCurrentFirstWeekDay} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {useEvent} from '#/app/services/events';
import {useWindow} from '#/app/theme/layout';
import {gridOf} from './grid';

const isTablet = DeviceConfig.isTablet();

/** Follows the window, and the first day of the week that the member chooses. */
export function useGrid() {
  const {width, orientation} = useWindow();
  const [weekStart, setWeekStart] = useState(getCurrentFirstWeekDay);
  useEvent('firstDayEvent', () => setWeekStart(getCurrentFirstWeekDay()));
  return gridOf(width, orientation, isTablet, weekStart);
}
