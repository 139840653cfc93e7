import {api} from '../core/client';
import type {Request} from '../core/request';
import type {NetflixProfiles, TVTimeLink, TVTimeProfile} from './types';

// What the member watched elsewhere

const isProfile = (value: unknown): value is TVTimeProfile =>
  typeof value === 'object' && value !== null && Object.hasOwn(value, 'id');

export const doFetchTVTimeProfiles =
  ({username}: {username: string}): Request<'FETCH_TVTIME_PROFILES'> =>
  async dispatch => {
    const answer = await api.get<Record<string, unknown>>('sync/tvtime_profiles', {username});
    const profiles = Object.values(answer ?? {}).filter(isProfile);
    return dispatch({type: 'FETCH_TVTIME_PROFILES', payload: {profiles}});
  };

const tvTime =
  (ask: () => Promise<TVTimeLink | null>): Request<'TVTIME_ANSWERED'> =>
  async dispatch =>
    dispatch({type: 'TVTIME_ANSWERED', payload: (await ask()) ?? {}});

export const doFetchTVTime = () => tvTime(() => api.get('sync/tvtime'));
export const doLinkTVTime = ({user_id}: {user_id: number | string}) =>
  tvTime(() => api.post('sync/tvtime', {}, {user_id}));
export const doUnlinkTVTime = () => tvTime(() => api.remove('sync/tvtime'));

const netflix =
  (ask: () => Promise<{profile?: string | {name?: string}} | null>): Request<'NETFLIX_ANSWERED'> =>
  async dispatch => {
    const {profile} = (await ask()) ?? {};
    const name = typeof profile === 'object' ? profile?.name : profile;
    return dispatch({type: 'NETFLIX_ANSWERED', payload: {profile: name}});
  };

export const doFetchNetflix = () => netflix(() => api.get('sync/netflix'));
export const doUnlinkNetflix = () => netflix(() => api.remove('sync/netflix'));
export const doSyncNetflix = ({cookie, guid, profile}: {cookie: string; guid: string; profile: string}) =>
  netflix(() => api.post('sync/netflix', {cookie, guid, profile}));

/** Fetches the profiles of a Netflix account. The password goes as typed: the service signs in with it. */
export const doFetchNetflixProfiles =
  ({email, password}: {email: string; password: string}): Request<'FETCH_NETFLIX_PROFILES'> =>
  async dispatch => {
    const payload = await api.post<NetflixProfiles>('sync/netflix_profiles', {}, {email, password});
    return dispatch({type: 'FETCH_NETFLIX_PROFILES', payload});
  };
