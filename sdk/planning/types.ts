/** How busy a day is, in five grades. */
export type Density = 'light' | 'normal' | 'medium' | 'semibold' | 'bold';

/** Which releases are wanted: all, or those of movies or shows alone. */
export type ReleaseKind = 'all' | 'film' | 'show';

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
        length: number;
        genres: string[];
        resource_url: string;
        seen: boolean;
      };
    };

export interface TimelineDay {
  date: string;
  events: Release[];
}

/** The first and the last day of a month. */
export interface AskedMonth {
  start: string;
  end: string;
}

export interface AskedDays {
  date: string;
  selection?: 'after';
}

export interface PlanningPayloads {
  FETCH_PLANNING_CALENDAR: AskedMonth & {days: CalendarDay[]};
  FETCH_PLANNING_TIMELINE: AskedDays & {days: TimelineDay[]};
}
