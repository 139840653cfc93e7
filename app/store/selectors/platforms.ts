import type {Show} from '#/sdk/shows/types';
import type {RootState} from '..';

/** The member's country, as their profile says. */
export const getCountry = ({filters}: RootState) => filters.profile.FILTER_PROFILE_COUNTRY;

/** The platform where a show can be watched in the member's country, or else anywhere. */
export function platformOf({svods, platforms}: Show, country: string) {
  return svods?.[country.toLowerCase()]?.[0] ?? platforms?.svods[0];
}
