import * as Application from 'expo-application';
import Constants from 'expo-constants';
import {randomUUID} from 'expo-crypto';
import * as System from 'expo-device';
import {getLocales} from 'expo-localization';
import {Dimensions, Platform} from 'react-native';
import {secureStore} from '../secureStore';
import type {Device} from './types';

export type * from './types';

export const device: Device = {
  // iOS gives its own id only through a promise, which is too late.
  id() {
    const known = secureStore.get('DEVICE_ID');
    if (known) return known;
    const made = randomUUID();
    secureStore.set('DEVICE_ID', made);
    return made;
  },
  version: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  systemVersion: System.osVersion ?? '',
  model: System.modelName ?? '',
  isTablet() {
    const {width, height} = Dimensions.get('screen');
    return Math.min(width, height) >= 600;
  },
  hasSystemFace: Platform.OS === 'ios',
  locales: () =>
    getLocales().map(({languageCode, languageRegionCode, regionCode}) => ({
      language: languageCode,
      region: languageRegionCode ?? regionCode,
    })),
  country: () => (getLocales()[0]?.regionCode ?? 'us').toLowerCase(),
  userAgent: async () => (await Constants.getWebViewUserAgentAsync()) ?? '',
};
