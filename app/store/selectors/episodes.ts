import type {Episode} from '#/sdk/shows/types';
import type {RootState} from '..';

/** An episode's code: "S02E03" or, if the member wants to see its place in the whole show, "#24 - S02E03". */
export const getEpisodeCode = ({filters}: RootState, {code, global}: Pick<Episode, 'code' | 'global'>) =>
  filters.profile.FILTER_PROFILE_EPISODE_GLOBAL && global ? `#${global} - ${code}` : code;
