import {lockAsync, OrientationLock, unlockAsync} from 'expo-screen-orientation';
import {Dimensions} from 'react-native';
import {device} from '../device';

/** Phones stay upright, while tablets turn. A phone that unfolds becomes a tablet until it is folded again. */
export function keepPhonesUpright() {
  let isLocked = false;
  function follow() {
    if (isLocked !== device.isTablet()) return;
    isLocked = !isLocked;
    void (isLocked ? lockAsync(OrientationLock.PORTRAIT_UP) : unlockAsync());
  }
  follow();
  Dimensions.addEventListener('change', follow);
}
