import {type AudioSource, createAudioPlayer} from 'expo-audio';
import type {Sound} from './types';

export type * from './types';

export function loadSound(file: AudioSource): Sound {
  const player = createAudioPlayer(file);
  return {
    async play() {
      await player.seekTo(0);
      player.play();
      return new Promise(resolve => {
        const subscription = player.addListener('playbackStatusUpdate', ({didJustFinish}) => {
          if (!didJustFinish) return;
          subscription.remove();
          resolve();
        });
      });
    },
    stop: () => player.pause(),
  };
}
