/*
 * Lists the subtitles of one episode, or those of a season or show joined in the order of its
 * episodes.
 */
import {found} from '../lookup';
import {subtitlesOf} from '../records/subtitles';
import type {Call, Routes} from '../route';

export const subtitles: Routes = {
  'GET subtitles/episode': call => ({
    subtitles: subtitlesOf(call.world, found(call.world.episodes, call.ids[0])),
  }),
  'GET subtitles/season': call => ofShow(call),
  'GET subtitles/show': call => ofShow(call),
};

/** Those of the whole show when no season is named. */
function ofShow({world, ids, query}: Call) {
  // Season 0 can be asked for, as only a missing parameter turns the filter off.
  return {
    subtitles: found(world.shows, ids[0])
      .episodes.filter(({season}) => query.season === undefined || season === Number(query.season))
      .flatMap(episode => subtitlesOf(world, episode)),
  };
}
