/*
 * Copies the platforms into the world with logos under its host, and finds ids by kind in the
 * material itself, whether or not the world is filled.
 */
import type {World} from '../types';
import {PLATFORMS} from './material/platforms';

export function addPlatforms(world: World): void {
  for (const platform of PLATFORMS) {
    world.platforms.set(platform.id, {
      ...platform,
      logo: `${world.host}/pictures/platforms?id=${platform.id}&width=240&height=240`,
    });
  }
}

export const platformIds = (kind: 'svod' | 'vod') =>
  PLATFORMS.filter(each => each.kind === kind).map(({id}) => id);
