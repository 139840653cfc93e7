import type {ById} from '../core/records';
import type {Episode} from './types';

/** What the member has left of a show, up to an episode and with it. */
export function unseenUpTo(last: Episode, held: ById<Episode>): Episode[] {
  return Object.values(held).filter(
    ({show, season, episode, user}) =>
      show.id === last.show.id &&
      user?.seen === false &&
      (season < last.season || (season === last.season && episode <= last.episode)),
  );
}
