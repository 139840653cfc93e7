import {getCurrentLang} from '#/app/i18n';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {isWholeSeason} from '#/sdk/shows/seasons';
import {getShowEpisodesForSeason, getShowSeasons} from '#/sdk/shows/selectors';

interface OfSeason {
  showId: number;
  /** Its number, as the season's record has it. */
  season: number;
}

export const fetchSeasonEpisodes = (of: OfSeason) =>
  handle('shows').doFetchShowEpisodes({...of, locale: getCurrentLang()});

/**
 * The episodes of a season that the member wants to see, in their order, with the season's own record. The list to
 * watch brings some episodes only: `isWhole` says whether all are there.
 */
export function useSeasonEpisodes({showId, season}: OfSeason) {
  const all = useSelector(state => getShowEpisodesForSeason(state, {showId, season}));
  const record = useSelector(state => getShowSeasons(state, {showId})?.find(({number}) => number === season));
  const withSpecials = useSelector(({filters}) => filters.profile.FILTER_PROFILE_EPISODE_SPECIALS);
  const isDescending = useSelector(({filters}) =>
    filters.episodes.FILTER_EPISODES_SORT_ORDER.endsWith('DESC'),
  );
  const episodes = withSpecials ? all : all.filter(({special}) => special !== 1);
  return {
    episodes: isDescending ? episodes.toReversed() : episodes,
    isDescending,
    record,
    isWhole: isWholeSeason(record, all),
  };
}
