import type {ById} from '../core/records';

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

type Rest = Record<string, unknown>;

export interface PlatformsPayloads {
  FETCH_PLATFORMS_LIST: {country: string; platforms: Platforms};
  FETCH_PLATFORMS_SERVICES: Rest & {id?: number; services: Service[]};
  SUBSCRIBE_PLATFORMS_SERVICE: {id: number; services: Service[]};
  UNSUBSCRIBE_PLATFORMS_SERVICE: {id: number; services: Service[]};
}

export interface PlatformsState {
  /** By country code. */
  platforms: Record<string, Platforms>;
  /** By member. */
  platformsServices: ById<Service[]>;
}
