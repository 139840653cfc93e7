import type {ById} from '../core/records';
import type {Episode, HeldEpisodes} from './types';

export function episodeOf({byShow, showOf}: HeldEpisodes, id: number): Episode | undefined {
  const showId = showOf[id];
  return showId === undefined ? undefined : byShow[showId]?.[id];
}

export const episodesOfShow = ({byShow}: HeldEpisodes, showId: number): Episode[] =>
  Object.values(byShow[showId] ?? {});

export function withEpisodes(held: HeldEpisodes, episodes: readonly Episode[]): HeldEpisodes {
  if (episodes.length === 0) return held;
  const changed: HeldEpisodes['byShow'] = {};
  for (const episode of episodes) {
    const showId = episode.show.id;
    changed[showId] ??= {...held.byShow[showId]};
    changed[showId][episode.id] = episode;
  }
  const found = episodes.filter(({id}) => held.showOf[id] === undefined);
  return {
    byShow: {...held.byShow, ...changed},
    showOf: found.length > 0 ? {...held.showOf, ...showsOf(found)} : held.showOf,
  };
}
const showsOf = (episodes: Episode[]): ById<number> =>
  Object.fromEntries(episodes.map(({id, show}) => [id, show.id]));

/** What the member has left of a show, up to an episode and with it. */
export function unseenUpTo(last: Episode, held: HeldEpisodes): Episode[] {
  return episodesOfShow(held, last.show.id).filter(
    ({season, episode, user}) =>
      user?.seen === false && (season < last.season || (season === last.season && episode <= last.episode)),
  );
}
