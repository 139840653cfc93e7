import {useSyncExternalStore} from 'react';
import type {PlayerTrack} from './tracks';

/** What the player of radio and podcasts is at, the "playerProps". Times are in seconds. */
export interface Playback {
  /** Stays after the player was closed. */
  track: PlayerTrack;
  playing: boolean;
  /** Whether the track's sound has arrived, so that it can play. */
  loaded: boolean;
  currentTime: number;
  /** 0 for a live stream, and until known. */
  duration: number;
}

const playback: Playback = {track: {}, playing: false, loaded: false, currentTime: 0, duration: 0};

/** Plays what `displayPlayer` puts in. */
export const player = {
  getPlayback: (): Playback => playback,
  play() {},
  pause() {},
  togglePlayback() {},
  /** Waits until the track has loaded. */
  async seekTo(_seconds: number) {},
};

/**
 * Renders again when the result changes, so pick what is shown, since the time changes every second:
 *
 *     const isPlaying = usePlayback(({track, playing}) => playing && track.uuid === String(post.id));
 */
export const usePlayback = <T extends string | number | boolean | undefined>(
  select: (playback: Playback) => T,
): T =>
  useSyncExternalStore(
    () => () => undefined,
    () => select(playback),
  );
