import type {ListeningPosition} from '#/app/services/storage';
import {uniqueBy} from '#/sdk/core/records';
import {slice} from '../slice';

/** A live stream, or an article's podcast. */
export interface PlayerTrack {
  /** What the listening position is kept under. */
  uuid?: string;
  title?: string;
  url?: string;
  podcastImageURL?: string;
  imageUrl?: string;
  live?: boolean;
  /** Where to start if no position is saved, in seconds. */
  timecode?: number;
  autoplay?: boolean;
  duration?: number;
  author?: string;
  /** Of a track that lies on the device. */
  path?: string;
  type?: 'offline';
}

interface PlayerState {
  playerDisplayed: boolean;
  /** Whether the small player may show. */
  miniPlayer: boolean;
  data: PlayerTrack;
  /** Null until read from the device. */
  audios: ListeningPosition[] | null;
}

export interface PlayerActions {
  DISPLAY_PLAYER: {displayPlayer: boolean; data: PlayerTrack};
  MINI_PLAYER_ENABLED: {miniPlayerEnabled: boolean};
  /** The saved positions, the latest first. */
  FETCH_AUDIOS_FROM_CACHE: (Partial<ListeningPosition> & {uuid: string})[];
}

export const player = slice<PlayerState>(
  {playerDisplayed: false, miniPlayer: true, data: {}, audios: null},
  {
    DISPLAY_PLAYER: (held, {displayPlayer, data}) => ({...held, playerDisplayed: displayPlayer, data}),
    MINI_PLAYER_ENABLED: (held, {miniPlayerEnabled}) => ({...held, miniPlayer: miniPlayerEnabled}),
    FETCH_AUDIOS_FROM_CACHE: (held, stored) => ({
      ...held,
      audios: uniqueBy(stored, ({uuid}) => uuid).map(({uuid, currentTime = 0, duration = 0}) => ({
        uuid,
        currentTime,
        duration,
      })),
    }),
  },
);
