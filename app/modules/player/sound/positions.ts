import {AppStorage, type ListeningPosition} from '#/app/services/storage';

/** More than anybody has begun. */
const KEPT = 500;

export const positionOf = (uuid?: string): ListeningPosition | undefined =>
  AppStorage.getPlayerAudio().find(position => position.uuid === uuid);

/** At the beginning there is nothing to remember, and who has heard the end begins anew. */
export function keepPosition({uuid, currentTime, duration}: ListeningPosition): void {
  const others = AppStorage.getPlayerAudio().filter(position => position.uuid !== uuid);
  const isOver = duration > 0 && currentTime >= duration;
  const own = currentTime > 0 && !isOver ? [{uuid, currentTime, duration, timestamp: Date.now()}] : [];
  AppStorage.setPlayerAudio([...own, ...others].slice(0, KEPT));
}
