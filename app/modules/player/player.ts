import {showToast} from '#/app/components/ui/toast';
import {getString} from '#/app/i18n';
import {type Audio, type AudioState, openAudio} from '#/app/platform/audio';
import {platformKind} from '#/app/platform/kind';
import {AppStateTracker} from '#/app/services/appState';
import {events} from '#/app/services/events';
import {createValue, useValue} from '#/app/value';
import {downloads} from './downloads';
import {findFinalAddress} from './sound/finalAddress';
import {Listening} from './sound/listening';
import {isAtEnd, keepPosition, positionOf} from './sound/positions';
import {isLive, type PlayerTrack} from './tracks';

/** What the player of radio and podcasts is at, the "playerProps". Times are in seconds. */
interface Playback {
  /** Stays after the player was closed. */
  track: PlayerTrack;
  playing: boolean;
  /** Whether its sound is still to come. */
  loading: boolean;
  /** Before it plays, where it will begin. */
  currentTime: number;
  /** 0 for a live stream, and until known. */
  duration: number;
  /** 1 is as it was spoken. */
  speed: number;
  /** In percent. */
  volume: number;
}

const playback = createValue<Playback>({
  track: {},
  playing: false,
  loading: false,
  currentTime: 0,
  duration: 0,
  speed: 1,
  volume: 100,
});
const change = (next: Partial<Playback>) => playback.set({...playback.get(), ...next});

let device: Audio | undefined;
function audio(): Audio {
  if (device) return device;
  AppStateTracker.addEnterBackgroundEvent(() => {
    // Android would keep the notification of a paused sound for ever.
    if (platformKind === 'android' && !playback.get().playing) device?.hideControls();
  });
  events.on('lost_connection', isLost => {
    if (isLost && playback.get().playing) player.pause();
  });
  // iPhones would go on playing.
  events.on('appRestarts', closeTrack);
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
  getPlayback: playback.get,
  /** Calls back with each report of the device, about every second while it plays. Returns the unsubscribe function. */
  onReport: playback.subscribe,

  play() {
    isWanted = true;
    const {track, playing, loading, currentTime, duration} = playback.get();
    if (playing || loading) return;
    // Phones would stay there.
    if (isAtEnd(currentTime, duration)) player.seekTo(0);
    // What a stream sent before a pause is no longer live.
    if (!source || isLive(track)) load(track.url);
    else audio().play();
  },
  pause() {
    isWanted = false;
    if (playback.get().playing) audio().pause();
  },
  togglePlayback: () => (playback.get().playing ? player.pause() : player.play()),

  /** Also before the sound has come. */
  seekTo(seconds: number) {
    const {duration, loading} = playback.get();
    const currentTime = Math.min(Math.max(0, seconds), duration || seconds);
    change({currentTime});
    remember();
    if (!source || loading) return;
    const own = audio().seekTo(currentTime);
    jump = own;
    void own.then(() => {
      if (jump === own) jump = null;
    });
  },
  skip: (seconds: number) => player.seekTo(playback.get().currentTime + seconds),

  /** Holds for later tracks, too. */
  setSpeed(speed: number) {
    change({speed});
    audio().setSpeed(speed);
  },
  setVolume(volume: number) {
    change({volume});
    audio().setVolume(volume / 100);
  },
};

const speeds = [1, 1.25, 1.5, 2, 0.5];

/** The speed after this one, for a button that goes through them. */
export const nextSpeed = (speed: number) => speeds[speeds.indexOf(speed) + 1] ?? 1;

/**
 * Gives a part of what the player is at. The component renders again when that changes, so pick what is shown, since
 * the time changes every second:
 *
 *     const isPlaying = usePlayback(({track, playing}) => playing && track.uuid === String(post.id));
 */
export const usePlayback = <T>(select: (playback: Playback) => T): T => useValue(playback, select);

/** Puts a track into the player, for `displayPlayer`. */
export function openTrack(track: PlayerTrack) {
  if (source && track.url === playback.get().track.url) change({track});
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
  device?.unload();
}

function stop() {
  device?.pause();
  source = null;
  isWanted = false;
  change({playing: false, loading: false});
}

function load(address?: string) {
  if (!address) return;
  const {track} = playback.get();
  source = address;
  jump = null;
  change({playing: false, loading: true});
  audio().load(downloads.find(track) ?? address, {
    title: track.title,
    picture: track.podcastImageURL,
    isLive: isLive(track),
  });
}

function follow({playing, loaded, currentTime, duration}: AudioState) {
  const before = playback.get();
  if (!source || (before.loading && !loaded)) return;
  if (before.loading) return begin(duration);

  const {track} = before;
  const time = jump ? before.currentTime : currentTime;
  change({playing, duration, currentTime: time});
  remember();
  if (playing && !before.playing) {
    Listening.began(track);
    events.emit('playbackStarted');
  }
  if (playing) Listening.wentOn(track, time);
}

function begin(duration: number) {
  change({loading: false, duration});
  const {currentTime} = playback.get();
  if (currentTime > 0) player.seekTo(currentTime);
  if (isWanted) audio().play();
}

/** With each report, since nobody knows which is the last one before the phone ends the app. */
function remember() {
  const {track, currentTime, duration} = playback.get();
  if (track.uuid && !isLive(track)) keepPosition({uuid: track.uuid, currentTime, duration});
}

function end() {
  const {track} = playback.get();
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
  isWanted ||= playback.get().playing;
  change({playing: false, loading: true});
  const address = await findFinalAddress(failed);
  // Another track was chosen meanwhile, or the player closed.
  if (source || !playback.get().loading) return;
  if (address && address !== failed) return load(address);
  change({loading: false});
  if (isWanted) showToast({text: getString('Player.failed'), duration: 2000});
  isWanted = false;
}
