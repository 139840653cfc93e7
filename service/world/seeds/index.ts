/*
 * Ties the name of each seed to the function that fills a world.
 */
import type {World} from '../types';
import {fillDefault} from './default';
import {fillSmall} from './small';

export const SEEDS: Record<string, (world: World) => void> = {default: fillDefault, small: fillSmall};
