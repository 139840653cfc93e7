import {setAudioModeAsync} from 'expo-audio';

/** Whether other apps are silent for the player. */
let isAlone = false;

/** Silences other apps for the player, or no longer. The system shows its controls only for a sound that does so. */
export async function silenceOthers(isOn: boolean) {
  isAlone = isOn;
  await setAudioModeAsync({
    playsInSilentMode: true,
    shouldPlayInBackground: true,
    interruptionMode: isOn ? 'doNotMix' : 'mixWithOthers',
  });
}

/** Lets short sounds join others: the member's own music goes on, and a silent phone stays silent. */
export async function joinOthers() {
  if (!isAlone) await setAudioModeAsync({playsInSilentMode: false, interruptionMode: 'mixWithOthers'});
}
