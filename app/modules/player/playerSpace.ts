import {useSelector} from '#/app/store';
import {getResolution} from '#/app/theme/layout';
import {isLive, type PlayerTrack} from './tracks';

/** The height of the small player. A podcast also has room for its times. */
export const stripHeight = (track: PlayerTrack): number =>
  getResolution(68, 61, 61, 68) + (isLive(track) ? 0 : 16);

/** The room that a list leaves free at its end, on pages over which the small player lies. 0 while nothing is in it. */
export const usePlayerSpace = (): number =>
  useSelector(({player}) => (player.playerDisplayed ? stripHeight(player.data) : 0));
