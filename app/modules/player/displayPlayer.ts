import {AppStore} from '#/app/store';
import type {PlayerTrack} from './tracks';

/** Puts a track into the player, or closes it: `displayPlayer(false)`. Resolves when the player has it. */
export const displayPlayer = async (displayPlayer: boolean, data: PlayerTrack = {}): Promise<void> =>
  void (await AppStore.dispatch({type: 'DISPLAY_PLAYER', payload: {displayPlayer, data}}));
