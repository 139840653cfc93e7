import {getString, setFirstWeekDay} from '#/app/i18n';
import {useFirstWeekDay} from '#/app/services/firstWeekDay';
import {ChoicePage} from './ChoicePage';

const days = {
  1: 'Settings.calendar.monday',
  6: 'Settings.calendar.saturday',
  0: 'Settings.calendar.sunday',
} as const;
const order = ['1', '6', '0'] as const;

/** The name of the day that weeks begin with: Monday for those that nobody can choose. */
export const nameOfFirstDay = (day: number) =>
  getString(days[day as keyof typeof days] ?? 'Settings.calendar.monday');

/** Chooses the day that weeks begin with, in the calendar and everywhere on this device. */
export const FilterWeekDayOrderPage = () => (
  <ChoicePage
    title={getString('Settings.calendar.option')}
    choices={order.map(day => [day, getString(days[day])] as const)}
    chosen={`${useFirstWeekDay()}` as (typeof order)[number]}
    onChoose={day => setFirstWeekDay(day, true)}
  />
);
