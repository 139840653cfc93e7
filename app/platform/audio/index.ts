import {type AudioPlayer, type AudioStatus, createAudioPlayer} from 'expo-audio';
import {Platform} from 'react-native';
import {silenceOthers} from './mode';
import type {NowPlaying, OpenAudio} from './types';

export type * from './types';

export const openAudio: OpenAudio = listener => {
  let player: AudioPlayer | undefined;
  let loaded: NowPlaying = {isLive: false};
  /** What the locked screen shows. */
  let shown: NowPlaying | null = null;
  /** Android still tells of the sound before, until the next one begins to load. */
  let isLate = false;
  /** Whether it plays as soon as other apps are silent. */
  let isWanted = false;
  let speed = 1;
  let volume = 1;

  function applySettings() {
    if (!player) return;
    player.setPlaybackRate(speed);
    player.volume = volume;
  }

  function pause() {
    isWanted = false;
    player?.pause();
  }

  function follow(status: AudioStatus) {
    if (isLate && status.isLoaded) return;
    isLate = false;
    if (status.error) listener.onError();
    else if (status.didJustFinish) listener.onEnd();
    else
      listener.onChange({
        playing: status.timeControlStatus !== 'paused',
        loaded: status.isLoaded,
        currentTime: status.currentTime,
        duration: status.isLive ? 0 : status.duration,
      });
  }

  function showControls() {
    if (shown === loaded) return;
    const texts = {title: loaded.title, artworkUrl: loaded.picture};
    // Workaround until expo-audio removes its handlers on iOS: it adds them again each time, and a headset's button
    // would pause and play at once. So the controls are shown once and stay.
    if (shown && Platform.OS === 'ios') player?.updateLockScreenMetadata(texts);
    else {
      const canSkip = Platform.OS === 'ios' || !loaded.isLive;
      player?.setActiveForLockScreen(true, texts, {showSeekForward: canSkip, showSeekBackward: canSkip});
    }
    shown = loaded;
  }

  return {
    load(address, next) {
      loaded = next;
      if (!player) {
        player = createAudioPlayer(address, {updateInterval: 1000});
        player.addListener('playbackStatusUpdate', follow);
        applySettings();
        return;
      }
      // Otherwise the new one would begin by itself.
      pause();
      player.replace(address);
      isLate = Platform.OS === 'android';
      applySettings();
    },
    async play() {
      isWanted = true;
      await silenceOthers(true).catch(() => undefined);
      if (!isWanted) return;
      showControls();
      player?.play();
    },
    pause,
    seekTo: async seconds => player?.seekTo(seconds),
    setSpeed(next) {
      speed = next;
      applySettings();
    },
    setVolume(next) {
      volume = next;
      applySettings();
    },
    hideControls() {
      if (Platform.OS === 'android') {
        player?.clearLockScreenControls();
        shown = null;
      }
      void silenceOthers(false);
    },
    unload() {
      pause();
      if (Platform.OS === 'android') {
        player?.remove();
        player?.release();
        player = undefined;
        shown = null;
        isLate = false;
      }
      // With no address, it has nothing to play. It stays, as its controls do.
      else player?.replace({});
      void silenceOthers(false);
    },
  };
};
