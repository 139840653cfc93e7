import {isOutAt} from '../core/dates';
import type {ById} from '../core/records';
import type {Episode, EpisodesByShow, EpisodeUser, FoundEpisode, Place, Season} from './types';

export function episodeOf({byShow, showOf}: EpisodesByShow, id: number): Episode | undefined {
  const showId = showOf[id];
  return showId === undefined ? undefined : byShow[showId]?.[id];
}

export const episodesOfShow = ({byShow}: EpisodesByShow, showId: number): Episode[] =>
  Object.values(byShow[showId] ?? {});

/** Adds episodes, or lays them over what is known: a season's list says less of them than their own pages. */
export function withEpisodes(state: EpisodesByShow, episodes: readonly Episode[]): EpisodesByShow {
  if (episodes.length === 0) return state;
  const changed: EpisodesByShow['byShow'] = {};
  for (const episode of episodes) {
    const showId = episode.show.id;
    changed[showId] ??= {...state.byShow[showId]};
    changed[showId][episode.id] = {...changed[showId][episode.id], ...episode};
  }
  const found = episodes.filter(({id}) => state.showOf[id] === undefined);
  return {
    byShow: {...state.byShow, ...changed},
    showOf: found.length > 0 ? {...state.showOf, ...showsOf(found)} : state.showOf,
  };
}
const showsOf = (episodes: Episode[]): ById<number> =>
  Object.fromEntries(episodes.map(({id, show}) => [id, show.id]));

/** Changes the member's part of episodes. Those that have it already stay the same objects. */
export function withUserPart(
  state: EpisodesByShow,
  episodes: readonly Episode[],
  part: EpisodeUser,
): EpisodesByShow {
  const names = Object.keys(part) as (keyof EpisodeUser)[];
  const others = episodes.filter(({user}) => names.some(name => user?.[name] !== part[name]));
  return withEpisodes(
    state,
    others.map(episode => ({...episode, user: {...episode.user, ...part}})),
  );
}

/** A search may have found more than it promises. */
export const isWhole = (episode: FoundEpisode): episode is Episode => episode.show?.id !== undefined;

export const inOrder = (one: Episode, other: Episode) =>
  one.season - other.season || one.episode - other.episode;

export const placeOf = ({show, season, episode, date}: Episode): Place => ({
  showId: show.id,
  season,
  episode,
  date,
});

/**
 * All episodes of the show up to a place in it, with the specials that were out by then. Season 0 has no place in the
 * story: before one of its specials came what was out by then.
 */
export const episodesUpTo = (state: EpisodesByShow, last: Place): Episode[] =>
  episodesOfShow(state, last.showId).filter(({season, episode, special, date}) => {
    if (last.season === 0) return date !== '' && date <= last.date;
    const isBefore = season < last.season || (season === last.season && episode <= last.episode);
    return isBefore && (!special || date <= last.date);
  });

/** Whether an episode is out, and neither watched nor hidden. */
export const isOpen = ({user, date}: Episode) => !user?.seen && !user?.hidden && isOutAt(Date.now(), date);

/** Whether the service counts it among those to watch. */
export const isLeft = (episode: Episode) => !episode.special && isOpen(episode);

/** What a change adds to the episodes that are left, by show. */
export function countLeft(before: EpisodesByShow, after: EpisodesByShow): ById<number> {
  const left: ById<number> = {};
  for (const [id, episodes] of Object.entries(after.byShow)) {
    const showId = Number(id);
    const former = before.byShow[showId] ?? {};
    if (episodes === former) continue;
    left[showId] = Object.values(episodes)
      .filter(episode => episode !== former[episode.id])
      .reduce((sum, episode) => {
        const was = former[episode.id];
        return sum + Number(isLeft(episode)) - Number(was !== undefined && isLeft(was));
      }, 0);
  }
  return left;
}

/**
 * What is left of a show after a place in it: of the episodes that are known, and all others that come later. There may
 * be dozens of seasons, and a page reads the episodes of one at a time.
 */
export function leftAfter(
  state: EpisodesByShow,
  seasons: readonly Season[],
  {showId, season, episode}: Omit<Place, 'date'>,
): number {
  const known = episodesOfShow(state, showId);
  return seasons
    .filter(({number, seen, hidden}) => number >= season && !seen && !hidden)
    .map(({number, episodes}) => {
      const over = number === season ? episode : 0;
      const later = known.filter(one => one.season === number && one.episode > over);
      return Number(episodes) - over - later.length;
    })
    .reduce((sum, others) => sum + Math.max(0, others), known.filter(isLeft).length);
}
