export interface TVTimeProfile {
  id: number | string;
  name: string;
  image?: string;
}
export interface TVTimeLink {
  user_id?: number | string | null;
}

/** The link to a Netflix account. Without a `profile` there is none. */
export interface NetflixLink {
  profile?: string;
}
export interface NetflixProfiles {
  cookie: string;
  profiles: {guid: string; name: string}[];
}

export interface SyncPayloads {
  FETCH_TVTIME_PROFILES: {profiles: TVTimeProfile[]};
  TVTIME_ANSWERED: TVTimeLink;
  NETFLIX_ANSWERED: NetflixLink;
  /** The profiles to choose from. Only the screen that asked keeps them. */
  FETCH_NETFLIX_PROFILES: NetflixProfiles;
}
