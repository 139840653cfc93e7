export interface Platform {
  id: number;
  name: string;
  logo: string;
}

/** A streaming service, and whether the member subscribes to it. */
export interface Service {
  id: number;
  name: string;
  logo: string;
  subscribed: boolean;
  filter?: string;
}

export interface Platforms {
  svod?: Platform[];
  vod?: Platform[];
}

export interface PlatformsPayloads {
  FETCH_PLATFORMS_LIST: {country: string; platforms: Platforms};
  FETCH_PLATFORMS_SERVICES: {id?: number; services: Service[]};
  SUBSCRIBE_PLATFORMS_SERVICE: {id: number};
  UNSUBSCRIBE_PLATFORMS_SERVICE: {id: number};
}
