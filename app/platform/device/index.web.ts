import Constants from 'expo-constants';
import {Dimensions} from 'react-native';
import {country, locales} from './locales';
import type {Device} from './types';

export type * from './types';

const {width, height} = Dimensions.get('window');

export const device: Device = {
  id: () => 'browser',
  version: Constants.expoConfig?.version ?? '1.0.0',
  buildNumber: '1',
  systemVersion: '1',
  model: 'Browser',
  isTablet: Math.min(width, height) >= 600,
  hasSystemFace: false,
  locales,
  country,
};
