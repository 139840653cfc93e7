import {lockAsync, OrientationLock} from 'expo-screen-orientation';

export const lockPortrait = () => void lockAsync(OrientationLock.PORTRAIT_UP);
