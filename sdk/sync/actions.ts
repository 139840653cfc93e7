import {api} from '../core/client';
import type {Request} from '../core/request';
import {type Fields, list, map, needed, number, record, text} from '../core/schema';
import type {NetflixLink, NetflixProfiles, TVTimeLink, TVTimeProfile} from './types';

// What the member watched elsewhere

/** Theirs is sent back as it came. */
const id = (value: unknown) => number()(value) ?? text()(value);
const profile = record<TVTimeProfile>({id: needed(id), name: text(''), image: text()});
/** They have numbers as names, among other fields. */
const profiles = (answer: unknown) => list(profile())([])(Object.values(answer ?? {}));

export const doFetchTVTimeProfiles =
  ({username}: {username: string}): Request<'FETCH_TVTIME_PROFILES'> =>
  async dispatch => {
    const answer = await api.get('sync/tvtime_profiles', {username}, profiles);
    return dispatch({type: 'FETCH_TVTIME_PROFILES', payload: {profiles: answer}});
  };

const tvTime =
  (ask: () => Promise<TVTimeLink>): Request<'TVTIME_ANSWERED'> =>
  async dispatch =>
    dispatch({type: 'TVTIME_ANSWERED', payload: await ask()});
const linked = {user_id: id};

export const doFetchTVTime = () => tvTime(() => api.get('sync/tvtime', {}, linked));
export const doLinkTVTime = ({user_id}: {user_id: number | string}) =>
  tvTime(() => api.post('sync/tvtime', {}, linked, {user_id}));
export const doUnlinkTVTime = () => tvTime(() => api.remove('sync/tvtime', {}, linked));

const netflix =
  (ask: () => Promise<NetflixLink>): Request<'NETFLIX_ANSWERED'> =>
  async dispatch =>
    dispatch({type: 'NETFLIX_ANSWERED', payload: await ask()});
/** The profile's name, alone or in a record. */
const connected = {profile: (value: unknown) => text()(value) ?? map(text())({})(value).name};

export const doFetchNetflix = () => netflix(() => api.get('sync/netflix', {}, connected));
export const doUnlinkNetflix = () => netflix(() => api.remove('sync/netflix', {}, connected));
export const doSyncNetflix = ({cookie, guid, profile}: {cookie: string; guid: string; profile: string}) =>
  netflix(() => api.post('sync/netflix', {cookie, guid, profile}, connected));

const netflixProfiles: Fields<NetflixProfiles> = {
  cookie: needed(text()),
  profiles: list(record<{guid: string; name: string}>({guid: needed(text()), name: text('')})())([]),
};

/** Fetches the profiles of a Netflix account. The password goes as typed: the service signs in with it. */
export const doFetchNetflixProfiles =
  ({email, password}: {email: string; password: string}): Request<'FETCH_NETFLIX_PROFILES'> =>
  async dispatch => {
    const payload = await api.tell('sync/netflix_profiles', {}, netflixProfiles, {email, password});
    return dispatch({type: 'FETCH_NETFLIX_PROFILES', payload});
  };
