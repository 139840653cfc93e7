import {type AudioSource, createAudioPlayer} from 'expo-audio';

/** Resolves when it has played to its end. */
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
