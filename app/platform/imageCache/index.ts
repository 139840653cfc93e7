import {Image} from 'expo-image';

/** The pictures that were shown before, in memory and on the device. */
export const imageCache = {
  async clear() {
    await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
  },
};
