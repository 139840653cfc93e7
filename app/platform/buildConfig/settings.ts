import Constants from 'expo-constants';
import committed from '#/config/production.config.json';
import type {BuildConfig} from './types';

/** A real build's settings come with the Expo configuration and override the committed ones. */
const settings = {...committed, ...Constants.expoConfig?.extra};

/** The committed settings. They name the local service, which may have been started elsewhere: on "localhost:4350". */
export const settingsFor = (service = process.env.EXPO_PUBLIC_SERVICE): BuildConfig =>
  service ? JSON.parse(JSON.stringify(settings).replaceAll('localhost:4010', service)) : settings;
