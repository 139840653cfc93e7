import {type AudioSource, createAudioPlayer} from 'expo-audio';

/** Plays a sound. Resolves when it has come to its end. */
export const playSound = (file: AudioSource): Promise<void> =>
  new Promise(resolve => {
    const player = createAudioPlayer(file);
    player.addListener('playbackStatusUpdate', ({didJustFinish}) => {
      if (!didJustFinish) return;
      player.remove();
      resolve();
    });
    player.play();
  });
