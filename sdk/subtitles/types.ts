export interface Subtitle {
  id: number;
  file: string;
  url: string;
  source: string;
  /** "VF" and other codes of versions. */
  language: string;
  quality: number;
}

export interface SubtitlesPayloads {
  FETCH_EPISODE_SUBTITLES: {episodeId: number; subtitles: Subtitle[]};
  FETCH_SEASON_SUBTITLES: {showId: number; season?: number; subtitles: Subtitle[]};
  FETCH_SHOW_SUBTITLES: {showId: number; season?: number; subtitles: Subtitle[]};
}
