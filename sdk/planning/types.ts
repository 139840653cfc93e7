import type {Count} from '../shows/types';

/** How busy a day is, in five grades. */
export type Density = 'light' | 'normal' | 'medium' | 'semibold' | 'bold';

export interface CalendarDay {
  /** "YYYY-MM-DD" */
  date: string;
  density: Density;
}

export type Release =
  | {
      type: 'episode_release';
      payload: {
        id: number;
        code: string;
        title: string;
        show_id: number;
        show_title: string;
        resource_url: string;
        seen: boolean;
        special: number;
      };
    }
  | {
      type: 'new_season';
      payload: {
        id: number;
        show_id: number;
        show_title: string;
        season: string;
        episode_count: number;
        resource_url: string;
        seen: boolean;
      };
    }
  | {
      type: 'film_release';
      payload: {
        id: number;
        title: string;
        length: Count;
        genres: string[];
        resource_url: string;
        seen: boolean;
      };
    };

export interface TimelineDay {
  date: string;
  events: Release[];
}

export interface PlanningPayloads {
  FETCH_PLANNING_CALENDAR: {days: CalendarDay[]};
  FETCH_PLANNING_TIMELINE: {days: TimelineDay[]};
  CLEAR_PLANNING_CALENDAR: undefined;
  CLEAR_PLANNING_TIMELINE: undefined;
}
