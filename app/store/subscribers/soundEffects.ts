import {playSound} from '#/app/platform/sounds';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {events} from '#/app/services/events';
import {AppStorage} from '#/app/services/storage';
import {ApiSdk} from '#/sdk';
import {handle} from '../handle';

const TAPS_TO_WIN = 30;

async function playTune() {
  await playSound(require('#/app/assets/sounds/elevator.mp3'));
  await playSound(require('#/app/assets/sounds/ding.mp3'));
}

async function countTap() {
  const {userId} = ApiSdk.user;
  if (!userId || !DeviceConfig.isNormalBuild()) return;
  const taps = AppStorage.elevatorCount.get() + 1;
  const isTheOne = taps === TAPS_TO_WIN;
  if (isTheOne) await playTune();

  const posted = await handle('badges').doPostElevatorBadge({value: Math.floor(taps / 3), userId});
  if (!posted) return;
  const {badge} = posted.payload.response;
  const level = isTheOne ? (badge?.level ?? 0) : 0;
  AppStorage.elevatorCount.set(Math.max(taps, level * TAPS_TO_WIN));
  if (badge && level > 0) events.emit('displayBadge', {id: badge.id, userId});
}

let counted = Promise.resolve();

/** An easter egg: tapping the open tab again and again plays the sounds of a lift, and wins a hidden badge. */
export const SoundEffects = {
  /** Taps are handled one after the other. */
  playElevator() {
    counted = counted.then(countTap);
    return counted;
  },
};
