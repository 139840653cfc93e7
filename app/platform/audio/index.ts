import {type AudioPlayer, type AudioStatus, createAudioPlayer, setAudioModeAsync} from 'expo-audio';
import {Platform} from 'react-native';
import type {NowPlaying, OpenAudio} from './types';

export type * from './types';

export const openAudio: OpenAudio = listener => {
  let player: AudioPlayer | undefined;
  let shown: NowPlaying = {isLive: false};
  let hasControls = false;
  /** The system shows its controls only for a sound that silences other apps. */
  const silenceOthers = (isAlone: boolean) =>
    void setAudioModeAsync({
      playsInSilentMode: true,
      shouldPlayInBackground: true,
      interruptionMode: isAlone ? 'doNotMix' : 'mixWithOthers',
    });

  function follow(status: AudioStatus) {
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
    const texts = {title: shown.title, artworkUrl: shown.picture};
    // Workaround until expo-audio removes its handlers on iOS: it adds them again each time, and a headset's button would
    // pause and play at once. So the controls are shown once and stay.
    if (hasControls && Platform.OS === 'ios') player?.updateLockScreenMetadata(texts);
    else {
      const canSkip = Platform.OS === 'ios' || !shown.isLive;
      player?.setActiveForLockScreen(true, texts, {showSeekForward: canSkip, showSeekBackward: canSkip});
    }
    hasControls = true;
  }

  return {
    load(address, next) {
      shown = next;
      if (!player) {
        player = createAudioPlayer(address, {updateInterval: 1000});
        player.addListener('playbackStatusUpdate', follow);
        return;
      }
      // Otherwise the new one would begin by itself.
      player.pause();
      player.replace(address);
    },
    play() {
      silenceOthers(true);
      showControls();
      player?.play();
    },
    pause: () => player?.pause(),
    seekTo: async seconds => player?.seekTo(seconds),
    hideControls() {
      if (Platform.OS === 'android') player?.clearLockScreenControls();
      silenceOthers(false);
    },
  };
};
