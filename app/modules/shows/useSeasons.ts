import {useSelector} from '#/app/store';
import {NO_RECORDS} from '#/sdk/core/records';
import {getShowSeasons} from '#/sdk/shows/selectors';

/**
 * The seasons of a show, in the order of the story. Nothing before they have come. The specials, as season 0, are among
 * them if the member wants to see such episodes.
 */
export function useSeasons(showId: number) {
  const all = useSelector(state => getShowSeasons(state, {showId})) ?? NO_RECORDS;
  const withSpecials = useSelector(({filters}) => filters.profile.FILTER_PROFILE_EPISODE_SPECIALS);
  return withSpecials ? all : all.filter(({number}) => number > 0);
}
