import type {Episode, PlatformOffer, Season, Show, ShowUser} from '#/sdk/shows/types';
import {type Account, refOf, type StoredEpisode, type StoredShow, type World} from '../world';
import {detailsOf} from '../world/catalogue/shows';
import {ratingOf} from '../world/marks';
import {isHidden, isOut, type Progress, progressOf} from '../world/progress';
import {createRandom} from '../world/random';
import {dateTimeOf} from '../world/time';
import {commentCountOf, friendsWho, offersOf} from './parts';
import {subtitlesOf} from './subtitles';

/** A show as one member sees it; without a member, as anybody does. In somebody's list, the stars are that one's. */
export function showRecord(world: World, show: StoredShow, viewer?: Account, owner = viewer): Show {
  const {facts, platformIds} = show;
  const following = viewer?.shows.get(show.id);
  return {
    ...facts,
    comments: commentCountOf(world, 'show', show.id),
    notes: {mean: 0, total: 0, ...facts.notes, user: ratingOf(owner, 'show', show.id)},
    platforms: {
      svods: linksTo(world, show, platformIds.svods, viewer),
      vod: linksTo(world, show, platformIds.vod, viewer),
      forced: linksTo(world, show, platformIds.forced, viewer),
    },
    seasons_details: seasonRecords(world, show, viewer),
    in_account: following !== undefined,
    user: viewer && following ? showUser(world, show, viewer) : null,
  };
}

function linksTo(world: World, show: StoredShow, ids: readonly number[], viewer?: Account): PlatformOffer[] {
  const last = Number(show.facts.seasons);
  return offersOf(world, ids, `serie/${show.slug}`, viewer).map(offer => ({
    ...offer,
    available: {first: 1, last},
  }));
}

function showUser(world: World, show: StoredShow, viewer: Account): ShowUser {
  const {remaining, percent, last, next} = progressOf(world, viewer, show);
  const following = viewer.shows.get(show.id);
  return {
    remaining,
    status: percent,
    note: ratingOf(viewer, 'show', show.id),
    archived: following?.archived ?? false,
    favorited: following?.favorited ?? false,
    last: last && codeOf(last),
    next: next ? {id: next.id, title: next.title, code: codeOf(next), date: dateTimeOf(next.airs)} : null,
    tags: following?.tags.join(',') ?? '',
    friends_watching: friendsWho(world, viewer, friend => friend.shows.has(show.id), refOf('show', show.id)),
  };
}

/** In a list that asks for summaries: how far the member is, and little else. */
export function summaryOf(world: World, show: StoredShow, viewer?: Account): Show {
  const {id, title, facts} = show;
  return {
    id,
    title,
    images: {poster: facts.images?.poster ?? null},
    user: viewer?.shows.has(id) ? {status: progressOf(world, viewer, show).percent} : null,
  };
}

/** In lists for browsing: a poster and the platforms. */
export function shortShow(
  world: World,
  {id, title, facts, platformIds, slug}: StoredShow,
  viewer?: Account,
): Show {
  const svods: Record<string, PlatformOffer[]> = {};
  for (const platformId of platformIds.svods) {
    for (const country of world.platforms.get(platformId)?.countries ?? []) {
      svods[country] = [...(svods[country] ?? []), ...offersOf(world, [platformId], `serie/${slug}`)];
    }
  }
  return {
    id,
    title,
    poster: facts.images?.poster ?? null,
    followers: facts.followers,
    svods,
    platforms: {svods: offersOf(world, platformIds.svods, `serie/${slug}`, viewer), vod: [], forced: []},
    ...(viewer && {in_account: viewer.shows.has(id)}),
  };
}

