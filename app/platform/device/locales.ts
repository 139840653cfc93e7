import {getLocales} from 'expo-localization';
import type {Device} from './types';

export const locales: Device['locales'] = () =>
  getLocales().map(({languageCode, languageRegionCode, regionCode}) => ({
    language: languageCode,
    region: languageRegionCode ?? regionCode,
  }));

export const country: Device['country'] = () => (getLocales()[0]?.regionCode ?? 'us').toLowerCase();
