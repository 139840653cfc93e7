import {useState} from 'react';
import {getCurrentFirstWeekDay} from '#/app/i18n';
import {useEvent} from './events';

/**
 * The first day of the week: 0 Sunday, 1 Monday, 6 Saturday. The member can choose it, and each country has its own.
 */
export function useFirstWeekDay(): number {
  const [day, setDay] = useState(getCurrentFirstWeekDay);
  useEvent('firstDayEvent', () => setDay(getCurrentFirstWeekDay()));
  return day;
}
