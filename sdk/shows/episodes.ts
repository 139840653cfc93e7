import type {ById} from '../core/records';
import type {Episode, EpisodesByShow} from './types';

export function episodeOf({byShow, showOf}: EpisodesByShow, id: number): Episode | undefined {
  const showId = showOf[id];
  return showId === undefined ? undefined : byShow[showId]?.[id];
}

export const episodesOfShow = ({byShow}: EpisodesByShow, showId: number): Episode[] =>
  Object.values(byShow[showId] ?? {});

export function withEpisodes(state: EpisodesByShow, episodes: readonly Episode[]): EpisodesByShow {
  if (episodes.length === 0) return state;
  const changed: EpisodesByShow['byShow'] = {};
  for (const episode of episodes) {
    const showId = episode.show.id;
    changed[showId] ??= {...state.byShow[showId]};
    changed[showId][episode.id] = episode;
  }
  const found = episodes.filter(({id}) => state.showOf[id] === undefined);
  return {
    byShow: {...state.byShow, ...changed},
    showOf: found.length > 0 ? {...state.showOf, ...showsOf(found)} : state.showOf,
  };
}
const showsOf = (episodes: Episode[]): ById<number> =>
  Object.fromEntries(episodes.map(({id, show}) => [id, show.id]));

/** The episodes that the member has left of a show, up to one of them and with it. */
export function unseenUpTo(last: Episode, state: EpisodesByShow): Episode[] {
  return episodesOfShow(state, last.show.id).filter(
    ({season, episode, user}) =>
      user?.seen === false && (season < last.season || (season === last.season && episode <= last.episode)),
  );
}
