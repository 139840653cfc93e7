import {slice} from '../core/slice';
import type {Subtitle, SubtitlesState} from './types';

export const episodes = slice<SubtitlesState['subtitlesEpisodes']>(
  {},
  {FETCH_EPISODE_SUBTITLES: (held, {episodeId, subtitles}) => ({...held, [episodeId]: subtitles})},
);

type Shows = SubtitlesState['subtitlesShows'];
const replace = (held: Shows, payload: {showId: number; season?: number; subtitles: Subtitle[]}): Shows => ({
  ...held,
  [payload.showId]: {...held[payload.showId], [payload.season || 'all']: payload.subtitles},
});

export const shows = slice<Shows>({}, {FETCH_SEASON_SUBTITLES: replace, FETCH_SHOW_SUBTITLES: replace});
