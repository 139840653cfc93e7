import Constants from 'expo-constants';
import committed from '#/config/production.config.json';
import type {BuildConfig} from './types';

/** A real build's own values come with the Expo configuration and lie over the committed ones. */
export const settings: BuildConfig = {...committed, ...Constants.expoConfig?.extra};
