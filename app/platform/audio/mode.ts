import {setAudioModeAsync} from 'expo-audio';

/** Whether other apps are silent for the player. */
let isAlone = false;

/** For the player. The system shows its controls only for a sound that silences other apps. */
export async function silenceOthers(isOn: boolean) {
  isAlone = isOn;
  await setAudioModeAsync({
    playsInSilentMode: true,
    shouldPlayInBackground: true,
    interruptionMode: isOn ? 'doNotMix' : 'mixWithOthers',
  });
}

/** For short sounds: the member's own music goes on, and a silent phone stays silent. */
export async function joinOthers() {
  if (!isAlone) await setAudioModeAsync({playsInSilentMode: false, interruptionMode: 'mixWithOthers'});
}
