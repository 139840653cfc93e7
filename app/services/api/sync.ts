/*
 * Links, reads and unlinks the member's TV Time and Netflix accounts. Netflix takes two steps: the
 * credentials give a cookie and the profiles, and the cookie then goes back with the chosen
 * profile.
 */
import {rest} from './rest';

export interface TVTimeProfile {
  id: number | string;
  name: string;
  image?: string;
}
export interface TVTimeLink {
  user_id?: number | string | null;
}

/** Without a `profile` no account is linked. */
export interface NetflixLink {
  profile?: string;
}
export interface NetflixProfiles {
  cookie: string;
  profiles: {guid: string; name: string}[];
}

/** What the member watched elsewhere. */
export const sync = {
  // The profiles come as a record, not as a list, and any of their fields may be missing.
  getTVTimeProfiles: (username: string) =>
    rest.get<Record<string, Partial<TVTimeProfile>>>('sync/tvtime_profiles', {username}),
  getTVTimeData: () => rest.get<TVTimeLink>('sync/tvtime'),
  // The empty object keeps the place of the query, so that the id goes into the body.
  linkTVTime: (user_id: number | string) => rest.post<TVTimeLink>('sync/tvtime', {}, {user_id}),
  unlinkTVTime: () => rest.remove<TVTimeLink>('sync/tvtime'),

  getNetflix: () => rest.get<NetflixLink>('sync/netflix'),
  deleteNetflix: () => rest.remove<NetflixLink>('sync/netflix'),
  /** The password goes as typed: the service signs in with it. */
  postNetflixCredentials: (email: string, password: string) =>
    rest.post<NetflixProfiles>('sync/netflix_profiles', {}, {email, password}),
  syncNetflix: (cookie: string, guid: string, profile: string) =>
    rest.post<NetflixLink>('sync/netflix', {cookie, guid, profile}),
};
