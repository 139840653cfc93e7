import {Platform} from 'react-native';
import type {PlatformKind} from './types';

export type * from './types';

/** Which phone this is, for everything that differs between iOS and Android. */
export const platformKind: PlatformKind = Platform.OS === 'android' ? 'android' : 'ios';
