import {stage} from '../stage';
import type {Sound} from './types';

export type * from './types';

export const loadSound = (file: unknown): Sound => ({
  play: async () => void stage.recorded.sounds.push(file),
  stop: () => undefined,
});
