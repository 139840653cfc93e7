import * as Application from 'expo-application';
import Constants from 'expo-constants';
import {randomUUID} from 'expo-crypto';
import * as System from 'expo-device';
import {getLocales} from 'expo-localization';
import * as SecureStore from 'expo-secure-store';
import {Dimensions, Platform} from 'react-native';
import type {Device} from './types';

export type * from './types';

/** A phone restored from a backup of another one gets an id of its own. */
const onlyHere = {keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY};

export const device: Device = {
  id() {
    if (Platform.OS === 'android') return Application.getAndroidId();
    // iOS gives its own id only through a promise, which is too late.
    try {
      const known = SecureStore.getItem('DEVICE_ID');
      if (known) return known;
      const id = randomUUID();
      SecureStore.setItem('DEVICE_ID', id, onlyHere);
      return id;
    } catch {
      return '';
    }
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
