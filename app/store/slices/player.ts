import {slice} from '../slice';

/** A live stream, or an article's podcast. */
export interface PlayerTrack {
  /** What the listening position is kept under: the article's id, or the address of a sound without one. */
  uuid?: string;
  title?: string;
  author?: string;
  url?: string;
  podcastImageURL?: string;
  imageUrl?: string;
  live?: boolean;
  /** Where to start if no position is saved, in seconds. */
  timecode?: number;
  /** Starts as soon as the sound has come. */
  autoplay?: boolean;
}

interface PlayerState {
  playerDisplayed: boolean;
  data: PlayerTrack;
}

export interface PlayerActions {
  DISPLAY_PLAYER: {displayPlayer: boolean; data: PlayerTrack};
}

export const player = slice<PlayerState>(
  {playerDisplayed: false, data: {}},
  {DISPLAY_PLAYER: (_, {displayPlayer, data}) => ({playerDisplayed: displayPlayer, data})},
);
