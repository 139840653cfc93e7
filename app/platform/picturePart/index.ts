import {File} from 'expo-file-system';
import type {PicturePart} from './types';

/** Workaround until Expo's `fetch`, which phones use, takes `{uri}` like React Native's: it reads the bytes itself. */
export const picturePart: PicturePart = (uri, name) =>
  ({name, type: 'image/jpg', bytes: () => new File(uri).bytes()}) as unknown as Blob;
