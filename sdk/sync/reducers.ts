import {EMPTY, slice} from '../core/slice';
import type {NetflixLink, TVTimeProfile} from './types';

/** What links the member's account with those elsewhere. Nothing before the first answer. */
interface Sync {
  netflix?: NetflixLink & {enabled: boolean};
  tvTimeUserId?: number | string | null;
  /** Those found by a name, until one is chosen. */
  tvTimeProfiles?: readonly TVTimeProfile[] | null;
}

export const sync = slice<Sync>(EMPTY, {
  NETFLIX_ANSWERED: (held, {profile}) => ({...held, netflix: {profile, enabled: Boolean(profile)}}),
  TVTIME_ANSWERED: (held, {user_id = null}) => ({...held, tvTimeUserId: user_id, tvTimeProfiles: null}),
  FETCH_TVTIME_PROFILES: (held, {profiles}) => ({...held, tvTimeProfiles: profiles}),
});
