import {AppStorage, type ListeningPosition} from '#/app/services/storage';

/** More than anybody has begun. */
const KEPT = 500;

export const positionOf = (uuid?: string): ListeningPosition | undefined =>
  AppStorage.playerAudio.get().find(position => position.uuid === uuid);

/** Whether a podcast has come to its end. The progress line goes in whole seconds, so its last one counts. */
export const isAtEnd = (currentTime: number, duration: number): boolean =>
  duration > 0 && currentTime >= Math.floor(duration);

/**
 * Remembers how far a podcast was heard. At the beginning there is nothing to remember, and who has heard the end
 * begins anew.
 */
export function keepPosition({uuid, currentTime, duration}: ListeningPosition): void {
  const others = AppStorage.playerAudio.get().filter(position => position.uuid !== uuid);
  const own =
    currentTime > 0 && !isAtEnd(currentTime, duration)
      ? [{uuid, currentTime, duration, timestamp: Date.now()}]
      : [];
  AppStorage.playerAudio.set([...own, ...others].slice(0, KEPT));
}
