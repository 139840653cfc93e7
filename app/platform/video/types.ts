/** What a video is at. Times are in seconds. */
export interface VideoReport {
  /** "ready" also if it waits for the member to begin. From "enlarged" to "reduced" it fills the screen. */
  state: 'ready' | 'playing' | 'paused' | 'ended' | 'failed' | 'enlarged' | 'reduced';
  seconds?: number;
}

/** A host's player, which is a script of its own, or a stream. */
export type VideoSource =
  | {host: 'youtube' | 'dailymotion'; slug: string; script: string; site: string}
  | {stream: string; picture: string};

export interface VideoProps {
  source: VideoSource;
  /** Where to begin. */
  from: number;
  /** What a screen reader calls it. */
  label: string;
  onReport: (report: VideoReport) => void;
}
