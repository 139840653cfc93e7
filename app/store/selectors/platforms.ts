import {createSelector} from 'reselect';
import {formatBackEndDate} from '#/app/services/format';
import {getPlatformsServices} from '#/sdk/platforms/selectors';
import type {Show} from '#/sdk/shows/types';
import type {RootState} from '..';

/** The member's country, as their profile says. */
export const getCountry = ({filters}: RootState) => filters.profile.FILTER_PROFILE_COUNTRY;

/** What lists that are made anew each day, for each country, are of: "FR 2026-12-24". */
export const getEdition = (state: RootState) => `${getCountry(state)} ${formatBackEndDate(Date.now())}`;

/**
 * The platform where a show can be watched in the member's country, or else anywhere. One of the `preferred` goes
 * first.
 */
export function platformOf(
  {svods, platforms}: Pick<Show, 'svods' | 'platforms'>,
  country: string,
  preferred: readonly number[] = [],
) {
  const offers = [...(svods?.[country.toLowerCase()] ?? []), ...(platforms?.svods ?? [])];
  const found = preferred.map(wanted => offers.find(({id}) => Number(id) === wanted)).find(Boolean);
  return found ?? offers[0];
}

/** The ids of the services that the member has. */
export const getOwnPlatforms = createSelector([(state: RootState) => getPlatformsServices(state)], services =>
  services.filter(({subscribed}) => subscribed).map(({id}) => id),
);