/** The seasons of a show. One counts as seen when all that is out has been seen. */
export function seasonRecords(world: World, show: StoredShow, viewer?: Account): Season[] {
  const now = world.now();
  const seasons = new Map<number, Season>();
  const left = new Set<number>();
  for (const episode of show.episodes) {
    let season = seasons.get(episode.season);
    if (!season) {
      const ref = refOf('season', show.id, episode.season);
      const user = viewer?.ratings.get(ref) ?? 0;
      season = {
        number: episode.season,
        episodes: 0,
        seen: false,
        hidden: viewer?.hiddenSeasons.has(ref) ?? false,
        has_subtitles: isOut(episode, now),
        note: user,
        notes: {mean: Number(show.facts.notes?.mean), user},
      };
      seasons.set(episode.season, season);
    }
    season.episodes = Number(season.episodes) + 1;
    if (viewer?.seen.has(episode.id)) season.seen = true;
    else if (viewer && isOut(episode, now) && !isHidden(viewer, episode)) left.add(episode.season);
  }
  for (const season of seasons.values()) if (left.has(season.number)) season.seen = false;
  return [...seasons.values()];
}

// Episodes

export const codeOf = ({season, episode}: Pick<StoredEpisode, 'season' | 'episode'>): string =>
  `S${String(season).padStart(2, '0')}E${String(episode).padStart(2, '0')}`;

/** The whole episode, as one member sees it. */
export function episodeRecord(world: World, episode: StoredEpisode, viewer?: Account): Episode {
  const {director, writers} = detailsOf(episode);
  return {...listedEpisode(world, episode, viewer), director, writers, characters: episode.show.cast};
}

/** In lists, and after a mark: without its makers and its cast. */
export function listedEpisode(world: World, episode: StoredEpisode, viewer?: Account): Episode {
  const {id, show, season, episode: number, global, special, title, airs, mean} = episode;
  const random = createRandom('audience', id);
  const isAired = isOut(episode, world.now());
  const seen = viewer?.seen.get(id);
  const friends = friendsWho(world, viewer, friend => friend.seen.has(id), refOf('episode', id));
  const hidden = viewer !== undefined && isHidden(viewer, episode);
  const code = codeOf(episode);
  const {description, youtube_id} = detailsOf(episode);
  const crowd = isAired ? Math.floor((Number(show.facts.followers) * random.between(20, 90)) / 100) : 0;
  return {
    id,
    title,
    code,
    season,
    episode: number,
    global,
    special: Number(special),
    date: dateTimeOf(airs),
    description,
    youtube_id,
    platform_links: isAired
      ? offersOf(world, show.platformIds.svods, `episode/${show.slug}/${code}`, viewer).map(
          ({name, link_url}) => ({
            platform: name,
            link: link_url,
          }),
        )
      : [],
    comments: commentCountOf(world, 'episode', id),
    seen_total: crowd + Number(seen !== undefined),
    note: {mean: isAired ? mean : 0, user: ratingOf(viewer, 'episode', id)},
    resource_url: `${world.host}/episode/${show.slug}/${code.toLowerCase()}`,
    thetvdb_id: 9_000_000 + id,
    subtitles: subtitlesOf(world, episode),
    watched_by: friends,
    hidden,
    show: {
      id: show.id,
      title: show.title,
      in_account: viewer?.shows.has(show.id) ?? false,
    },
    user: {
      seen: seen !== undefined,
      seen_date: seen === undefined ? null : dateTimeOf(seen),
      hidden,
      downloaded: viewer?.downloaded.has(id) ?? false,
      friends_watched: friends,
    },
  };
}

/** In the list to watch, whose rows also tell how far the member is in the show. */
export function episodeToWatch(
  world: World,
  episode: StoredEpisode,
  viewer: Account,
  {remaining, percent}: Progress,
): Episode {
  const {show, ...listed} = listedEpisode(world, episode, viewer);
  const {images, length} = episode.show.facts;
  return {
    ...listed,
    show: {
      ...show,
      poster: images?.poster ?? null,
      remaining,
      progress: percent,
      minutes_remaining: remaining * Number(length),
    },
  };
}
