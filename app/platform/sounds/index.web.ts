/*
 * Notes the file instead of playing it, so it resolves without waiting for a sound's end.
 */
import {fakePhone} from '../fakePhone';

export const playSound = async (file: unknown) => void fakePhone.recorded.sounds.push(file);
