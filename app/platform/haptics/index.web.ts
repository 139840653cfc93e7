import {fakePhone} from '../fakePhone';
import type {HapticKind} from './types';

export type * from './types';

export const knock = (kind: HapticKind) => void fakePhone.recorded.haptics.push(kind);
