import {useSyncExternalStore} from 'react';
import {type Audio, type AudioState, openAudio} from '#/app/platform/audio';
import {platformKind} from '#/app/platform/kind';
import {AppStateTracker} from '#/app/services/appState';
import {events} from '#/app/services/events';
import {findFinalAddress} from './sound/finalAddress';
import {Listening} from './sound/listening';
import {isAtEnd, keepPosition, positionOf} from './sound/positions';
import {isLive, type PlayerTrack} from './tracks';

/** What the player of radio and podcasts is at, the "playerProps". Times are in seconds. */
export interface Playback {
  /** Stays after the player was closed. */
  track: PlayerTrack;
  playing: boolean;
  /** Whether its sound is still to come. */
  loading: boolean;
  /** Before it plays, where it will begin. */
  currentTime: number;
  /** 0 for a live stream, and until known. */
  duration: number;
}

let playback: Playback = {track: {}, playing: false, loading: false, currentTime: 0, duration: 0};
const followers = new Set<() => void>();

function change(next: Partial<Playback>) {
  playback = {...playback, ...next};
  for (const follower of [...followers]) follower();
}

let device: Audio | undefined;
function audio(): Audio {
  if (device) return device;
  AppStateTracker.addEnterBackgroundEvent(() => {
    // Android would keep the notification of a paused sound for ever.
    if (platformKind === 'android' && !playback.playing) device?.hideControls();
  });
  device = openAudio({onChange: follow, onEnd: end, onError: fail});
  return device;
}

/** Where the sound in the device comes from. Null if there is none, or none that goes on. */
let source: string | null = null;
/** Whether to play as soon as it has come. */
let isWanted = false;
/** A jump that the device hasn't made yet, so that it still reports the time before. */
let jump: Promise<void> | null = null;

/** Plays what `displayPlayer` puts in. */
export const player = {
  getPlayback: () => playback,

  play() {
    isWanted = true;
    if (playback.playing || playback.loading) return;
    // Phones would stay there.
    if (isAtEnd(playback.currentTime, playback.duration)) player.seekTo(0);
    // What a stream sent before a pause is no longer live.
    if (!source || isLive(playback.track)) load(playback.track.url);
    else audio().play();
  },
  pause() {
    isWanted = false;
    if (playback.playing) audio().pause();
  },
  togglePlayback: () => (playback.playing ? player.pause() : player.play()),

  /** Also before the sound has come. */
  seekTo(seconds: number) {
    const end = playback.duration || seconds;
    change({currentTime: Math.min(Math.max(0, seconds), end)});
    remember();
    if (!source || playback.loading) return;
    const own = audio().seekTo(playback.currentTime);
    jump = own;
    void own.then(() => {
      if (jump === own) jump = null;
    });
  },
  skip: (seconds: number) => player.seekTo(playback.currentTime + seconds),
};

/**
 * Renders again when the result changes, so pick what is shown, since the time changes every second:
 *
 *     const isPlaying = usePlayback(({track, playing}) => playing && track.uuid === String(post.id));
 */
export const usePlayback = <T>(select: (playback: Playback) => T): T =>
  useSyncExternalStore(subscribe, () => select(playback));

function subscribe(follower: () => void) {
  followers.add(follower);
  return () => void followers.delete(follower);
}

/** For `displayPlayer`. */
export function openTrack(track: PlayerTrack) {
  if (source && track.url === playback.track.url) change({track});
  else {
    stop();
    const {currentTime = track.timecode ?? 0, duration = 0} = positionOf(track.uuid) ?? {};
    change(isLive(track) ? {track, currentTime: 0, duration: 0} : {track, currentTime, duration});
    // The radio is there from the start, but most members don't listen.
    if (!isLive(track)) load(track.url);
  }
  if (track.autoplay) player.play();
}

export function closeTrack() {
  stop();
  device?.hideControls();
}

function stop() {
  device?.pause();
  source = null;
  isWanted = false;
  change({playing: false, loading: false});
}

function load(address?: string) {
  if (!address) return;
  const {track} = playback;
  source = address;
  jump = null;
  change({playing: false, loading: true});
  audio().load(address, {title: track.title, picture: track.podcastImageURL, isLive: isLive(track)});
}

function follow({playing, loaded, currentTime, duration}: AudioState) {
  if (!source || (playback.loading && !loaded)) return;
  if (playback.loading) return begin(duration);

  const {track, playing: wasPlaying} = playback;
  change({playing, duration, currentTime: jump ? playback.currentTime : currentTime});
  remember();
  if (playing && !wasPlaying) Listening.began(track);
  if (playing) Listening.wentOn(track, playback.currentTime);
}

function begin(duration: number) {
  change({loading: false, duration});
  if (playback.currentTime > 0) player.seekTo(playback.currentTime);
  if (isWanted) audio().play();
}

/** With each report, since nobody knows which is the last one before the phone ends the app. */
function remember() {
  const {track, currentTime, duration} = playback;
  if (track.uuid && !isLive(track)) keepPosition({uuid: track.uuid, currentTime, duration});
}

function end() {
  const {track} = playback;
  if (isLive(track)) return void fail();
  // Android would begin again by itself.
  audio().pause();
  player.seekTo(0);
  change({playing: false});
  Listening.ended(track);
  events.emit('player_reset_progress');
}

/** Some phones don't follow a stream that has moved. */
async function fail() {
  if (!source) return;
  const failed = source;
  source = null;
  isWanted ||= playback.playing;
  change({playing: false, loading: true});
  const address = await findFinalAddress(failed);
  // Another track was chosen meanwhile, or the player closed.
  if (source || !playback.loading) return;
  if (address && address !== failed) load(address);
  else change({loading: false});
}
