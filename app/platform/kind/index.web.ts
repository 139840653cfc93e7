import {Platform} from 'react-native';
import {startedWith} from '../fakePhone';
import type {PlatformKind} from './types';

export type * from './types';

const kind = Platform.OS === 'web' ? (startedWith('phone') ?? process.env.EXPO_PUBLIC_PLATFORM) : Platform.OS;

export const platformKind: PlatformKind = kind === 'android' ? 'android' : 'ios';
