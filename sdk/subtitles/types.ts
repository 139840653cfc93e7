import type {ById} from '../core/records';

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

export interface SubtitlesState {
  subtitlesEpisodes: ById<Subtitle[]>;
  /** Show to a record by season, "all" for the whole show. */
  subtitlesShows: ById<Record<string, Subtitle[]>>;
}
