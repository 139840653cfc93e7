export interface Report {
  targetId: number;
  type: 'comment' | 'member' | 'show' | 'film';
  /** What the member wrote, or chose. */
  reason: string;
  source: 'app';
}

export interface ReportsPayloads {
  REPORT: Report & {response: {report?: unknown}};
  UPDATE: {id: number; type: 'show' | 'movie'; response: {update?: unknown}};
}
