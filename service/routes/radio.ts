/*
 * Answers with the title of the current broadcast, worked out from the clock, with nothing stored.
 */
import type {Routes} from '../route';
import {EDITIONS, linesOf} from '../world/catalogue/material/editions';
import {HOUR} from '../world/time';

export const radio: Routes = {
  /** A broadcast lasts 15 minutes. */
  'GET radio/live': ({world}) => {
    const broadcasts = EDITIONS.flatMap(({radio = ''}) => linesOf(radio));
    // Counts quarter hours; the remainder makes the list start over at its end.
    const [, title] =
      broadcasts[Math.floor((4 * world.now()) / HOUR) % broadcasts.length]?.split(' | ') ?? [];
    return {title};
  },
};
