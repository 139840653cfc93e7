import {Platform} from 'react-native';
import type {PlatformKind} from './types';

export type * from './types';

/** Every rule that differs between the two phones asks this. */
export const platformKind: PlatformKind = Platform.OS === 'android' ? 'android' : 'ios';
