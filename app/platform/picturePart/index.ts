import {File} from 'expo-file-system';
import type {PicturePart} from './types';

/** The phones' `fetch` is Expo's, which takes no `{uri}` as React Native's does: it wants to read the bytes itself. */
export const picturePart: PicturePart = (uri, name) =>
  ({name, type: 'image/jpg', bytes: () => new File(uri).bytes()}) as unknown as Blob;
