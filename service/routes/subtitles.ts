import {found} from '../lookup';
import {subtitlesOf} from '../records/subtitles';
import type {Call, Routes} from '../route';

export const subtitles: Routes = {
  'GET subtitles/episode': call => ({
    subtitles: subtitlesOf(call.world, found(call.world.episodes, call.ids[0])),
  }),
  'GET subtitles/season': call => ofShow(call, Number(call.query.season)),
  'GET subtitles/show': call => ofShow(call),
};

function ofShow({world, ids}: Call, season?: number) {
  return {
    subtitles: found(world.shows, ids[0])
      .episodes.filter(episode => season === undefined || episode.season === season)
      .flatMap(episode => subtitlesOf(world, episode)),
  };
}
