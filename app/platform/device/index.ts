import * as Application from 'expo-application';
import Constants from 'expo-constants';
import {randomUUID} from 'expo-crypto';
import * as System from 'expo-device';
import {getLocales} from 'expo-localization';
import {Dimensions, Platform} from 'react-native';
import {secureStore} from '../secureStore';
import type {Device} from './types';

export type * from './types';

let id: string | undefined;

export const device: Device = {
  // iOS gives its own id only through a promise, which is too late.
  id() {
    if (id) return id;
    try {
      const known = secureStore.get('DEVICE_ID');
      id = known ?? randomUUID();
      if (!known) secureStore.set('DEVICE_ID', id);
    } catch {
      // A phone that can't keep secrets has another id in each run.
      id ??= randomUUID();
    }
    return id;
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
