import {createContext, use} from 'react';
import {useSelector} from '#/app/store';
import {getCountry, platformOf} from '#/app/store/selectors/platforms';
import type {Show} from '#/sdk/shows/types';

/**
 * The ids of the platforms whose sign the posters in it carry, where they have the show. The first before the others.
 */
export const PreferredPlatforms = createContext<readonly number[]>([]);

/** The platform whose sign a show's poster carries. */
export function usePlatformOf(show: Show) {
  const country = useSelector(getCountry);
  return platformOf(show, country, use(PreferredPlatforms));
}
