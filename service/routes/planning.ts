import type {CalendarDay, Density, Release, TimelineDay} from '#/sdk/planning/types';
import {selfOf, sliceOf} from '../lookup';
import {codeOf} from '../records/shows';
import type {Call, Routes} from '../route';
import type {Account, StoredEpisode, World} from '../world';
import {ofSeason} from '../world/marks';
import {followedShows} from '../world/progress';
import {atHour, dateOf} from '../world/time';

/** Releases of the shows that a member follows, and of their movies. */
export const planning: Routes = {
  'GET planning/calendar': call => {
    const {start, end} = call.query;
    const days = releasesOf(call, startOfDay(start), end ? startOfDay(end, 1) : Number.POSITIVE_INFINITY);
    return {days: days.map(({date, events}): CalendarDay => ({date, density: densityOf(events.length)}))};
  },
  /** From a day, by default today. With `selection` "after", that day is excluded: it ended the last page. */
  'GET planning/timeline': call => {
    const {date = dateOf(call.world.now()), selection} = call.query;
    const days = releasesOf(call, startOfDay(date, selection === 'after' ? 1 : 0), Number.POSITIVE_INFINITY);
    return {total: days.length, days: sliceOf(days, 0, DAYS_PER_PAGE)};
  },
};

const DAYS_PER_PAGE = 14;

/** Midnight, some days from a date. */
const startOfDay = (date = '1970-01-01', days = 0): number => atHour(Date.parse(`${date}T00:00:00`), days, 0);

/** The least number of releases for each density. */
const GRADES: [number, Density][] = [
  [12, 'bold'],
  [7, 'semibold'],
  [4, 'medium'],
  [2, 'normal'],
];
const densityOf = (count: number): Density => GRADES.find(([from]) => count >= from)?.[1] ?? 'light';

interface Planned {
  at: number;
  release: Release;
}
type Then = (at: number) => boolean;

/** By date. Days without a release are left out. */
function releasesOf(call: Call, from: number, until: number): TimelineDay[] {
  const {world, query} = call;
  const member = selfOf(call);
  const isThen = (at: number) => at > 0 && at >= from && at < until;
  const planned = [
    ...(query.type === 'film' ? [] : planShows(world, member, isThen)),
    ...(query.type === 'show' ? [] : planMovies(world, member, isThen)),
  ].sort((one, other) => one.at - other.at);
  const days = new Map<string, Release[]>();
  for (const {at, release} of planned) {
    const date = dateOf(at);
    const events = days.get(date);
    if (events) events.push(release);
    else days.set(date, [release]);
  }
  return [...days].map(([date, events]) => ({date, events}));
}

/** Episodes of a season that come out together are one release. */
function planShows(world: World, member: Account, isThen: Then): Planned[] {
  const planned: Planned[] = [];
  for (const show of followedShows(world, member)) {
    const coming = show.episodes.filter(({airs}) => isThen(airs));
    for (const episode of coming) {
      const together = coming.filter(({airs, season}) => airs === episode.airs && season === episode.season);
      if (together[0] !== episode) continue;
      const release =
        together.length === 1
          ? episodeReleaseOf(world, member, episode)
          : seasonReleaseOf(world, member, episode, together.length);
      planned.push({at: episode.airs, release});
      if (member.shows.get(show.id)?.favorited)
        planned.push({at: episode.airs, release: premiereOf(episode)});
    }
  }
  return planned;
}

function episodeReleaseOf(world: World, member: Account, episode: StoredEpisode): Release {
  const {id, show, title, special} = episode;
  const code = codeOf(episode);
  return {
    type: 'episode_release',
    payload: {
      id,
      code,
      title,
      show_id: show.id,
      show_title: show.title,
      resource_url: `${world.host}/episode/${show.slug}/${code.toLowerCase()}`,
      seen: member.seen.has(id),
      special: Number(special),
    },
  };
}

/** Favourites also get a release of a kind that the app doesn't know, and must ignore. */
const premiereOf = ({id}: StoredEpisode) => ({type: 'watch_party', payload: {id}}) as unknown as Release;

function seasonReleaseOf(
  world: World,
  member: Account,
  {show, season}: StoredEpisode,
  count: number,
): Release {
  return {
    type: 'new_season',
    payload: {
      id: show.id * 100 + season,
      show_id: show.id,
      show_title: show.title,
      season: String(season),
      episode_count: count,
      resource_url: `${world.host}/serie/${show.slug}`,
      seen: ofSeason(show, season).every(({id}) => member.seen.has(id)),
    },
  };
}

function planMovies(world: World, member: Account, isThen: Then): Planned[] {
  const planned: Planned[] = [];
  for (const [movieId, {state}] of member.movies) {
    const movie = world.movies.get(movieId);
    if (!movie || !isThen(movie.released) || (state !== 0 && state !== 1)) continue;
    const {id, title, released, facts, slug} = movie;
    const {length = 0, genres = []} = facts;
    const page = `${world.host}/film/${id}-${slug}`;
    planned.push({
      at: released,
      release: {
        type: 'film_release',
        payload: {id, title, length, genres, resource_url: page, seen: state === 1},
      },
    });
  }
  return planned;
}
