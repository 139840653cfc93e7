import Constants from 'expo-constants';
import {Dimensions} from 'react-native';
import type {Device} from './types';

export type * from './types';

/** Workaround until expo-localization reads languages alone: it also formats numbers, which delays the start. */
const locales = () =>
  (globalThis.navigator?.languages ?? ['en-US']).map(tag => {
    const {language, region = null} = new Intl.Locale(tag);
    return {language, region};
  });

export const device: Device = {
  id: () => 'browser',
  version: Constants.expoConfig?.version ?? '3.0.0',
  buildNumber: '1',
  systemVersion: '1',
  model: 'Browser',
  isTablet() {
    const {width, height} = Dimensions.get('window');
    return Math.min(width, height) >= 600;
  },
  hasSystemFace: false,
  locales,
  country: () => (locales()[0]?.region ?? 'us').toLowerCase(),
  userAgent: async () => globalThis.navigator?.userAgent ?? '',
};
