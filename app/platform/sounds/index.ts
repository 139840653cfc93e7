import {type AudioSource, createAudioPlayer} from 'expo-audio';
import {joinOthers} from '../audio/mode';

/** Plays a sound. Resolves when it has come to its end. */
export async function playSound(file: AudioSource): Promise<void> {
  await joinOthers();
  const player = createAudioPlayer(file);
  await new Promise<void>(resolve => {
    player.addListener('playbackStatusUpdate', ({didJustFinish}) => didJustFinish && resolve());
    player.play();
  });
  player.remove();
}
