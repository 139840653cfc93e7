import {slice} from '../slice';

/** The month in the agenda's title. */
interface AgendaState {
  year?: number;
  month?: number;
}

export interface AgendaActions {
  UPDATE_DATE_TITLE: {year: number; month: number};
}

export const agenda = slice<AgendaState>({}, {UPDATE_DATE_TITLE: (_, {year, month}) => ({year, month})});
