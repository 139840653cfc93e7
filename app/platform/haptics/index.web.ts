import {stage} from '../stage';
import type {HapticKind} from './types';

export type * from './types';

export const knock = (kind: HapticKind) => void stage.recorded.haptics.push(kind);
