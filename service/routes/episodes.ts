import type {ShowToWatch} from '#/sdk/shows/types';
import {byMost, found, isYes, numberedPage, numberIn, periodIn, ratingIn, selfOf, viewerOf} from '../lookup';
import {codeOf, episodeRecord, episodeToWatch, listedEpisode} from '../records/shows';
import {type Call, oneOrMany, Refusal, type Routes} from '../route';
import {type Account, refOf, type StoredEpisode, type StoredShow, type World} from '../world';
import {addEvent, lastEvent, rate, ratingOf, unwatch, upTo, watch} from '../world/marks';
import {followedShows, isOut, type Progress, progressOf} from '../world/progress';
import {bySlug} from './shows';

export const episodes: Routes = {
  'GET episodes/display': call => {
    const viewer = viewerOf(call);
    return oneOrMany(call, 'episode', 'episodes', id =>
      episodeRecord(call.world, found(call.world.episodes, id), viewer),
    );
  },
  'GET episodes/latest': call => {
    const now = call.world.now();
    const viewer = viewerOf(call);
    return oneOrMany(call, 'episode', 'episodes', id => {
      // Of a season that came out at once, it is the last.
      const latest = found(call.world.shows, id)
        .episodes.filter(episode => isOut(episode, now) && (isYes(call.query.specials) || !episode.special))
        .reverse()
        .sort(byMost(({airs}) => airs))[0];
      if (!latest) throw new Refusal(4001, 'No episode of this show is out.');
      return listedEpisode(call.world, latest, viewer);
    });
  },
  'GET episodes/search': call => {
    const {world, query} = call;
    const show = query.url ? bySlug(world, query.url) : found(world.shows, query.show_id);
    const episode = show.episodes.find(each => codeOf(each) === query.number?.toUpperCase());
    if (!episode) throw new Refusal(4001, 'There is no such episode.');
    return {episode: listedEpisode(world, episode, viewerOf(call))};
  },

  // What is left to watch, and to rate

  'GET episodes/list': call => {
    const {world, query} = call;
    const member = selfOf(call);
    const toWatch = sorted(listToWatch(world, member, isYes(query.specials)), member, query.order ?? 'smart');
    const page = numberedPage(call, toWatch, numberIn(query.showsLimit, 20));
    const since = numberIn(query.since, Number.POSITIVE_INFINITY) * 1000;
    return {
      total: toWatch.length,
      shows: page.map(
        ({show, progress, unseen}): ShowToWatch => ({
          id: show.id,
          title: show.title,
          unseen: cut(unseen, query.limit ?? '1').map(episode => ({
            ...episodeToWatch(world, episode, member, progress),
            is_new: episode.airs > since,
          })),
        }),
      ),
    };
  },
  'GET episodes/unrated': call => {
    const member = selfOf(call);
    const since = periodIn(call);
    const unrated = [...member.seen]
      .filter(([id, watched]) => watched > since && !member.ratings.has(refOf('episode', id)))
      .sort(byMost(([, watched]) => watched));
    return {
      total: unrated.length,
      episodes: numberedPage(call, unrated).map(([id]) =>
        listedEpisode(call.world, found(call.world.episodes, id), member),
      ),
    };
  },

  // Marks

  'POST episodes/watched': call => {
    const {world, query} = call;
    const member = selfOf(call);
    const note = query.note ? ratingIn(call) : 0;
    for (const episode of episodesIn(call)) {
      const isNew = watch(world, member, isYes(query.bulk) ? upTo(episode) : [episode]).length > 0;
      if (note) rate(member, refOf('episode', episode.id), note);
      if (isNew) addEvent(world, member, 'markas', episode.id, {data: {note}});
    }
    return answerOf(call);
  },
  'DELETE episodes/watched': call => {
    unwatch(selfOf(call), episodesIn(call));
    return answerOf(call);
  },
  'POST episodes/hidden': call => marked(call, (member, {id}) => member.hiddenEpisodes.add(id)),
  'DELETE episodes/hidden': call => marked(call, (member, {id}) => member.hiddenEpisodes.delete(id)),
  'POST episodes/downloaded': call => marked(call, (member, {id}) => member.downloaded.add(id)),
  'DELETE episodes/downloaded': call => marked(call, (member, {id}) => member.downloaded.delete(id)),
  'POST episodes/note': call =>
    marked(call, (member, {id}) => {
      const note = ratingIn(call);
      rate(member, refOf('episode', id), note);
      const event = lastEvent(call.world, member, 'markas', id);
      if (event) event.data = {note};
    }),
};

const episodesIn = ({world, ids}: Call): StoredEpisode[] => ids.map(id => found(world.episodes, id));

const answerOf = (call: Call) =>
  oneOrMany(call, 'episode', 'episodes', id =>
    listedEpisode(call.world, found(call.world.episodes, id), selfOf(call)),
  );

function marked(call: Call, mark: (member: Account, episode: StoredEpisode) => void) {
  const member = selfOf(call);
  for (const episode of episodesIn(call)) mark(member, episode);
  return answerOf(call);
}

// The list of what is left to watch

interface ToWatch {
  show: StoredShow;
  progress: Progress;
  /** At least one. */
  unseen: StoredEpisode[];
}

function listToWatch(world: World, member: Account, withSpecials: boolean): ToWatch[] {
  const list: ToWatch[] = [];
  for (const show of followedShows(world, member)) {
    const progress = progressOf(world, member, show);
    const unseen = withSpecials ? progress.unseen : progress.unseen.filter(({special}) => !special);
    if (unseen.length > 0) list.push({show, progress, unseen});
  }
  return list;
}

/** A number of episodes, or those of the current season. */
function cut(unseen: StoredEpisode[], limit: string): StoredEpisode[] {
  const inTime = [...unseen].sort((one, other) => one.airs - other.airs); // a special stands where it came out
  if (limit !== 'season') return inTime.slice(0, numberIn(limit, 1));
  const season = inTime.find(({special}) => !special)?.season;
  return inTime.filter(episode => episode.special || episode.season === season);
}

type Rank = (entry: ToWatch, member: Account) => number;

/** Ascending; with a "-" before the name, descending. */
const RANKS: Record<string, Rank> = {
  account: ({show}, member) => member.shows.get(show.id)?.since ?? 0,
  date: ({unseen}) => unseen[0]?.airs ?? 0,
  progress: ({progress}) => progress.percent,
  remaining: ({progress}) => progress.remaining,
  rating: ({show}, member) =>
    -Number(member.shows.get(show.id)?.favorited) * 10 - ratingOf(member, 'show', show.id),
  svod: ({show}, member) => {
    const offers = show.platformIds.svods;
    return offers.some(id => member.services.has(id)) ? 0 : offers.length > 0 ? 1 : 2;
  },
  /** Shows watched lately, or with a new episode, come first. */
  smart: ({unseen, progress: {last}}, member) =>
    last ? -Math.max(member.seen.get(last.id) ?? 0, unseen.at(-1)?.airs ?? 0) : 0,
};

function sorted(list: ToWatch[], member: Account, order: string): ToWatch[] {
  const name = order.replace('-', '');
  const rank = RANKS[name] ?? RANKS.smart;
  const ranks = new Map(list.map(entry => [entry, rank?.(entry, member) ?? 0]));
  const ascending =
    name === 'alpha'
      ? (one: ToWatch, other: ToWatch) => one.show.title.localeCompare(other.show.title)
      : (one: ToWatch, other: ToWatch) => (ranks.get(one) ?? 0) - (ranks.get(other) ?? 0);
  return list.sort(order.startsWith('-') ? (one, other) => ascending(other, one) : ascending);
}
