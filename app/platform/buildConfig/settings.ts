import Constants from 'expo-constants';
import committed from '#/config/production.config.json';
import type {BuildConfig} from './types';

/** A real build's settings come with the Expo configuration and override the committed ones. */
const settings = {...committed, ...Constants.expoConfig?.extra};

/** The committed settings. They name the local service, which may have been started on another port. */
export const settingsFor = (servicePort = process.env.EXPO_PUBLIC_SERVICE_PORT): BuildConfig =>
  servicePort
    ? JSON.parse(JSON.stringify(settings).replaceAll('localhost:4010', `localhost:${servicePort}`))
    : settings;
