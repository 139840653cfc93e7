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
  NETFLIX_ANSWERED: (state, {profile}) => ({...state, netflix: {profile, enabled: Boolean(profile)}}),
  TVTIME_ANSWERED: (state, {user_id = null}) => ({...state, tvTimeUserId: user_id, tvTimeProfiles: null}),
  FETCH_TVTIME_PROFILES: (state, {profiles}) => ({...state, tvTimeProfiles: profiles}),
});
