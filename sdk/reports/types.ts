export type ReportTarget = 'comment' | 'member' | 'show' | 'film';

type Rest = Record<string, unknown>;

export interface ReportsPayloads {
  REPORT: Rest & {targetId: number; type: ReportTarget; reason: string; response: {report?: unknown}};
  UPDATE: {id: number; type: 'show' | 'movie'; response: {update?: unknown}};
}

/** The service's acknowledgements, as they came. */
export interface ReportsState {
  reports: unknown[];
  reportsUpdates: unknown[];
}
