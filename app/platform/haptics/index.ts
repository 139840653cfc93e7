import {impactAsync, notificationAsync, selectionAsync} from 'expo-haptics';
import type {HapticKind} from './types';

export type * from './types';

const feedback = {impact: impactAsync, notification: notificationAsync, selection: selectionAsync};

/** Gives a short knock against the finger. */
export const knock = (kind: HapticKind) => void feedback[kind]();
