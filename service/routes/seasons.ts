/*
 * Marks, hides and rates one season of a show for the member who asks. All routes first resolve
 * member, show and season through `readSeason`. Marking answers with episodes, whereas hiding and
 * rating pass a callback to `changed` and answer with seasons read after it has run.
 */
import {found, ratingIn, selfOf} from '../lookup';
import {seasonRecords} from '../records/shows';
import type {Call, Routes} from '../route';
import {type Account, refOf, type StoredShow} from '../world';
import {addEvent, lastEvent, ofSeason, rate, unwatch, watch} from '../world/marks';
import {isOut} from '../world/progress';

export const seasons: Routes = {
  'POST seasons/watched': call => {
    const {world, query} = call;
    const {member, show, season, ref} = readSeason(call);
    // Read before anything is marked, so a rating that throws leaves the episodes as they were.
    const note = query.note ? ratingIn(call) : 0;
    const out = ofSeason(show, season).filter(episode => isOut(episode, world.now()));
    // This local hides the function `changed` within the route.
    const changed = watch(world, member, out);
    if (note) rate(member, ref, note);
    // Without a changed episode there is no new event, so repeating the request does not fill the
    // feed.
    if (changed.length > 0) {
      addEvent(world, member, 'season_watched', show.id, {ref: `${show.id}.${season}`, data: {note}});
    }
    return {episodes: changed.map(({id, title}) => ({id, title}))};
  },
  'DELETE seasons/watched': call => {
    const {member, show, season} = readSeason(call);
    return {episodes: unwatch(member, ofSeason(show, season)).map(({id, title}) => ({id, title}))};
  },
  'POST seasons/hide': call => changed(call, ({member, ref}) => member.hiddenSeasons.add(ref)),
  'DELETE seasons/hide': call => changed(call, ({member, ref}) => member.hiddenSeasons.delete(ref)),
  'POST seasons/note': call =>
    changed(call, ({member, show, season, ref}) => {
      const note = ratingIn(call);
      rate(member, ref, note);
      // An event that exists takes over the new note; rating alone never creates one.
      const event = lastEvent(call.world, member, 'season_watched', show.id, `${show.id}.${season}`);
      if (event) event.data = {note};
    }),
};

interface SeasonOfShow {
  member: Account;
  show: StoredShow;
  season: number;
  ref: string;
}

function readSeason(call: Call): SeasonOfShow {
  const show = found(call.world.shows, call.ids[0]);
  const season = Number(call.query.season);
  // Ratings and hidden seasons use this `ref`, while events use the form "1.2" for season 2 of
  // show 1.
  return {member: selfOf(call), show, season, ref: refOf('season', show.id, season)};
}

/** The answer to a changed season is all seasons of its show. */
function changed(call: Call, change: (season: SeasonOfShow) => void) {
  const season = readSeason(call);
  change(season);
  return {seasons: seasonRecords(call.world, season.show, season.member)};
}
