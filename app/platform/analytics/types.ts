export interface Tracker {
  recordEvent(name: string, params: Record<string, unknown>): void;
  setMember(id: string): void;
  setProperties(properties: Record<string, string>): void;
}

/** The two services for statistics, which are told different things. */
export interface Trackers {
  first: Tracker & {recordView(name: string, screenClass: string): void};
  second: Tracker;
}

export type StartTrackers = (keys: {second: string}) => Trackers;
