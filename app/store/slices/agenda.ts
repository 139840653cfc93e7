import {slice} from '../slice';

/** Where the agenda stands; nothing until the member has moved it from today. Days are text: "2026-12-24". */
interface AgendaState {
  /** The one at the top of the list. */
  day?: string;
  /** The calendar's and the title's, which can be turned ahead of the list: "2026-12". */
  month?: string;
}

export interface AgendaActions {
  /** The list was scrolled there, or opened there. */
  AGENDA_DAY_REACHED: {day: string};
  AGENDA_MONTH_TURNED: {month: string};
}

export const agenda = slice<AgendaState>(
  {},
  {
    AGENDA_DAY_REACHED: (_, {day}) => ({day, month: day.slice(0, 7)}),
    AGENDA_MONTH_TURNED: (state, {month}) => ({...state, month}),
    // The agenda begins anew.
    FILTER_AGENDA_ORDER: () => ({}),
  },
);
